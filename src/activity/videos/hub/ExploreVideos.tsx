/*
 * Offers the video filters on the hub itself, with the groups open and the boxes in two columns.
 * Ticks gather in local state and leave it when the user asks for the list: they are then packed
 * into masks and passed to the search screen as props. The cool-down link opens its own list and
 * takes no ticks along.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { decomposeFiltersToArrays } from '@/ui/numbers/bitwiseFilterHelpers';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { FilterCheckBoxes } from '../filters/FilterCheckBoxes';
import { UnderlinedLink } from '../UnderlinedLink';
import { groupsOf, MovessaVideos, masksOf, NO_FILTERS } from '../videoFilters';

const { baseStyle } = appTheme;

/** The filters, chosen before the list is opened. */
export const ExploreVideos = () => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  // Starts with nothing ticked, and shares no state with the filter modal. FilterCheckBoxes
  // changes it through the setter, one value at a time.
  const [checked, setChecked] = useState(() => decomposeFiltersToArrays(NO_FILTERS));
  // The group titles are the messages that the filter sections use, and those are given a COUNT.
  // It stays 0 here whatever is ticked, so these headings don't follow the choice. The masks are
  // built at the press, from the ticks as last rendered; pressing with no ticks still opens the
  // search.
  return (
    <View style={styles.block}>
      <LocaleText id="movessaHub.exploreOurVideos" accessibilityRole="header" style={styles.heading} />
      <LocaleText id="movessaHub.filterText" style={styles.explanation} />
      {groupsOf(MovessaVideos).map(([groupKey, group]) => (
        <View key={groupKey}>
          <LocaleText
            id={group.title}
            params={{ COUNT: 0 }}
            accessibilityRole="header"
            style={baseStyle.formalMedium}
          />
          <View style={styles.columns}>
            <FilterCheckBoxes
              isLeftAlign
              groupKey={groupKey}
              group={group}
              checked={checked}
              onChange={setChecked}
              containerStyle={styles.choice}
              labelStyle={styles.label}
            />
          </View>
        </View>
      ))}
      <UnderlinedLink
        text={getMessage('movessaHub.viewCoolDowns')}
        style={styles.link}
        onPress={() => goToPage(screenIds.MOVESSA_COOL_DOWN_LIST)}
      />
      <TextButton
        type="primary"
        text={getMessage('movessaHub.showActivity')}
        onPress={() => goToPage(screenIds.MOVESSA_VIDEO_SEARCH, { passProps: masksOf(checked) })}
      />
    </View>
  );
};

/**
 * Two boxes at 50% fill a row exactly. The space between them is therefore padding inside each
 * box: a column gap would take the row past 100% and wrap the boxes into a single column.
 */
const styles = StyleSheet.create({
  block: { gap: size(4), padding: size(4) },
  heading: { ...baseStyle.normal, textAlign: 'center' },
  explanation: { ...baseStyle.body, textAlign: 'center' },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  choice: { width: '50%', minHeight: size(14), paddingRight: size(3) },
  label: { marginLeft: size(2) },
  link: { alignSelf: 'center', marginBottom: size(2) },
});
