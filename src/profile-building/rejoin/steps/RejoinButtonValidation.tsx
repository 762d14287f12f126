import { StyleSheet, Text, View } from 'react-native';
import { CONFIG } from '@/config/buildConfig';
import type { SchemaErrors } from '@/forms/stepper/schema';
import { getMessage } from '@/messages/catalogue';
import { navigateToWebPage } from '@/navigation/links/navigateToWebPage';
import { openURL } from '@/navigation/links/openURL';
import { TextButton } from '@/ui/buttons/TextButton';
import { CheckBox } from '@/ui/controls/CheckBox';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type Props = {
  isPregnant?: boolean;
  hasMedicalDiagnosis?: boolean;
  hasEatingDisorder?: boolean;
  confirmMedicalDiagnosisMsg?: (isConfirmed: boolean) => void;
  hasConfirmedMedicalDiagnosisMsg?: boolean;
  formErrors?: SchemaErrors;
};

/**
 * What a Yes to a health question means for the membership. Its buttons' texts are elements, which leave no
 * breadcrumb: a crash report would then tell the answer.
 */
export const RejoinButtonValidation = (props: Props) => (
  <>
    {props.isPregnant && (
      <View style={styles.notice}>
        <LocaleText id="buttonValidation.isPregnant.congratulations" style={styles.stressed} />
        <LocaleText id="buttonValidation.isPregnant.textBlock1" style={styles.text} />
        <LocaleText id="buttonValidation.isPregnant.textBlock2" style={styles.text} />
        <LocaleText id="buttonValidation.isPregnant.textBlock3" style={styles.text} />
        <TextButton
          type="primary"
          text={<Text>{getMessage('buttonValidation.isPregnant.mumsToBe')}</Text>}
          onPress={() => openURL(CONFIG.mumsToBeUrl)}
        />
      </View>
    )}
    {props.hasMedicalDiagnosis && (
      <View style={styles.notice}>
        <LocaleText id="buttonValidation.hasMedicalCondition.textBlock1" style={styles.text} />
        <CheckBox
          isLeftAlign
          isChecked={props.hasConfirmedMedicalDiagnosisMsg}
          onChange={(isConfirmed) => props.confirmMedicalDiagnosisMsg?.(isConfirmed)}
          iconColor={colors.green500}
          label={getMessage('buttonValidation.hasMedicalCondition.checkBoxText')}
          labelStyle={props.formErrors?.healthMedicalDiagnosisCheckbox ? styles.stressed : styles.text}
        />
      </View>
    )}
    {props.hasEatingDisorder && (
      <View style={styles.notice}>
        <LocaleText id="buttonValidation.hasEatingDisorder.textBlock1" style={styles.text} />
        <TextButton
          type="primary"
          text={<Text>{getMessage('buttonValidation.hasEatingDisorder.goToWeb')}</Text>}
          onPress={() => navigateToWebPage('', 'public')}
        />
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  notice: { padding: size(4), gap: size(3), borderRadius: size(2), backgroundColor: colors.warmTone },
  text: baseStyle.primaryOriginal,
  stressed: { ...baseStyle.primaryOriginalBold, color: colors.brandRed },
});
