/*
 * Splits a list of roundels into groups and shows one group at a time, with a single button that
 * steps through the groups and then leaves the page. The current position belongs to the caller,
 * which passes it in with its setter, so this component keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { getColor } from '../parts/getColor';
import { NavigationButton } from '../parts/NavigationButton';
import { PageText } from '../parts/PageText';
import { SubPageIndicator } from '../parts/SubPageIndicator';
import type { LearningPageProps } from '../records';
import { RoundelList } from './RoundelList';

const { colors, metrics } = appTheme;

/**
 * Chosen once, when the module loads, so it doesn't change while the app runs.
 */
const GROUP_SIZE = metrics.isCompactDevice ? 3 : 4;
const SLIDE = 800;

/** Shows its roundels a screenful at a time. */
export const RoundelPage = ({
  pageData,
  next,
  subPagePosition,
  setSubPagePosition,
  scrollToTop,
}: LearningPageProps) => {
  const { roundelList = [] } = pageData;
  // Seven roundels in groups of 3 make 3 groups; position 2 slices from 6 to 9 and gets the one
  // left over.
  const groups = Math.ceil(roundelList.length / GROUP_SIZE);
  const group = roundelList.slice(subPagePosition * GROUP_SIZE, (subPagePosition + 1) * GROUP_SIZE);
  // An empty list has 0 groups, so this is true at position 0: the text shows, the indicator
  // doesn't, and the first press calls next.
  const isLastGroup = groups <= subPagePosition + 1;

  // The position goes back to 0 as the page is left, so the caller isn't left holding the last
  // group's position.
  const showNextRoundel = () => {
    setSubPagePosition(isLastGroup ? 0 : subPagePosition + 1);
    if (isLastGroup) next();
    else scrollToTop();
  };

  // The position in the key remounts the roundels for each group, which replays their slide even
  // when a title recurs. Durations grow by place, 800, 1600, 2400, so lower ones arrive later.
  return (
    <>
      {subPagePosition === 0 && <PageText text={pageData.headerTitle} containerStyle={styles.heading} />}
      <View style={styles.roundels}>
        {group.map(({ title, text, roundelImage }, place) => (
          <RoundelList
            key={`${subPagePosition} ${title}`}
            doAnimation
            roundelImage={roundelImage?.src}
            titleText={title}
            titleColor={colors.brandRed}
            description={text}
            duration={SLIDE * (place + 1)}
          />
        ))}
      </View>
      {isLastGroup && <PageText text={pageData.text} />}
      {groups > 0 && (
        <SubPageIndicator
          currentIndex={subPagePosition + 1}
          total={groups}
          style={[styles.badge, { backgroundColor: getColor(pageData.themeColor).color100 }]}
        />
      )}
      <NavigationButton text={pageData.buttonText} onPress={showNextRoundel} />
    </>
  );
};

const styles = StyleSheet.create({
  heading: { marginTop: size(6), marginBottom: -size(3) },
  roundels: { flexGrow: 1, gap: size(8), marginVertical: size(6), marginHorizontal: size(3) },
  badge: { alignSelf: 'center' },
});
