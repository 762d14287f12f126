import { screenIds } from '@/config/screenIds';
import { navigation } from '@/navigation/layer';
import { setNavigationRoot, showModal } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';
import { isDrawBehindTabsEnabled } from '@/platform/system/platformFlags';
import type { AppStore } from '@/store/buildStore';
import { appTheme } from '@/ui/theme/appTheme';
import { BrokenScreen } from './error/BrokenScreen';
import { saveAndRestart } from './saveAndRestart';
import { TabBar } from './TabBar';

/** Chooses the first screen by what was known of the network when the app last ran. */
const showFirstScreen = ({ getState }: Pick<AppStore, 'getState'>): void => {
  const page = getState().network.isConnected ? screenIds.SPLASHSCREEN : screenIds.STARTUP_NO_NETWORK;
  setNavigationRoot({ page }).catch(reportAs('Error showing the first screen'));
};

export const onAppLaunched = (store: Pick<AppStore, 'getState'>): void => {
  navigation.setDefaultOptions({
    layout: { orientation: 'portrait', backgroundColor: appTheme.colors.primaryLight },
    TabBar,
    drawBehindTabs: isDrawBehindTabsEnabled,
    renderBrokenScreen: () => <BrokenScreen />,
    onBrokenScreen: reportAs('Error drawing what stands around a screen'),
  });
  navigation.on('tabSelected', () => {
    if (store.getState().network.isConnected) return;
    showModal(screenIds.NO_NETWORK).catch(reportAs('Error showing the no-network screen'));
  });
  showFirstScreen(store);
};

/**
 * After a change of the text size, say, Android closes the app's window and opens another while the code runs
 * on. The new one is empty, what was measured at the start is wrong there, and no photo can be taken.
 */
export const onWindowRenewed = async (store: Pick<AppStore, 'getState' | 'save'>): Promise<void> => {
  try {
    await saveAndRestart(store);
  } catch (error) {
    reportAs('Error restarting the app in a new window')(error);
    showFirstScreen(store);
  }
};
