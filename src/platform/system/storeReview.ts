import * as StoreReview from 'expo-store-review';
import { debugLog } from '../reporting/debugLog';

const log = debugLog('StoreReview');

/** Asks the phone to show the store's rating prompt; whether it does is its affair. Never rejects. */
export const requestReview = async (): Promise<void> => {
  try {
    if (await StoreReview.isAvailableAsync()) await StoreReview.requestReview();
  } catch (error) {
    log('Unable to ask for a review', error);
  }
};
