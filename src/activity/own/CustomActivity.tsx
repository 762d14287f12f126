/*
 * Shows a form with two texts and a tick, for adding a type or editing one, and hands the values
 * to its parent once they pass the check. What was typed and the errors of the last check live in
 * local state, while the write itself belongs to the parent. An edit is merged into the values
 * without being checked; a press of the button checks them all and calls onSubmit if nothing was
 * found. The progress and the failure of the write come back as isSubmitting and hasFailed, so the
 * typed values stay in place for another try.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { CheckBox } from '@/ui/controls/CheckBox';
import { GeneralErrorMessages } from '@/ui/controls/GeneralErrorMessages';
import { SchemaFieldError } from '@/ui/controls/SchemaFieldError';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { InputWithDoneBar } from '@/ui/inputs/InputWithDoneBar';
import { KeyboardWrapper } from '@/ui/inputs/KeyboardWrapper';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { CustomActivityValues } from '../activities/plannerManageActivityActions';
import {
  addActivityFields,
  type CustomActivityErrors,
  customActivityFormSchema,
  type TextFieldName,
} from './customActivityForm';

const { baseStyle, colors } = appTheme;
const { NAME, DESCRIPTION, MUSCLE } = addActivityFields;

type CustomActivityProps = {
  /**
   * Picks the title, the button text and the test id. It does not fill the fields, which is left
   * to initialValues.
   */
  editCustomActivity: boolean;
  initialValues: CustomActivityValues;
  isSubmitting: boolean;
  /**
   * Puts the general message above the button. The fields keep what was typed.
   */
  hasFailed: boolean;
  onSubmit: (values: CustomActivityValues) => void;
};

/** The form for one of the member's own kinds of activity. */
export const CustomActivity = ({
  editCustomActivity,
  initialValues,
  isSubmitting,
  hasFailed,
  onSubmit,
}: CustomActivityProps) => {
  const { getMessage, dismissModal } = useLocaleAndNavigation();
  // The prop is read on the first render only. The parent may pass a new object on each render
  // without wiping what was typed.
  const [values, setValues] = useState(initialValues);
  /** Those of the last submit. */
  const [errors, setErrors] = useState<CustomActivityErrors>({});
  // Built from the previous state, so that two changes before a render are both kept. A change of
  // { activityName: 'Yoga' } leaves the description and the tick as they were.
  const change = (changed: Partial<CustomActivityValues>) => setValues((old) => ({ ...old, ...changed }));
  const handleSubmit = () => {
    const found = customActivityFormSchema(getMessage)(values);
    // Replaces the whole set, so a field that has been put right loses its message at the next
    // press, not while typing.
    setErrors(found);
    // Looks at found and not at errors, since the state still holds the previous set until the
    // next render.
    if (Object.keys(found).length === 0) onSubmit(values);
  };

  // Called as a function and not used as a component: a component type made anew on each render
  // would remount the input, and the keyboard focus would be lost with each letter. The name is
  // the key of the value, of the error and of the message, such as "customActivity.activityName",
  // so the three have to keep matching.
  const textField = (name: TextFieldName, testID: string, multiline = false) => (
    <View>
      <InputWithDoneBar
        value={values[name]}
        onChangeText={(text) => change({ [name]: text })}
        multiline={multiline}
        placeholder={getMessage(`customActivity.${name}`)}
        placeholderTextColor={colors.darkTone56}
        accessibilityLabel={getMessage(`customActivity.${name}`)}
        testID={testID}
        style={[styles.input, multiline && styles.lines, errors[name] !== undefined && styles.wrong]}
      />
      <SchemaFieldError
        fieldName={name}
        errors={errors}
        touched={{ [name]: true }}
        textStyleOverride={styles.error}
      />
    </View>
  );

  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.MODAL}
        text={getMessage(editCustomActivity ? 'customActivity.editTitle' : 'customActivity.title')}
        leftButtonType={PageHeaderButtonType.CROSS}
        onLeftButtonPress={() => dismissModal()}
      />
      <KeyboardWrapper>
        <View style={styles.form}>
          {textField(NAME, testIds.ACTIVITY_NAME_FIELD)}
          {textField(DESCRIPTION, testIds.ACTIVITY_DESCRIPTION_FIELD, true)}
          <CheckBox
            isChecked={values[MUSCLE]}
            onChange={(isTicked) => change({ [MUSCLE]: isTicked })}
            label={getMessage('customActivity.muscleStrengthening')}
            isLeftAlign
            iconColor={colors.green500}
            testID={testIds.ACTIVITY_CATEGORY_FIELD}
          />
          <GeneralErrorMessages
            errorMessage={hasFailed ? getMessage('general.forms.generalErrorMessage') : null}
          />
          <ActionButton
            type="primary"
            text={getMessage(editCustomActivity ? 'customActivity.update' : 'customActivity.saveButtonTitle')}
            testID={editCustomActivity ? undefined : testIds.CREATE_ACTIVITY_BUTTON}
            isRunning={isSubmitting}
            style={styles.button}
            onPress={handleSubmit}
          />
        </View>
      </KeyboardWrapper>
    </View>
  );
};

/**
 * The input takes input, lines and wrong in that order, and later styles win. That is why wrong
 * needs no more than a border colour.
 */
const styles = StyleSheet.create({
  form: { gap: size(4), paddingHorizontal: size(4), paddingVertical: size(6) },
  input: {
    ...baseStyle.formalOriginal,
    minHeight: size(14),
    paddingHorizontal: size(4),
    borderWidth: 1,
    borderColor: colors.midTone,
    borderRadius: size(1),
  },
  lines: { height: size(27), paddingTop: size(4), paddingBottom: size(4), textAlignVertical: 'top' },
  wrong: { borderColor: colors.brandRed },
  error: { textAlign: 'left' },
  button: { marginTop: size(2) },
});
