import { StyleSheet, View } from 'react-native';
import { CardTitle } from '@/common/awards/CardTitle';
import { marketConfig } from '@/config/marketConfig';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { iconNames } from '@/ui/icons/iconNames';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { size } from '@/ui/theme/size';
import type { LastWeighInFigures } from './lastWeighInFigures';
import { WeighInCard } from './WeighInCard';

type Props = LastWeighInFigures & { weightUnit: UnitSystem };

export const LastWeighIn = ({ week, lostWeight, emotion, weightUnit }: Props) => {
  const change = { weight: Math.abs(lostWeight), weightUnit };
  return (
    <View>
      <CardTitle title="lastWeighIn.title" />
      <View style={styles.row}>
        <WeighInCard
          iconName={iconNames.CALENDAR_LARGE}
          iconText={week}
          label={getMessage('lastWeighIn.labels.week')}
          accessibilityLabel={getMessage('lastWeighIn.weighInCards.a11yLastWeighInDate') + week}
        />
        <WeighInCard
          iconName={iconNames.SCALE_BORDER}
          iconText={getWeightValue({ ...change, multiLine: true })}
          useStones={marketConfig.imperialWeightUseStones && weightUnit === UnitSystem.IMPERIAL}
          label={getMessage(`lastWeighIn.labels.${lostWeight > 0 ? 'weightLoss' : 'weightChange'}`)}
          accessibilityLabel={getMessage('lastWeighIn.weighInCards.a11yLastWeighInChange', {
            TOTAL: getWeightValue({ ...change, useAbbreviation: false }),
          })}
        />
        <WeighInCard
          iconName={emotion.icon}
          label={getMessage('lastWeighIn.labels.mood')}
          accessibilityLabel={getMessage('lastWeighIn.weighInCards.a11yYouSelected', {
            EMOTION: emotion.icon,
          })}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: size(2), padding: size(4) } });
