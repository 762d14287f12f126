/*
 * Shows one day's foods grouped by category, under headers for Zerofood, Bonavits and Zets. The
 * rows are grouped by `buildItemsByCategory`, and each section then picks its share by flag. The
 * amounts in the headers come from `dayTotal` and aren't added up from the rows, so the two inputs
 * have to describe the same day. All of it arrives as props; nothing is fetched or kept in state
 * here.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { DayRow, DayTotals } from '@/common/diary/records';
import { dateFormats } from '@/config/dateFormats';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { dayjs } from '@/platform/dates';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { getTotalBonavitsUsedAsFraction } from '../roundels/bonavits';
import { buildItemsByCategory, type VittaraViewFlag, vittaraViewFlags } from './buildItemsByCategory';
import { VittaraViewCategory } from './VittaraViewCategory';
import { VittaraViewHeader } from './VittaraViewHeader';

const { baseStyle, colors } = appTheme;
const { ZEROFOOD, SPEED_ZEROFOOD, BONAVIT_A, BONAVIT_B, BONAVIT_C, ZETS } = vittaraViewFlags;

/**
 * `items` and `dayTotal` are optional: without rows the sections still render, and without totals
 * the headers get undefined for their allowance figures.
 */
type VittaraViewProps = { activeDay: string; items?: DayRow[]; dayTotal?: DayTotals };

/** A day's foods by the plan's categories instead of by meal, as the day stood when this opened. */
export const VittaraView = ({ activeDay, items = [], dayTotal }: VittaraViewProps) => {
  const { getMessage } = useLocaleAndNavigation();
  // Grouped once per render, then looked up six times by the sections below.
  const itemsByCategory = buildItemsByCategory(items);
  // Bundles the two props that the categories have in common, so that the flag shown and the flag
  // looked up can't differ. The result is spread onto `VittaraViewCategory`.
  const category = (flag: VittaraViewFlag) => ({
    vittaraCategory: flag,
    items: itemsByCategory.get(flag),
  });
  // The order of sections is fixed by this markup, with speed foods ahead of the other Zerofoods.
  // The Bonavit amount is guarded with `dayTotal &&` because the helper reads the totals' fields
  // directly and would throw on undefined; the other figures use optional chaining for the same
  // reason. The Zerofood header is given no allowance, and the Zets section turns off its
  // category's header text.
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeaderContainer
        type={PageHeaderType.SUB_PAGE}
        text={getMessage('vittaraView.header')}
        leftButtonType={PageHeaderButtonType.BACK}
      />
      <View style={styles.date}>
        <Icon name={iconNames.CALENDAR} size={size(5)} color={colors.primaryDark} />
        <Text style={styles.dateText}>
          {getMessage('vittaraView.date', { DATE: dayjs(activeDay).format(dateFormats.ddddDoMMMMYYYY) })}
        </Text>
      </View>
      <ScrollView contentContainerStyle={styles.sections}>
        <VittaraViewHeader
          title="vittaraView.headerTitles.zerofood"
          localeId="zerofoods"
          modalIcon={iconNames.VITTARA_ESSENTIALS_APPLE}
          modalIconColor={colors.green400}
        >
          <VittaraViewCategory {...category(SPEED_ZEROFOOD)} />
          <VittaraViewCategory {...category(ZEROFOOD)} />
        </VittaraViewHeader>
        <VittaraViewHeader
          title="vittaraView.headerTitles.bonavits"
          localeId="bonavits"
          modalIcon={iconNames.BONAVITS_ALL}
          modalIconColor={colors.brandRed}
          categoryAllowanceUsed={dayTotal && getTotalBonavitsUsedAsFraction(dayTotal)}
          categoryAllowanceAvailable={dayTotal?.allowedBonavitTotal}
        >
          <VittaraViewCategory {...category(BONAVIT_A)} />
          <VittaraViewCategory {...category(BONAVIT_B)} />
          <VittaraViewCategory {...category(BONAVIT_C)} />
        </VittaraViewHeader>
        <VittaraViewHeader
          title="vittaraView.headerTitles.zets"
          localeId="kivos"
          modalIcon={iconNames.ZETS_ALLOWANCE}
          modalIconColor={colors.purple400}
          categoryAllowanceUsed={dayTotal?.totalZetsStringRepresentation}
          categoryAllowanceAvailable={dayTotal?.totalAvailableZets}
        >
          <VittaraViewCategory {...category(ZETS)} showHeaderText={false} />
        </VittaraViewHeader>
      </ScrollView>
    </View>
  );
};

/**
 * `flexShrink` lets a long date give way and wrap beside the icon instead of running out of the
 * row. The bottom padding leaves room after the last section when scrolled to the end.
 */
const styles = StyleSheet.create({
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(2),
    padding: size(4),
  },
  dateText: { ...baseStyle.formalOriginalMedium, flexShrink: 1 },
  sections: { paddingBottom: size(10) },
});
