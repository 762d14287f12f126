import { screenIds } from '@/config/screenIds';
import { navigation } from '@/navigation/layer';
import { setNavigationRoot, showModal } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';
import { isDrawBehindTabsEnabled } from '@/platform/system/platformFlags';
import type { AppStore } from '@/store/buildStore';
import { appTheme } from '@/ui/theme/appTheme';
import { BrokenScreen } from './error/BrokenScreen';
import { TabBar } from './TabBar';

/** Chooses the first screen by what was known of the network when the app last ran. */
export const onAppLaunched = ({ getState }: Pick<AppStore, 'getState'>): void => {
  navigation.setDefaultOptions({
    layout: { orientation: 'portrait', backgroundColor: appTheme.colors.primaryLight },
    TabBar,
    drawBehindTabs: isDrawBehindTabsEnabled,
    renderBrokenScreen: () => <BrokenScreen />,
    onBrokenScreen: reportAs('Error drawing what stands around a screen'),
  });
  navigation.on('tabSelected', () => {
    if (getState().network.isConnected) return;
    showModal(screenIds.NO_NETWORK).catch(reportAs('Error showing the no-network screen'));
  });
  const page = getState().network.isConnected ? screenIds.SPLASHSCREEN : screenIds.STARTUP_NO_NETWORK;
  setNavigationRoot({ page }).catch(reportAs('Error showing the first screen'));
};
