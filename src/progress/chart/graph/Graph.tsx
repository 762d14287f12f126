import { useEffect, useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { animate } from '@/platform/display/animate';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { colors } from '@/ui/theme/colors';
import { type DateLabel, getXAxisData } from '../dateAxis';
import { type ChartData, calculatePoints, frameSlots, getSnapPoints } from '../geometry';
import { FADED_DATES, getCanvasWidth, lineXPadding, type Measures } from '../measures';
import { addPredictedWeighIns } from '../predictions';
import { PointTypes, type Slot } from '../slots';
import { AxisX, spokenWeek, YearBlock } from './AxisX';
import { AxisY, UnitLabel } from './AxisY';
import { GraphLines } from './GraphLines';
import { GraphPoints } from './GraphPoints';
import { HorizontalSnapView } from './HorizontalSnapView';
import { clamp, place, type Selection } from './placement';
import { SelectionLine } from './SelectionLine';

const RESCALE_MS = 400;
const FADE_MS = 200;
/** How many screens' worth of weeks are drawn on either side: a drag's length and a flick's. */
const NEAR_SCREENS = 2;

const spokenWeight = ({ weighIn: { weight, type, firstWeighIn } }: DateLabel, weightUnit: UnitSystem) => {
  if (!weight) return getMessage('progressChart.accessibility.noWeight');
  const title =
    type === PointTypes.PREDICTION
      ? 'progressChart.topBar.predictedWeightTitle'
      : 'progressChart.topBar.weightTitle';
  return `${getMessage(firstWeighIn ? 'weightProgress.startWeight' : title)} ${getWeightValue({ weight, weightUnit, useAbbreviation: false })}`;
};

/** When the weeks in view change, the dots glide from the axis before to the new one, which then fades in. */
const useRescaling = (scrollXIndex: number, isScrolling: boolean) => {
  const [opacity] = useState(() => new Animated.Value(0));
  const [move, setMove] = useState(() => ({
    from: scrollXIndex,
    to: scrollXIndex,
    progress: new Animated.Value(1),
  }));
  if (move.to !== scrollXIndex) setMove({ from: move.to, to: scrollXIndex, progress: new Animated.Value(0) });

  useEffect(() => {
    if (isScrolling) return animate(opacity, 0, FADE_MS);
    animate(move.progress, 1, move.from === move.to ? 0 : RESCALE_MS, () => animate(opacity, 1, FADE_MS));
    return () => move.progress.stopAnimation();
  }, [opacity, move, isScrolling]);

  return { prevXIndex: move.from, progress: move.progress, opacity };
};

type Props = {
  data: ChartData;
  weightUnit: UnitSystem;
  useStones: boolean;
  isPregnant?: boolean;
  measures: Measures;
  /** Told the slot under the line whenever that is another, or has changed; none over an empty column. */
  onSelect: (slot: Slot | undefined) => void;
};

export const Graph = ({ data, weightUnit, useStones, isPregnant, measures, onSelect }: Props) => {
  const { width, columns, canvasHeight, canvasPaddingTop, xAxisHeight } = measures;
  const { weighIns: slots, hasPredictions } = useMemo(
    () => addPredictedWeighIns(data.weighIns, isPregnant),
    [data.weighIns, isPregnant],
  );
  const framed = useMemo(() => frameSlots(slots), [slots]);
  const xLabels = useMemo(() => getXAxisData(framed), [framed]);

  const [selection, setSelection] = useState<Selection>({ index: FADED_DATES + data.weighIns.length - 1 });
  const [isScrolling, setIsScrolling] = useState(false);
  const { scrollXIndex, selectionPos } = place(selection, framed.length, columns, hasPredictions);
  const { prevXIndex, progress, opacity } = useRescaling(scrollXIndex, isScrolling);

  const selected = slots[selection.index - FADED_DATES];
  useEffect(() => onSelect(selected), [onSelect, selected]);

  const { points, yLabels, flags } = calculatePoints(
    slots,
    scrollXIndex,
    weightUnit,
    useStones,
    data,
    measures,
  );
  const before = calculatePoints(slots, prevXIndex, weightUnit, useStones, data, measures);
  const near: [number, number] = [
    scrollXIndex - NEAR_SCREENS * columns,
    scrollXIndex + (NEAR_SCREENS + 1) * columns,
  ];
  const date = xLabels[selection.index];

  const onDateSelected = (column: number) => setSelection({ index: scrollXIndex + column, column });
  const onScrollComplete = (first: number) => {
    setSelection({ index: first + selectionPos, column: selectionPos });
    setIsScrolling(false);
  };

  return (
    <View style={styles.graph}>
      <UnitLabel weightUnit={weightUnit} useStones={useStones} />
      <Animated.View
        aria-hidden
        style={[styles.grid, { top: canvasPaddingTop, height: canvasHeight, opacity }]}
      >
        <AxisY yLabels={yLabels} weightUnit={weightUnit} useStones={useStones} />
        <GraphLines width={width - lineXPadding} height={canvasHeight} yLabels={yLabels} flags={flags} />
      </Animated.View>
      {date && <YearBlock year={date.year} height={xAxisHeight} />}
      <SelectionLine
        selectionPos={selectionPos}
        measures={measures}
        control={{
          label: getMessage('progressChart.accessibility.chart'),
          text: date ? `${spokenWeek(date)}: ${spokenWeight(date, weightUnit)}` : '',
          min: 0,
          max: slots.length - 1,
          now: selection.index - FADED_DATES,
          page: columns,
          onChange: (slot) =>
            setSelection({ ...selection, index: FADED_DATES + clamp(slot, 0, slots.length - 1) }),
        }}
      />
      <View style={styles.weeks}>
        <HorizontalSnapView
          snapPoints={getSnapPoints(framed.length, columns)}
          index={scrollXIndex}
          reach={getCanvasWidth(columns)}
          contentWidth={getCanvasWidth(framed.length)}
          onDrag={() => setIsScrolling(true)}
          onSnap={onScrollComplete}
        >
          <GraphPoints
            height={canvasPaddingTop + canvasHeight}
            slots={framed}
            points={points}
            prevPoints={before.points}
            animatedVal={progress}
            near={near}
            selectedIndex={isScrolling ? -1 : selection.index}
          />
          <AxisX
            xLabels={xLabels}
            near={near}
            scrollXIndex={scrollXIndex}
            columns={columns}
            currentSelectionIndex={selection.index}
            onPress={onDateSelected}
          />
        </HorizontalSnapView>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  graph: { flex: 1, borderTopWidth: 1, borderColor: colors.lightTone, overflow: 'hidden' },
  grid: { position: 'absolute', left: 0, right: 0, flexDirection: 'row' },
  weeks: { flex: 1, marginLeft: lineXPadding, overflow: 'hidden' },
});
