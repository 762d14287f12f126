/*
 * Draws a card at the lower edge of a shaded overlay, with one button to accept and one to refuse.
 * Both buttons go through the same handler, which passes the choice to setConsent and closes the
 * overlay by the componentId it was given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { closeOverlay } from '@/navigation/moves';
import { setConsent } from '@/platform/consent/consent';
import { reportAs } from '@/platform/reporting/reportAs';
import { TextButton } from '@/ui/buttons/TextButton';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

/** Asks once whether the club may learn from how the member uses the app. */
export const ConsentBanner = ({ componentId }: { componentId: string }) => {
  // Replaces the card's padding at the bottom only: an inset of 34 gives 34 + size(6), which keeps
  // the last button clear of the system's own bar.
  const { bottom } = useSafeAreaInsets();
  // The overlay closes without waiting for setConsent. If that rejects, the error is reported and
  // the card stays closed.
  const answer = (isGranted: boolean) => {
    setConsent(isGranted).catch(reportAs('Error keeping the consent'));
    void closeOverlay(componentId);
  };
  return (
    <View style={styles.shade}>
      <View accessibilityViewIsModal style={[styles.card, { paddingBottom: bottom + size(6) }]}>
        <Text accessibilityRole="header" style={baseStyle.strong}>
          {getMessage('consentBanner.title')}
        </Text>
        <Text style={baseStyle.formalOriginal}>{getMessage('consentBanner.description')}</Text>
        <TextButton type="primary" text={getMessage('consentBanner.accept')} onPress={() => answer(true)} />
        <TextButton type="ghost" text={getMessage('consentBanner.refuse')} onPress={() => answer(false)} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  shade: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.overlayDark },
  card: {
    gap: size(4),
    padding: size(6),
    borderTopLeftRadius: size(4),
    borderTopRightRadius: size(4),
    backgroundColor: colors.primaryLight,
  },
});
