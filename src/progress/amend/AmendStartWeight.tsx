import { StyleSheet, View } from 'react-native';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { WeighInInput } from '@/forms/measures/WeighInInput';
import { measurementFields } from '@/forms/tables/formFieldNames';
import { getMessage } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ValidationErrorMessage } from '@/weighin/ValidationErrorMessage';
import { AmendPage, Question } from './AmendPage';
import type { JourneyWeight } from './useJourneyWeight';

const { baseStyle, colors } = appTheme;

export const AmendStartWeight = ({
  editable,
  weightUnit,
  previousWeight,
  errorLocaleId,
  failure,
  isDisabled,
  onSave,
}: JourneyWeight & { editable?: boolean }) => (
  <AmendPage onSave={editable ? onSave : undefined} isDisabled={isDisabled} useNetworkHandling>
    {editable && (
      <>
        <Question>{getMessage('amendStartWeight.description')}</Question>
        <EnhancedField
          name={measurementFields.START_WEIGHT}
          component={WeighInInput}
          weightUnit={weightUnit}
          previousWeight={previousWeight}
          titleId="amendStartWeight.pickerTitle"
          iconButtonAccessibilityLabel={getMessage('amendStartWeight.accessibility.editButton')}
        />
        <ValidationErrorMessage errorLocaleId={errorLocaleId} errorString={failure} />
      </>
    )}
    <View style={styles.info}>
      <View style={styles.infoTitle}>
        <Icon name={iconNames.INFORMATION} color={colors.brandRed} />
        <LocaleText id="amendStartWeight.infoTitle" accessibilityRole="header" style={baseStyle.details} />
      </View>
      <LocaleText id="amendStartWeight.infoDescription" style={styles.infoText} />
    </View>
  </AmendPage>
);

const styles = StyleSheet.create({
  info: {
    marginTop: size(8),
    marginHorizontal: size(4),
    padding: size(4),
    gap: size(2),
    borderRadius: size(2),
    backgroundColor: colors.warmTone,
  },
  infoTitle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(2) },
  infoText: { ...baseStyle.primaryOriginal, textAlign: 'center' },
});
