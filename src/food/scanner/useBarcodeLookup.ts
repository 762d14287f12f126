import { useEffect, useRef, useState } from 'react';
import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import type { FoodRecord } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { useAppearance } from '@/navigation/appearance';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { determineBarcodeType, getMostCommonBarcode } from './barcodes';
import type { BarcodeRequest } from './getFoodByBarcode';

/** A single read may be wrong: this many are collected, and the next one starts the search. */
const COLLECTED_READS = 10;

type Scan = { barcodeList: string[]; scanned: boolean };

/** Turns what the camera reads into foods, and opens the screen that shows them. */
export const useBarcodeLookup = (getScannedFood: (request: BarcodeRequest) => Promise<FoodRecord[]>) => {
  const { goToPage } = useLocaleAndNavigation();
  const [isSearching, setIsSearching] = useState(false);
  // The camera reads faster than the screen is drawn.
  const scan = useRef<Scan>({ barcodeList: [], scanned: false });

  // Back from whatever the search has opened, the member scans something else.
  useAppearance(() => {
    scan.current = { barcodeList: [], scanned: false };
    setIsSearching(false);
  });
  useEffect(
    () => () => {
      scan.current = { barcodeList: [], scanned: true };
    },
    [],
  );

  const showFoods = (foods: FoodRecord[], barcodeList: string[]) => {
    const [food] = foods;
    if (!food) {
      goToPage(screenIds.BARCODE_ZERO_RESULTS, {
        passProps: { barcodes: getMostCommonBarcode(barcodeList) ?? '' },
      });
    } else if (foods.length > 1) {
      goToPage(screenIds.BARCODE_SCANNER_RESULTS, { passProps: { foods } });
    } else {
      const recordingScreenName = `${AppRecordingScreenNames.FOOD_DETAIL} - ${food.name || food.displayName}`;
      goToPage(screenIds.FOOD_DETAIL, {
        passProps: { itemToDisplay: food, fromBarcode: true, recordingScreenName },
      });
    }
  };

  const onBarCodeRead = async (code: string) => {
    const current = scan.current;
    const barcode = determineBarcodeType(code);
    if (!barcode || current.scanned) return;
    if (current.barcodeList.length < COLLECTED_READS) {
      current.barcodeList.push(code);
      return;
    }
    current.scanned = true;
    setIsSearching(true);
    if (barcode.type === 'GTIN') current.barcodeList.push(code, `0${code}`);
    const foods = await getScannedFood({ barcodes: JSON.stringify(current.barcodeList) });
    // The member may have left, or be scanning anew.
    if (scan.current === current) showFoods(foods, current.barcodeList);
  };

  return { isSearching, onBarCodeRead };
};
