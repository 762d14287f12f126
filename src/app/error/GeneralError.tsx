/*
 * Shows the error page inside a working app, with a description of what went wrong, the support
 * address and a button to start again. On appearing it leaves a breadcrumb for crash reports and
 * closes open modals. The button saves the store and then restarts. It relies on the store,
 * navigation and safe area around it, so it cannot stand in where those have failed.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { marketConfig } from '@/config/marketConfig';
import { openURL } from '@/navigation/links/openURL';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { addScreenBreadcrumb } from '@/platform/reporting/crashReporter';
import { reportAs } from '@/platform/reporting/reportAs';
import { restartApp } from '@/platform/system/restart';
import type { AppStore } from '@/store/buildStore';
import { useAppStore } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { type ErrorDescription, errorDescription } from './errorDescription';

const { baseStyle, colors } = appTheme;
const { supportEmail } = marketConfig;

/** The end of the road for what nobody handled; the way out is to start the app again. */
export const GeneralError = (description: ErrorDescription) => {
  const { getMessage, dismissAllModals } = useLocaleAndNavigation();
  const { top, bottom } = useSafeAreaInsets();
  // The cast gives the store the type that has save, which the restart below needs.
  const store = useAppStore() as unknown as AppStore;

  // As an effect event this sees the current getMessage and dismissAllModals without being a
  // dependency. The effect can therefore keep an empty list and run on mount, not again each time
  // one of those functions changes.
  const onShown = useEffectEvent(() => {
    addScreenBreadcrumb(getMessage('generalError.embarrassingScreenLog'));
    dismissAllModals();
  });
  useEffect(() => onShown(), []);

  // The restart happens even when saving fails, as a member stuck on this page has no other way
  // out. The failure is not lost: it is thrown on after the restart call and reaches the catch at
  // the button.
  const restart = async () => {
    try {
      await store.save();
    } finally {
      await restartApp();
    }
  };

  return (
    <View
      testID={testIds.GENERAL_ERROR}
      style={[baseStyle.pageContainer, { paddingTop: top, paddingBottom: bottom }]}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={[baseStyle.confident, styles.title]}>
          {getMessage('generalError.title')}
        </Text>
        <Text style={[baseStyle.primaryElegant, styles.text]}>{errorDescription(description)}</Text>
        <View style={styles.support}>
          <Text style={[baseStyle.formalOriginal, styles.text]}>
            {getMessage('generalError.supportEmail').trim()}
          </Text>
          <TextButton
            accessibilityRole="link"
            text={supportEmail}
            textStyle={styles.address}
            onPress={() => openURL(`mailto:${supportEmail}`)}
          />
        </View>
      </ScrollView>
      <TextButton
        type="primary"
        text={getMessage('generalError.restart')}
        style={styles.button}
        onPress={() => {
          restart().catch(reportAs('Error restarting the app'));
        }}
      />
    </View>
  );
};

/**
 * The content grows to the full height, which centres a short text and still lets a long one
 * scroll. The restart button lies outside the scrolled part and stays in view.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', padding: size(6), gap: size(6) },
  title: { color: colors.brandRed, textAlign: 'center' },
  text: { textAlign: 'center' },
  support: { alignItems: 'center' },
  address: { ...baseStyle.formal, color: colors.brandRed },
  button: { margin: size(6) },
});
