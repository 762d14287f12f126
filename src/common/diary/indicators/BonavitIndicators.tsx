import { Fragment } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { VittaraCategory } from '../records';
import { BonavitCircle, BonavitType } from './BonavitCircle';

type BonavitIndicatorsProps = {
  vittaraCategory?: string | number;
  isBonavitA?: boolean;
  isBonavitB?: boolean;
  isBonavitC?: boolean;
  /** Of the " or " after a kind that the food may also count as. */
  style?: StyleProp<TextStyle>;
};

export const BonavitIndicators = ({
  vittaraCategory,
  isBonavitA = false,
  isBonavitB = false,
  isBonavitC = false,
  style,
}: BonavitIndicatorsProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const category = Number(vittaraCategory);
  const kinds = [
    { type: BonavitType.CALCIUM, isFlagged: isBonavitA, code: VittaraCategory.BONAVIT_A },
    { type: BonavitType.FIBRE, isFlagged: isBonavitB, code: VittaraCategory.BONAVIT_B },
    { type: BonavitType.HEALTHY_FATS, isFlagged: isBonavitC, code: VittaraCategory.BONAVIT_C },
  ].filter(({ isFlagged, code }) => isFlagged || code === category);
  if (kinds.length === 0) return null;
  return (
    <View style={styles.row}>
      {kinds.map(({ type, isFlagged }) => (
        <Fragment key={type}>
          <BonavitCircle type={type} />
          {isFlagged && <Text style={style}>{getMessage('food.or')}</Text>}
        </Fragment>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
