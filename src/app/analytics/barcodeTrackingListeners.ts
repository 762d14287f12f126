/*
 * Tells analytics how a barcode scan ended, with either a success event or a no-results event.
 * Scans share their action type with food searches by text, so the listener looks into the request
 * kept in meta to tell them apart. The answer in the payload then decides which of the two events
 * is sent.
 */
import { dataLayerCustomEvent } from '@/analytics/dataLayer';
import { Category, DataLayerKeys } from '@/analytics/dataLayerConstants';
import type { ListenerModule } from '@/analytics/listenerModule';
import { GET_SEARCH_FOOD } from '@/common/diary/foodSearchActions';
import { getMostCommonBarcode } from '@/food/scanner/barcodes';
import type { BarcodeRequest } from '@/food/scanner/getFoodByBarcode';
import { messageOf } from '@/platform/reporting/messageOf';
import { isFulfilled } from '@/store/listeners';
import type { RootState } from '@/store/types';

/** The most that the analytics service takes for a value. */
const LONGEST_NAME = 100;
const category = Category.BARCODE_SCANNER;

/**
 * A scanner reads the same package several times and may misread it. Of 4000000000006 twice and
 * 4000000000013 once, the first is told.
 */
const logNoBarcodeResults = (state: RootState, numResults: number | undefined, codes: string[]) =>
  dataLayerCustomEvent(
    { category, numResults, barcodes: getMostCommonBarcode(codes) },
    state,
    DataLayerKeys.BARCODE_SCANNER_NO_RESULTS,
  );

/** A lookup that failed shows the member no results, too; its event has no number. */
export const barcodeTrackingListeners: ListenerModule = (addListener) => {
  addListener(
    {
      actionType: GET_SEARCH_FOOD,
      filter: isFulfilled,
      // Built when the failure happens, so that the report carries the message of the error
      // itself.
      failure: (error) => `Error tracking barcode scan, ${messageOf(error)}`,
    },
    ({ payload, meta }, getState) => {
      const { barcodes } = (meta?.api?.data ?? {}) as Partial<BarcodeRequest>;
      // A search by text has no barcodes in its request and ends here.
      if (!barcodes) return;
      // An empty list gives 0, and an answer without data gives undefined. Both leave first
      // undefined and so lead to the no-results event.
      const numResults = payload?.data?.length;
      const first = payload?.data?.[0];
      if (!first) return void logNoBarcodeResults(getState(), numResults, JSON.parse(barcodes));
      // A name of 150 characters is cut to its first 100; a food without a name is still told,
      // without itemScanned.
      dataLayerCustomEvent(
        { category, numResults, itemScanned: first.displayName?.slice(0, LONGEST_NAME) },
        getState(),
        DataLayerKeys.BARCODE_SCANNER_SUCCESS,
      );
    },
  );
};
