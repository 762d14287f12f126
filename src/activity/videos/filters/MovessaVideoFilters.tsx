/*
 * Lets the user edit the video filters in a modal. The masks passed in are unpacked into arrays of
 * ticked values, the sections edit that draft, and applying packs it into masks again for the
 * caller. Until then the caller hears nothing of the changes.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { decomposeFiltersToArrays } from '@/ui/numbers/bitwiseFilterHelpers';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { UnderlinedLink } from '../UnderlinedLink';
import {
  type FilterGroups,
  groupsOf,
  MovessaVideos,
  masksOf,
  NO_FILTERS,
  type VideoMasks,
} from '../videoFilters';
import { FilterSection } from './FilterSection';

const { baseStyle, colors } = appTheme;

/** For the modal to be gone before the next screen comes. */
const COOL_DOWN_DELAY = 600;

type MovessaVideoFiltersProps = {
  selectedFilters: VideoMasks;
  filterSections?: FilterGroups;
  /**
   * The count is the number of ticked values, not of groups.
   */
  saveFilters: (masks: VideoMasks, count: number) => void;
  navigateToCoolDowns?: () => void;
};

export const MovessaVideoFilters = ({
  selectedFilters,
  filterSections = MovessaVideos,
  saveFilters,
  navigateToCoolDowns,
}: MovessaVideoFiltersProps) => {
  const { getMessage, dismissModal } = useLocaleAndNavigation();
  // The masks are unpacked on the first render only; a later change of selectedFilters doesn't
  // reach a modal that is already open.
  const [checked, setChecked] = useState(() => decomposeFiltersToArrays(selectedFilters));

  const apply = () => {
    // Two ticks in one group and one in another flatten to three values, so the count is 3. It
    // covers every group in checked, including one that filterSections leaves out.
    saveFilters(masksOf(checked), Object.values(checked).flat().length);
    dismissModal();
  };
  // The timer starts in the callback given to dismissModal, so the delay comes on top of the wait
  // for that callback. The draft is not saved on this way out, and without navigateToCoolDowns the
  // modal just closes.
  const openCoolDowns = () =>
    dismissModal(undefined, () => setTimeout(() => navigateToCoolDowns?.(), COOL_DOWN_DELAY));

  // Clearing empties the draft alone, so it too needs applying to take effect. The sections get
  // setChecked itself, since it accepts the updater functions that their boxes send.
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeaderContainer
        useNetworkHandling
        type={PageHeaderType.MODAL}
        text={getMessage('movessaVideoFilters.title')}
        leftButtonType={PageHeaderButtonType.CROSS}
        rightButtonText={getMessage('movessaVideoFilters.apply')}
        onRightButtonPress={apply}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.bar}>
          <TextButton
            text={getMessage('movessaVideoFilters.clearAll')}
            textStyle={styles.clear}
            testID={testIds.CLEAR_FILTERS_BUTTON}
            onPress={() => setChecked(decomposeFiltersToArrays(NO_FILTERS))}
          />
        </View>
        {groupsOf(filterSections).map(([groupKey, group]) => (
          <FilterSection
            key={groupKey}
            groupKey={groupKey}
            group={group}
            checked={checked}
            onChange={setChecked}
          />
        ))}
        <UnderlinedLink
          text={getMessage('movessaVideoFilters.filters.activityType.cooldown')}
          style={styles.link}
          onPress={openCoolDowns}
        />
      </ScrollView>
    </View>
  );
};

/**
 * The bar shares its height, side padding and rule with the section headers, so it lines up with
 * them as one list.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: size(8) },
  bar: {
    minHeight: size(14),
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: size(6),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
  },
  clear: { color: colors.darkTone56 },
  link: { alignSelf: 'flex-start', margin: size(6) },
});
