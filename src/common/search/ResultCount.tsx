import { StyleSheet, Text } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

/** "12 Results for soup" */
export const ResultCount = ({ total, query }: { total: number; query?: string | null }) => (
  <Text accessibilityLiveRegion="polite" numberOfLines={2} style={styles.line}>
    {getMessage('articleList.results', { amount: total })}
    {!!query && (
      <>
        {getMessage('articleList.for')}
        <Text style={styles.query}>{query}</Text>
      </>
    )}
  </Text>
);

const styles = StyleSheet.create({
  line: { ...appTheme.baseStyle.primaryFootnote, marginHorizontal: size(4), marginBottom: size(3) },
  query: { color: appTheme.colors.brand },
});
