import { StyleSheet, Text } from 'react-native';
import type { FoodSearchExplanation } from '@/common/diary/foodSearchActions';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

/** Tells for which words the results are, and which ones they replace. */
export const ResultExplanation = ({
  userRawSearchTerms,
  usedSearchTerms,
  changedSearchTerms,
}: FoodSearchExplanation) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <Text accessible aria-live="polite" style={styles.line}>
      {getMessage('foodResults.results')}
      <Text style={styles.term}>{changedSearchTerms ? usedSearchTerms : userRawSearchTerms}</Text>
      {changedSearchTerms && (
        <>
          {getMessage('foodResults.resultsCorrection')}
          <Text style={styles.term}>{userRawSearchTerms}</Text>
        </>
      )}
    </Text>
  );
};

const styles = StyleSheet.create({
  line: { ...baseStyle.formalOriginal, paddingHorizontal: size(4), paddingBottom: size(3) },
  term: { ...baseStyle.formal, color: colors.brandRed },
});
