/*
 * Draws an icon beside a text in a tinted box, both given by the caller. The text is a polite live
 * region, so on Android a screen reader announces a changed text without cutting off what it is
 * saying.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type InfoBoxProps = {
  text: string;
  icon: IconName;
  /** In grid units. */
  iconSize: number;
  iconColor: string;
};

export const InfoBox = ({ text, icon, iconSize, iconColor }: InfoBoxProps) => (
  <View style={styles.box}>
    <Icon name={icon} size={size(iconSize)} color={iconColor} />
    <Text accessibilityLiveRegion="polite" style={styles.text}>
      {text}
    </Text>
  </View>
);

/**
 * flex: 1 gives the text the width that the icon leaves, so a long one wraps inside the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(3),
    padding: size(4),
    marginHorizontal: size(4),
    marginBottom: size(6),
    borderRadius: size(1),
    backgroundColor: colors.warmTone,
  },
  text: { ...baseStyle.formalOriginal, flex: 1 },
});
