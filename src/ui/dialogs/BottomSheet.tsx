import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TabBarCoverContext } from '@/navigation/tabBarCover';
import { Modal } from '@/platform/display/Modal';
import { appTheme } from '../theme/appTheme';

type BottomSheetProps = {
  isVisible: boolean;
  /** A tap beside the sheet, or the back key. */
  onDismiss: () => void;
  /** 0 leaves the screen behind undimmed. */
  backdropOpacity?: number;
  /** Brings its own background. */
  children: ReactNode;
};

/** Holds its content at the foot of the window, from wherever it is drawn: a row of a list, too. */
export const BottomSheet = ({ isVisible, onDismiss, backdropOpacity = 0.5, children }: BottomSheetProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isVisible}
      animationType="fade"
      onRequestClose={onDismiss}
    >
      <View style={styles.layer} onAccessibilityEscape={onDismiss}>
        {/* The sheet lies over the tab bar: only the phone's own bar covers its foot. */}
        <TabBarCoverContext value={bottom}>{children}</TabBarCoverContext>
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={onDismiss}
          style={[styles.backdrop, { opacity: backdropOpacity }]}
        />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  // The backdrop comes last, as the first element gets the focus.
  layer: { flex: 1, flexDirection: 'column-reverse', overflow: 'hidden' },
  backdrop: { flex: 1, backgroundColor: appTheme.colors.primaryDark },
});
