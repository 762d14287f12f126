/*
 * Tells the member what happened after a password reset was asked for, with a picture above and a
 * button back to sign-in below. The form passes an errorCode only when sendPasswordReset resolved
 * with one; otherwise the prop falls back to null and the standard text appears. The page makes no
 * request and keeps no state.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, fonts, images } = appTheme;

/** With a code, the address must be confirmed before a new password can be asked for. */
export const ForgotPasswordSuccess = ({ errorCode = null }: { errorCode?: string | null }) => {
  // popTo returns to the credentials page directly, passing over the reset form that lies between.
  // The text depends only on whether there is a code, not on which one it is. That message comes
  // in three parts so that the middle one can be bold within the sentence.
  const { getMessage, popTo } = useLocaleAndNavigation();
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.picturePlace}>
        <Image
          source={images.sent}
          resizeMode="contain"
          style={styles.picture}
          testID={testIds.SENT_IMAGE}
          aria-hidden
        />
      </View>
      <View style={styles.panel}>
        {errorCode ? (
          <Text style={styles.text} testID={testIds.INFO_TEXT}>
            {getMessage('forgotPasswordEmailNotVerified.notVerified1')}
            <Text style={styles.bold}>{getMessage('forgotPasswordEmailNotVerified.notVerified2')}</Text>
            {getMessage('forgotPasswordEmailNotVerified.notVerified3')}
          </Text>
        ) : (
          <Text style={styles.text}>{getMessage('forgotPasswordSuccess.resetInfo')}</Text>
        )}
        <TextButton
          type="primary"
          text={getMessage('forgotPasswordSuccess.backToLogin')}
          testID={testIds.BACK_TO_LOGIN_BUTTON}
          onPress={() => popTo(screenIds.ENTER_CREDENTIALS)}
        />
      </View>
    </SafeAreaView>
  );
};

/**
 * The picture's place takes all the height that the panel leaves, which keeps the text and button
 * at the bottom.
 */
const styles = StyleSheet.create({
  page: { ...baseStyle.pageContainer, backgroundColor: colors.warmTone },
  picturePlace: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '80%', height: size(60) },
  panel: { ...column, paddingHorizontal: size(5), paddingBottom: size(8), gap: size(6) },
  text: { ...baseStyle.primaryElegant, textAlign: 'center' },
  bold: { fontFamily: fonts.SANS_SERIF_BOLD },
});
