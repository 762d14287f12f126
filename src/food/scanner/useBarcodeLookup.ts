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

type Scan = { codes: string[]; isOver: boolean };

/** Turns what the camera reads into foods, and opens the screen that shows them. */
export const useBarcodeLookup = (getScannedFood: (request: BarcodeRequest) => Promise<FoodRecord[]>) => {
  const { goToPage } = useLocaleAndNavigation();
  const [isSearching, setIsSearching] = useState(false);
  // The camera reads faster than the screen is drawn.
  const scan = useRef<Scan>({ codes: [], isOver: false });

  // Back from whatever the search has opened, the member scans something else.
  useAppearance(() => {
    scan.current = { codes: [], isOver: false };
    setIsSearching(false);
  });
  useEffect(
    () => () => {
      scan.current = { codes: [], isOver: true };
    },
    [],
  );

  const showFoods = (foods: FoodRecord[], codes: string[]) => {
    const [food] = foods;
    if (!food) {
      goToPage(screenIds.BARCODE_ZERO_RESULTS, {
        passProps: { barcodes: getMostCommonBarcode(codes) ?? '' },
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

  const onRead = async (code: string) => {
    const current = scan.current;
    const barcode = determineBarcodeType(code);
    if (!barcode || current.isOver) return;
    if (current.codes.length < COLLECTED_READS) {
      current.codes.push(code);
      return;
    }
    current.isOver = true;
    setIsSearching(true);
    if (barcode.type === 'GTIN') current.codes.push(code, `0${code}`);
    const foods = await getScannedFood({ barcodes: JSON.stringify(current.codes) });
    // The member may have left, or be scanning anew.
    if (scan.current === current) showFoods(foods, current.codes);
  };

  return { isSearching, onRead };
};
