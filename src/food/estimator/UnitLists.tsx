import { View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { EstimatorPage } from './EstimatorPage';
import { EstimatorRow } from './EstimatorRow';
import { energyUnits, portionMeasureUnits, type Units } from './records';
import { useEstimatorField } from './useEstimatorField';

const { colors } = appTheme;

const UnitList = ({ field, units }: { field: 'typeOfValue' | 'typeOfCalories'; units: Units }) => {
  const { getMessage } = useLocaleAndNavigation();
  const [chosen = 0, choose] = useEstimatorField(field);
  return (
    <EstimatorPage isList>
      <View accessibilityRole="radiogroup">
        {units.map(({ code, label }) => (
          <EstimatorRow
            key={code}
            label={getMessage(label)}
            icon={code === chosen ? iconNames.CHECKMARK : undefined}
            iconColor={colors.green500}
            accessibilityRole="radio"
            accessibilityState={{ checked: code === chosen }}
            onPress={() => choose(code)}
          />
        ))}
      </View>
    </EstimatorPage>
  );
};

/** What the label's values refer to. */
export const WeightList = () => <UnitList field="typeOfValue" units={portionMeasureUnits} />;
export const EnergyList = () => <UnitList field="typeOfCalories" units={energyUnits} />;
