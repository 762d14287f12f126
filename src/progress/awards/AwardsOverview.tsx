import { FlatList, StyleSheet, View } from 'react-native';
import { Award } from '@/common/awards/Award';
import { tabs } from '@/common/awards/awardCatalogue';
import { type HeldAward, isLearningAward } from '@/common/awards/records';
import { getMessage } from '@/messages/catalogue';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { FilterTabs } from '@/ui/controls/FilterTabs';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Loaded } from '@/ui/loading/Loaded';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import type { Load } from '@/ui/loading/useLoad';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';

const { colors, metrics } = appTheme;

const COLUMNS = 3;

type Props = {
  awards: HeldAward[];
  isLoading: boolean;
  load: Load;
  tabId: number | null;
  updateQuery: (query: { tabId: number }) => void;
};

export const AwardsOverview = ({ awards, isLoading, load, tabId, updateQuery }: Props) => {
  const paddingBottom = useTabBarCover() + size(3);
  const paddingHorizontal = (useMetrics().screenWidth - COLUMNS * metrics.awardImageSize) / 8;
  const hasNothingCome =
    awards.every(isLearningAward) && (load.status === 'failed' || load.status === 'offline');
  return (
    <View style={styles.page}>
      <PageHeaderContainer
        type={PageHeaderType.SUB_PAGE}
        text={getMessage('appNavigationLinks.awards')}
        leftButtonType={PageHeaderButtonType.BACK}
      />
      <View style={styles.page}>
        <FilterTabs tags={tabs} selectedId={tabId ?? 0} onChange={(id) => updateQuery({ tabId: id })} />
        <FlatList
          tabIndex={0}
          data={awards}
          numColumns={COLUMNS}
          keyExtractor={(award, index) => (isLearningAward(award) ? `learning-${index}` : `id-${award.id}`)}
          ListHeaderComponent={hasNothingCome ? <Loaded load={load} /> : undefined}
          contentContainerStyle={{ paddingHorizontal, paddingBottom }}
          renderItem={({ item }) => (
            <View style={styles.cell}>
              <Award data={item} size={metrics.awardImageSize} />
            </View>
          )}
        />
        <LoadingOverlay visible={isLoading} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.warmTone },
  cell: { width: `${100 / COLUMNS}%`, paddingVertical: size(3), alignItems: 'center' },
});
