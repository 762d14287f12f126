/*
 * Draws one award tile. `Award` tries three forms in turn: a learning award's remote SVG, a
 * weight-loss star, then a bundled picture looked up by id. The first and last share `Box`, which
 * makes the tile a single labelled image for screen readers; the star brings its own label.
 */
import type { ReactNode } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { getMessage } from '@/messages/catalogue';
import { debugLog } from '@/platform/reporting/debugLog';
import type { EntityId } from '@/store/entities/entityActions';
import { size as gridSize } from '@/ui/theme/size';
import { dynamicAwardType } from './awardCatalogue';
import { awardImageMap } from './awardPictures';
import type { LearningAward, WeightLossPart } from './records';
import { WeightLossAward } from './WeightLossAward';

const log = debugLog('Awards');

/** Some of the club's badges have no words of their own. */
const PLAIN_LABEL = 'Award';

const Box = ({ label, children }: { label: string; children: ReactNode }) => (
  <View accessible accessibilityRole="image" accessibilityLabel={label} style={styles.box}>
    {children}
  </View>
);

const logFailure = (error: Error) => log('Error getting the picture of an award', error);

/**
 * The inner view has a fixed size, so the tile keeps its place while the SVG loads. A missing or
 * empty name falls back to the plain label.
 */
export const LearningContentAward = ({ award, size = 100 }: { award: LearningAward; size?: number }) => {
  const { name, svg } = award;
  return (
    <Box label={name ? getMessage('awardsPreview.accessibility.awardFor', { AWARD: name }) : PLAIN_LABEL}>
      <View style={{ width: size, height: size }}>
        <SvgUri uri={svg.src} width={size} height={size} onError={logFailure} />
      </View>
    </Box>
  );
};

/** An award that is held or comes next, or one named only by its type's id. */
type ClubAward = {
  /**
   * Lets TypeScript tell the two sides of the union apart by `_type`.
   */
  _type?: undefined;
  id?: EntityId;
  type?: { id: number; weightLossAward?: WeightLossPart };
  weightLossAward?: WeightLossPart;
};

export type AwardProps = {
  data: ClubAward | LearningAward;
  size?: number;
  style?: StyleProp<ImageStyle>;
  isNextAward?: boolean;
};

/** Draws an award of any kind, and nothing for one that it doesn't know. */
export const Award = ({ data, size = 100, style, isNextAward }: AwardProps) => {
  if (data._type === dynamicAwardType.LearningContentAward)
    return <LearningContentAward award={data} size={size} />;

  // This must come before the picture lookup, because `awardImageMap` has no entry for a star.
  const weightLoss = data.weightLossAward ?? data.type?.weightLossAward;
  if (weightLoss)
    return <WeightLossAward award={weightLoss} size={size} style={style} isNextAward={isNextAward} />;

  // The type's id wins if it has a picture, otherwise the award's own id is tried: `{ id: 16,
  // type: { id: 6 } }` finds nothing under 6 and draws 16.
  const id = data.type && awardImageMap[data.type.id] ? data.type.id : data.id;
  // An id of 0 counts as no id here, so such an award draws nothing.
  const picture = id ? awardImageMap[id] : undefined;
  if (!picture) return null;
  return (
    <Box label={picture.accessibilityDesc ?? PLAIN_LABEL}>
      <Image source={picture.src} resizeMode="contain" style={[{ width: size, height: size }, style]} />
    </Box>
  );
};

const styles = StyleSheet.create({
  box: { width: gridSize(24), alignItems: 'center', justifyContent: 'center' },
});
