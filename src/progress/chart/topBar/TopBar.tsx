import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { FlagWeights } from '../geometry';
import type { Measures } from '../measures';
import { PointTypes, type Slot } from '../slots';
import { Legend } from './Legend';
import { ICON_SIZE, RoundButton } from './RoundButton';
import { setTopBarState } from './topBarState';
import { WeightBlock } from './WeightBlock';

const { baseStyle, colors, metrics } = appTheme;

export type TopBarProps = {
  slot?: Slot;
  weights: FlagWeights;
  weightUnit: UnitSystem;
  measures: Measures;
  isOpeningEdit: boolean;
  onWeighIn: () => void;
  onEdit: () => void;
  onClose: () => void;
};

export const TopBar = ({
  slot,
  weights,
  weightUnit,
  measures: { topBarHeight, isUpright },
  isOpeningEdit,
  onWeighIn,
  onEdit,
  onClose,
}: TopBarProps) => {
  const [isKeyOpen, setIsKeyOpen] = useState(false);
  const isPrediction = slot?.type === PointTypes.PREDICTION;
  const activeState = setTopBarState(slot, isPrediction);
  const rowHeight = isUpright ? topBarHeight / 2 : topBarHeight;

  return (
    <View style={[styles.bar, { height: topBarHeight }]}>
      <View style={[styles.middle, { height: rowHeight }, isKeyOpen && !isUpright && styles.covered]}>
        {activeState === 'CURRENT_WEEK_WEIGH_IN' && (
          <Button type="primary" onPress={onWeighIn} backgroundStyle={styles.weighIn}>
            <Icon name={iconNames.TIME} size={ICON_SIZE} color={colors.primaryLight} />
            <Text style={styles.weighInText}>{getMessage('progressChart.topBar.weighInButton')}</Text>
          </Button>
        )}
        {slot?.weight ? (
          <WeightBlock
            weight={slot.weight}
            startWeight={weights.initialWeight ?? 0}
            weightUnit={weightUnit}
            isPrediction={isPrediction}
          />
        ) : null}
      </View>
      <View style={[styles.sides, { marginTop: (rowHeight - metrics.buttonLargeSize) / 2 }]}>
        <Legend
          {...weights}
          isUpright={isUpright}
          weightUnit={weightUnit}
          isOpen={isKeyOpen}
          onToggle={() => setIsKeyOpen(!isKeyOpen)}
        />
        <View style={styles.actions}>
          {activeState === 'EDITABLE_WEIGH_IN' && (
            <RoundButton
              icon={iconNames.EDIT}
              accessibilityLabel={getMessage('progressChart.accessibility.edit')}
              accessibilityState={{ busy: isOpeningEdit }}
              containerStyle={isOpeningEdit && styles.busy}
              onPress={onEdit}
            />
          )}
          <RoundButton
            icon={iconNames.CROSS_SMALL}
            accessibilityLabel={getMessage('button.close')}
            onPress={onClose}
          />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { zIndex: 1, paddingRight: size(6) },
  middle: {
    position: 'absolute',
    left: 0,
    right: size(6),
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Enlarged figures are higher than the key that lies over them.
  covered: { opacity: 0 },
  weighInText: { ...baseStyle.primary, alignSelf: 'center' },
  weighIn: {
    minHeight: metrics.buttonLargeSize,
    paddingVertical: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(2),
    paddingHorizontal: size(6),
  },
  sides: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: size(2),
    pointerEvents: 'box-none',
  },
  actions: { flexDirection: 'row', gap: size(3) },
  busy: { opacity: 0.5 },
});
