import { Linking } from 'react-native';
import { MARKET, marketSettings } from '@/config/buildConfig';
import { debugLog } from '../reporting/debugLog';
import { isAndroid, isiOS } from './platformFlags';

type StoreIds = { appStoreID?: string; playStoreId?: string };

const log = debugLog('AppStore');

const open = (address: string): void => {
  Linking.openURL(address).catch((error) => log('Unable to open the store', error));
};

const playStore = (id = '') => `https://play.google.com/store/apps/details?id=${encodeURIComponent(id)}`;

/** This app's page in the phone's store, or that of the app with the given id. */
export const openAppInStore = (ids: StoreIds = marketSettings.globalApp): void => {
  const { appName } = marketSettings.globalApp;
  if (isiOS) open(`https://apps.apple.com/${MARKET || 'uk'}/app/${appName}/id${ids.appStoreID}`);
  else open(playStore(ids.playStoreId));
};

export const openAppStoreListingForLegacyApp = (): void => {
  const { legacyApp } = marketSettings;
  if (isAndroid) open(playStore(legacyApp?.playStoreId));
  else open(`itms-apps://apps.apple.com/uk/app/id${legacyApp?.appStoreID}?mt=8`);
};
