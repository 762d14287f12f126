import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { BackHeader } from '../BackHeader';

const { baseStyle, colors, images } = appTheme;

/** In place of a profile that is blocked, or gone. */
export const InactiveMember = ({ title }: { title?: string }) => (
  <View style={baseStyle.pageContainer}>
    <BackHeader text={title} />
    <ScrollView>
      <Image aria-hidden source={images.mask} resizeMode="stretch" style={styles.mask} />
      <Icon name={iconNames.EMOTION_UPSET} size={size(27)} color={colors.brandRed} style={styles.face} />
      <LocaleText
        id="inactiveMember.title"
        accessibilityRole="header"
        style={[baseStyle.strong, styles.text]}
      />
      <LocaleText id="inactiveMember.description" style={[baseStyle.primaryOriginal, styles.text]} />
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  mask: { width: '100%', height: size(45), marginBottom: size(2) },
  face: { position: 'absolute', top: 30, alignSelf: 'center' },
  text: { marginTop: size(4), marginHorizontal: size(6), textAlign: 'center' },
});
