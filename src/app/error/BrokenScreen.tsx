/*
 * Draws a plain error page with a title, a text and a button that restarts the app. Its texts come
 * from the message catalogue by a direct call and it uses no hooks, so it can be drawn without a
 * store, navigation or safe area provider. Unlike GeneralError, it restarts without saving the
 * store first.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { restartApp } from '@/platform/system/restart';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

/** Needs nothing of what stands around a screen, as that is what broke. */
export const BrokenScreen = () => (
  <View testID={testIds.GENERAL_ERROR} style={styles.page}>
    <Text accessibilityRole="header" style={[baseStyle.confident, styles.title]}>
      {getMessage('generalError.title')}
    </Text>
    <Text style={[baseStyle.primaryElegant, styles.text]}>{getMessage('generalError.description')}</Text>
    <Pressable accessibilityRole="button" onPress={() => void restartApp()} style={styles.button}>
      <Text style={baseStyle.primary}>{getMessage('generalError.restart')}</Text>
    </Pressable>
  </View>
);

/**
 * Read only when the screen is drawn, by which time the whole module has run, so it may stand
 * below the component.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: size(6),
    padding: size(6),
    backgroundColor: colors.primaryLight,
  },
  title: { color: colors.brandRed, textAlign: 'center' },
  text: { textAlign: 'center' },
  button: {
    minHeight: appTheme.buttons.height,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: appTheme.buttons.radius,
    backgroundColor: colors.brandRed,
  },
});
