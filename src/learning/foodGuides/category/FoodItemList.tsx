/*
 * A food row that acts as a checkbox, with a coloured stroke that fades in behind its content.
 * What it shows is the member's `choice` while there is one, and otherwise the stored
 * `highlighted`. A tap sets `wanted` and `choice` and runs `save`; when that ends, either way, the
 * choice is cleared and the row follows the store again. The fade goes by what is shown, so it
 * answers to taps and to changes in the store alike.
 */
import { type ReactNode, useEffect, useId, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { animate } from '@/platform/display/animate';
import { Button } from '@/ui/buttons/Button';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { ItemData } from '../records';

const { colors, metrics } = appTheme;
const FADE_MS = 500;

/** Resolves with whether the choice was saved. */
export type SelectItem = (choice: { itemData: ItemData; isHighlighted: boolean }) => Promise<boolean>;

type FoodItemListProps = {
  children: ReactNode;
  borderColor: string;
  /** As it is stored. */
  highlighted: boolean;
  itemData: ItemData;
  subCategoryItemSelected: SelectItem;
};

const Stroke = () => {
  // Several rows may stand on one page, so each gradient needs an id of its own.
  const id = useId();
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <LinearGradient id={id} x1="0" x2="3" y1="0" y2="0">
          <Stop offset={0.3} stopColor={colors.yellow300} />
          <Stop offset={0.7} stopColor={colors.primaryLight} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
};

/** A tap shows at once. Calls go one at a time and the last tap wins; after a failure what is stored shows again. */
export const FoodItemList = ({
  children,
  borderColor,
  highlighted,
  itemData,
  subCategoryItemSelected,
}: FoodItemListProps) => {
  // Undefined means no choice. `false` is a real one, hence `??` below: with `||` a stored `true`
  // would win over it.
  const [choice, setChoice] = useState<boolean>();
  const isHighlighted = choice ?? highlighted;
  // A ref, so that a `send` already under way sees taps made after it began.
  const wanted = useRef(highlighted);

  // Tapped on and then off during the first call: `send(true)` is saved, `wanted` is now false, so
  // `send(false)` follows, and then the two agree. A call that isn't saved ends the chain with
  // false, whatever is wanted by then.
  const send = async (sent: boolean): Promise<boolean> => {
    const isSaved = await subCategoryItemSelected({ itemData, isHighlighted: sent });
    return isSaved && (wanted.current === sent || send(wanted.current));
  };
  const followStore = () => setChoice(undefined);
  const save = useWrite(send, { onDone: followStore, onFailed: followStore });

  // Starts at the stored value, 1 or 0, so a highlighted row appears with its stroke in full.
  const [opacity] = useState(() => new Animated.Value(Number(highlighted)));
  const fadedTo = useRef(highlighted);
  useEffect(() => {
    // Equal on the first run, so nothing fades on mounting.
    if (fadedTo.current !== isHighlighted) animate(opacity, Number(isHighlighted), FADE_MS);
    fadedTo.current = isHighlighted;
  }, [opacity, isHighlighted]);

  return (
    <Button
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isHighlighted }}
      onPress={() => {
        // Must be set before the run, as `send` compares against it.
        wanted.current = !isHighlighted;
        setChoice(!isHighlighted);
        save.run(!isHighlighted);
      }}
      style={[styles.frame, { borderColor }]}
      backgroundStyle={styles.inside}
    >
      <Animated.View aria-hidden style={[styles.stroke, { opacity }]}>
        <Stroke />
      </Animated.View>
      <View>{children}</View>
    </Button>
  );
};

const styles = StyleSheet.create({
  frame: { marginTop: size(1), borderWidth: 0.5, borderRadius: metrics.borderRadius },
  inside: { paddingVertical: size(3), paddingHorizontal: size(4) },
  stroke: {
    position: 'absolute',
    top: size(1),
    bottom: size(1),
    left: size(2),
    right: size(2),
    transform: [{ skewX: '-6deg' }],
  },
});
