import { Text } from 'react-native';
import { marketConfig } from '@/config/marketConfig';
import { unitConversions } from '@/config/unitConversions';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';

type Props = { weight: number; weightUnit: UnitSystem };

export const inlineWeight = ({ weight, weightUnit }: Props): string => {
  if (weightUnit !== UnitSystem.IMPERIAL || !marketConfig.imperialWeightUseStones) {
    const kilograms = Math.round((weight + Number.EPSILON) * 100) / 100;
    return `${kilograms} ${getMessage('general.measureUnit.weight.kilogram.labelAbbreviation')}`;
  }
  const [stones, pounds] = unitConversions.poundsToStones(unitConversions.kilogramsToPounds(weight));
  const whole = `${stones} ${getMessage('general.measureUnit.weight.stone.labelAbbreviation')}`;
  return pounds > 0
    ? `${whole} ${pounds} ${getMessage('general.measureUnit.weight.pounds.labelAbbreviation')}`
    : whole;
};

export const InlineWeightDisplay = (props: Props) => (
  <Text testID="inline-display-weight">{inlineWeight(props)}</Text>
);
