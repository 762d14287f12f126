/*
 * Lays out a member's latest awards as a card with up to three tiles. The first award takes the
 * middle, the second or the next weight award the left, and the third the right. Away from the
 * home screen the card gains a title, and on the member's own profile also a button to the full
 * list. Without a first award, a line of text replaces the whole card.
 */
import { StyleSheet, View } from 'react-native';
import { PrivacyType } from '@/auth/profile/privacy';
import type { WeighInSituation } from '@/auth/profile/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { Award, type AwardProps } from './Award';
import { CardTitle } from './CardTitle';
import { PrivacyToggleContainer } from './privacy/PrivacyToggleContainer';
import type { HeldAward } from './records';

const { baseStyle, colors } = appTheme;

/**
 * Sets the tile's size, the slot's width and the row's height together; change them apart and the
 * spinner and the tiles no longer take the same room.
 */
const TILE_SIZE = 90;

export type AwardsPreviewProps = {
  awards: HeldAward[];
  nextAward?: WeighInSituation['nextPossibleAward'];
  isPregnant?: boolean;
  isLoading?: boolean;
  isOwnUserProfile?: boolean;
  isHomeScreen?: boolean;
  /**
   * Hides the privacy toggle and nothing else.
   */
  isPreview?: boolean;
};

/** Keeps its place when empty, so that the first award always stands in the middle. */
const Slot = ({ data, isNextAward }: Partial<AwardProps>) => (
  <View style={styles.slot}>{data && <Award data={data} size={TILE_SIZE} isNextAward={isNextAward} />}</View>
);

export const AwardsPreview = ({
  awards: [first, second, third],
  nextAward,
  isPregnant,
  isLoading,
  isOwnUserProfile,
  isHomeScreen,
  isPreview,
}: AwardsPreviewProps) => {
  // The hook runs before the early return, so that React meets the same hooks on each render
  // whether or not there are awards.
  const { getMessage, goToPage } = useLocaleAndNavigation();
  if (!first) return <LocaleText id="awardsPreview.noAwards" style={styles.empty} />;
  // When true, the next award takes the left slot and the second held award isn't drawn. With
  // awards 21, 8 and 16 the home screen shows 8, 21, 16, and a profile with a next weight award
  // shows that one, 21, 16.
  const showsNext = nextAward?.awardTypeCategory === 'Weight' && !isPregnant && !isHomeScreen;

  return (
    <View style={[styles.card, !isHomeScreen && styles.spaced]}>
      {!isHomeScreen && (
        <CardTitle
          title={isOwnUserProfile ? 'awardsPreview.awards' : 'awardsPreview.latest'}
          testID={testIds.MY_AWARDS}
        >
          {isOwnUserProfile && !isPreview && <PrivacyToggleContainer privacyType={PrivacyType.AWARDS} />}
        </CardTitle>
      )}
      {isLoading ? (
        <ActivityIndicator color={colors.midTone} style={styles.row} />
      ) : (
        <View testID={testIds.AWARDS} style={styles.row}>
          <Slot data={showsNext ? nextAward : second} isNextAward={showsNext} />
          <Slot data={first} />
          <Slot data={third} />
        </View>
      )}
      {isOwnUserProfile && !isHomeScreen && (
        <TextButton
          type="primary"
          text={getMessage('awardsPreview.viewAll')}
          style={styles.viewAll}
          onPress={() => goToPage('hv.awards', { passProps: { userId: null } })}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  empty: {
    ...baseStyle.formalOriginal,
    color: colors.darkTone56,
    textAlign: 'center',
    marginVertical: size(8),
  },
  card: { backgroundColor: colors.primaryLight },
  spaced: { paddingVertical: size(6) },
  // As high with the spinner as with the tiles: nothing below it jumps.
  row: { flexDirection: 'row', justifyContent: 'center', height: TILE_SIZE, marginVertical: size(4) },
  slot: { width: TILE_SIZE, marginHorizontal: size(1), alignItems: 'center' },
  viewAll: { marginHorizontal: size(12) },
});
