/*
 * Asks the gateway how this build stands and acts on the answer. The latest version goes into the
 * store first; then an obsolete app is sent straight to the app store, a supported one gets an
 * alert that can be skipped, and an unsupported one gets an alert with the update as its only
 * button. The choice made in an alert is recorded through registerUpdate. A failed request is
 * logged and changes nothing.
 */
import { BUILD_VERSION, CONFIG } from '@/config/buildConfig';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import type { LocaleContextValue } from '@/navigation/localeAndNavigation';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { openAppInStore } from '@/platform/system/appStore';
import { isAndroid, isiOS } from '@/platform/system/platformFlags';
import { isAlertOpen, systemAlert } from '@/platform/system/systemAlert';
import type { AppThunk } from '@/store/types';
import { registerUpdate } from '../session/sessionActions';
import { GET_UPDATE_VERSION } from './appSlice';

export const CHECK_FOR_UPDATE = 'appActions/CHECK_FOR_UPDATE';

/**
 * The second group may be missing from an answer; a flag left out counts as not set. An answer
 * with only isUpdateRecommended therefore means that the update is required.
 */
const clientSchema = s.record(
  { currentVersion: s.orElse(s.text, '') },
  { isObsolete: s.flag, isSupported: s.flag, isUpdateRecommended: s.flag, storeIdForUpdate: s.text },
);

const log = debugLog('SessionActions');

/** Whether this version may, or should, still be used; asks the member to update where not. */
export const checkForUpdate =
  (getMessage: LocaleContextValue['getMessage']): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const client = isiOS ? CONFIG.clientIdIOS : CONFIG.clientIdAndroid;
    const path = `/api-clients/${client}?clientVersion=${BUILD_VERSION}`;
    let answer: s.Infer<typeof clientSchema>;
    try {
      const body = await dispatch(
        apiGet(CHECK_FOR_UPDATE, gatewayIds.GATEWAY_ACCOUNT_V2_AUTH, path, null, {
          answer: s.wrapped(clientSchema),
        }),
      );
      answer = body.data;
    } catch (error) {
      log(`Error calling update api, ${messageOf(error)}`);
      return;
    }
    const { currentVersion, storeIdForUpdate } = answer;
    dispatch({ type: GET_UPDATE_VERSION, payload: currentVersion });

    // Comes before the check for an open alert, since this path shows none.
    if (answer.isObsolete) {
      // The successor is a separate app with its own store id, passed under the key for the
      // platform. Without an id openAppInStore gets undefined, the same as in the update buttons
      // below.
      const successor = isiOS ? { appStoreID: storeIdForUpdate } : { playStoreId: storeIdForUpdate };
      openAppInStore(storeIdForUpdate ? successor : undefined);
      return;
    }
    // Android closes an open alert for the next one, elsewhere they pile up. There will be another check.
    const mustWait = isAlertOpen() && (answer.isSupported || !isAndroid);
    // With an alert open, a supported version waits on both platforms; an unsupported one waits on
    // iOS but goes on to its alert on Android.
    if (!answer.isUpdateRecommended || mustWait) return;

    // Skipping records that an update is available. The update button only opens the store.
    if (answer.isSupported) {
      systemAlert({
        title: getMessage('updates.availableTitle'),
        message: getMessage('updates.availableDescription', { VERSION: currentVersion }),
        cancelable: true,
        buttons: [
          {
            text: getMessage('updates.skipButtonLabel'),
            onPress: () => dispatch(registerUpdate({ updateAvailable: true })),
          },
          { text: getMessage('updates.updateButtonLabel'), onPress: () => openAppInStore() },
        ],
      });
    } else {
      // Records the requirement before the store takes the member out of the app.
      const update = () => {
        dispatch(registerUpdate({ updateRequired: true }));
        openAppInStore();
      };
      systemAlert({
        title: getMessage('updates.requiredTitle'),
        message: getMessage('updates.requiredDescription', { VERSION: currentVersion }),
        buttons: [{ text: getMessage('updates.updateButtonLabel'), onPress: update }],
      });
    }
  };
