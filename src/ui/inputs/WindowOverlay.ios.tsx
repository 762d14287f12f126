import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useIsCovered } from '@/platform/display/useCover';
import type { WindowOverlayProps } from './WindowOverlay';

// iOS shows no modal from below one that is already open.
export const WindowOverlay = ({ children, onClose }: WindowOverlayProps) =>
  useIsCovered(true) ? null : (
    <FullWindowOverlay>
      <View style={StyleSheet.absoluteFill} accessibilityViewIsModal onAccessibilityEscape={onClose}>
        {children}
      </View>
    </FullWindowOverlay>
  );
