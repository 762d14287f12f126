import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { closeOverlay } from '@/navigation/moves';
import { useAnnouncement } from '@/platform/accessibility/useAnnouncement';
import { Dismissable, type DismissableHandle } from '@/ui/controls/Dismissable';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

/** Screens shown while offline keep their controls out from under it. */
export const bannerHeight = 100;

type Props = { componentId: string; onClose?: () => void };

/** Lies over the top of the screens until the member closes it or drags it away. */
export const NoNetworkBanner = ({ componentId, onClose }: Props) => {
  const { getMessage } = useLocaleAndNavigation();
  const { top } = useSafeAreaInsets();
  const container = useRef<DismissableHandle>(null);
  useAnnouncement(getMessage('networkError.message'));

  return (
    <Dismissable
      ref={container}
      onDismiss={() => {
        void closeOverlay(componentId);
        onClose?.();
      }}
    >
      <View accessibilityRole="alert" style={[styles.area, { paddingTop: top }]}>
        <View style={styles.bar}>
          <View style={styles.message}>
            <Icon name={iconNames.NO_WIFI} size={size(8)} color={colors.primaryLight} />
            <Text style={[baseStyle.formal, styles.text]}>{getMessage('networkError.message')}</Text>
          </View>
          <IconButton
            icon={iconNames.CROSS}
            iconSize={10}
            iconColor={colors.primaryLight}
            accessibilityLabel={getMessage('closeButton.closeBtn')}
            contentContainerStyle={styles.close}
            onPress={() => container.current?.dismiss()}
          />
        </View>
      </View>
    </Dismissable>
  );
};

const styles = StyleSheet.create({
  area: { backgroundColor: colors.primaryDark },
  bar: {
    height: bannerHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: size(6),
    paddingRight: size(3),
  },
  message: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: size(4) },
  text: { flexShrink: 1, color: colors.primaryLight },
  close: { width: size(11), height: size(11), justifyContent: 'center' },
});
