import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { UnitSystem } from '@/config/unitSystem';
import { Loaded } from '@/ui/loading/Loaded';
import { Spinner } from '@/ui/loading/Spinner';
import type { Load } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import type { FlagWeights } from './geometry';
import { Graph } from './graph/Graph';
import { measureChart } from './measures';
import type { Slot } from './slots';
import { TopBarContainer } from './topBar/TopBarContainer';

type Props = {
  slots: Slot[] | null;
  weights: FlagWeights;
  weightUnit: UnitSystem;
  useStones: boolean;
  isPregnant?: boolean;
  load: Load;
  onClose: () => void;
};

export const ProgressChart = ({
  slots,
  weights,
  weightUnit,
  useStones,
  isPregnant,
  load,
  onClose,
}: Props) => {
  const [selected, setSelected] = useState<Slot>();
  const { width, height } = useWindowDimensions();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const paddingLeft = Math.max(left, size(6));
  const measures = measureChart(width - paddingLeft - right, height - top - bottom);
  const shared = { weightUnit, isPregnant, measures };

  return (
    <View
      testID={testIds.PROGRESS_CHART}
      style={[styles.screen, { paddingLeft, paddingTop: top, paddingRight: right, paddingBottom: bottom }]}
    >
      <TopBarContainer {...shared} slot={selected} weights={weights} onClose={onClose} />
      {slots?.length ? (
        <Graph
          {...shared}
          data={{ weighIns: slots, ...weights }}
          useStones={useStones}
          onSelect={setSelected}
        />
      ) : (
        <Loaded load={load} skeleton={<Spinner containerStyle={styles.screen} color={colors.midTone} />} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.warmTone } });
