/*
 * Gives the pages that follow a scan their common shape: a header with the shared title and a back
 * button, above content that scrolls. Where back leads is up to the page that uses it.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { appTheme } from '@/ui/theme/appTheme';

type ScanOutcomePageProps = { onBack: () => void; children: ReactNode };

export const ScanOutcomePage = ({ onBack, children }: ScanOutcomePageProps) => {
  const { getMessage } = useLocaleAndNavigation();
  // Goes inside the scrolled content, so the list runs to the screen's edge but its last row can
  // be scrolled clear of it.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <PageHeaderContainer
        type={PageHeaderType.SUB_PAGE}
        text={getMessage('barcodeScanner.results.pageTitle')}
        leftButtonType={PageHeaderButtonType.BACK}
        onLeftButtonPress={onBack}
      />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>{children}</ScrollView>
    </View>
  );
};
