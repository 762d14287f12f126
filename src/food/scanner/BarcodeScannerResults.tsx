import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PlannerAreaTypes } from '../../planner/records';
import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';
import { LocaleText } from '../../ui/controls/LocaleText';
import { PageHeaderContainer } from '../../ui/controls/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '../../ui/controls/pageHeaderTypes';
import { appTheme } from '../../ui/theme/appTheme';
import { size } from '../../ui/theme/size';
import { Food } from '../FoodRow';
import type { FoodRecord } from '../foodRecord';
import { useReturnToSearch } from './useReturnToSearch';

/** Several foods carry the scanned code: the member picks theirs. */
export const BarcodeScannerResults = ({ foods }: { foods: FoodRecord[] }) => {
  const { getMessage } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  const returnToSearch = useReturnToSearch();
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <PageHeaderContainer
        type={PageHeaderType.SUB_PAGE}
        text={getMessage('barcodeScanner.results.pageTitle')}
        leftButtonType={PageHeaderButtonType.BACK}
        onLeftButtonPress={returnToSearch}
      />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        <LocaleText id="barcodeScanner.results.moreResults" style={styles.intro} />
        {foods.map((food) => (
          <Fragment key={food.portionId}>
            <View style={styles.line} />
            <Food item={food} plannerAreaType={PlannerAreaTypes.SEARCH} fromBarcode />
          </Fragment>
        ))}
        <View style={styles.line} />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  intro: { ...appTheme.baseStyle.body, margin: size(4) },
  line: { height: 1, backgroundColor: appTheme.colors.line },
});
