import { StyleSheet, Text, View } from 'react-native';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Icon } from '@/ui/icons/Icon';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

export const getIconSize = (iconName: IconName) => size(iconName === iconNames.SCALE_BORDER ? 18 : 13);

type Props = {
  iconName?: IconName;
  label: string;
  /** The tile's figure. It stands under the icon, whose drawing leaves no room within. */
  iconText?: string;
  useStones?: boolean;
  accessibilityLabel: string;
};

export const WeighInCard = ({ iconName, label, iconText, useStones, accessibilityLabel }: Props) => {
  if (!iconName) return <View style={styles.share} />;
  return (
    <View
      ref={maskSensitiveView}
      accessible
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      style={[styles.share, styles.tile, iconName === iconNames.SCALE_BORDER && styles.ruled]}
    >
      <Icon name={iconName} size={getIconSize(iconName)} color={colors.primaryLight} style={styles.picture} />
      <Text style={[styles.iconText, useStones && styles.stones]}>{iconText?.replaceAll('\n', ' ')}</Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
};

const light = { ...baseStyle.primaryFootnote, color: colors.primaryLight, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  share: { flex: 1 },
  tile: { paddingVertical: size(3), borderRadius: size(2), backgroundColor: colors.green500 },
  ruled: { borderLeftWidth: 1, borderRightWidth: 1, borderColor: colors.lightTone },
  picture: { height: size(18), alignItems: 'center', justifyContent: 'center' },
  iconText: { ...light, minHeight: size(6), fontSize: 16, lineHeight: size(6) },
  stones: { fontSize: 13 },
  label: { ...light, paddingHorizontal: size(1) },
});
