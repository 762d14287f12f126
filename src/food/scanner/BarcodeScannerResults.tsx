/*
 * Lists the foods found for one scanned code and leaves the choice to the Food rows. Each row is
 * told that it came from a barcode and is treated as part of the search area. Going back leads to
 * the search.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FoodRecord } from '@/common/diary/records';
import { PlannerAreaTypes } from '@/common/diary/records';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { Food } from '../Food';
import { useReturnToSearch } from '../useReturnToSearch';
import { ScanOutcomePage } from './ScanOutcomePage';

/** Several foods carry the scanned code: the member picks theirs. */
export const BarcodeScannerResults = ({ foods }: { foods: FoodRecord[] }) => {
  const returnToSearch = useReturnToSearch();
  // Each food has a line above it and the last one also below, so two foods make three lines. The
  // portionId is the key and has to differ between foods.
  return (
    <ScanOutcomePage onBack={returnToSearch}>
      <LocaleText id="barcodeScanner.results.moreResults" style={styles.intro} />
      {foods.map((food) => (
        <Fragment key={food.portionId}>
          <View style={styles.line} />
          <Food item={food} plannerAreaType={PlannerAreaTypes.SEARCH} fromBarcode />
        </Fragment>
      ))}
      <View style={styles.line} />
    </ScanOutcomePage>
  );
};

const styles = StyleSheet.create({
  intro: { ...appTheme.baseStyle.body, margin: size(4) },
  line: { height: 1, backgroundColor: appTheme.colors.line },
});
