import { useEffect, useEffectEvent, useRef } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { BONAVIT_CATEGORIES, VittaraCategory, type VittaraCategoryCode } from '@/common/diary/records';
import { ConnectedFormErrorMessages } from '@/forms/fields/ConnectedFormErrorMessages';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { FormTextField } from '@/forms/fields/FormTextField';
import { useShowErrors } from '@/forms/fields/useShowErrors';
import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import type { BoundFormProps } from '@/forms/state/enhancedFormBinder';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { KeyboardWrapper } from '@/ui/inputs/KeyboardWrapper';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { CustomFoodCapsules } from './CustomFoodCapsules';
import { customFoodFields } from './ownFood';
import { ZetInput } from './ZetInput';

const { baseStyle, colors, metrics } = appTheme;
const { NAME, VITTARA_CATEGORY, PORTION_NAME, ZETS_QUANTITY } = customFoodFields;

/** A refusal may name these, which show no error of their own. */
const otherFields = [VITTARA_CATEGORY, 'zets'];

type CustomFoodProps = Pick<BoundFormProps, 'form' | 'handleSubmit' | 'submitting' | 'submitSucceeded'> & {
  isEdit?: boolean;
  category: VittaraCategoryCode;
  isDirty: boolean;
  onAddCustomFoodSuccess?: () => void;
};

const CustomFoodFieldInput = () => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View style={styles.block}>
      <LocaleText id="customFood.form.portionWeightLabel" style={styles.label} />
      <FormTextField
        name={PORTION_NAME}
        placeholder={getMessage('customFood.form.portionWeightPlaceholder')}
        accessibilityLabel={getMessage('customFood.form.portionWeightLabel')}
        charLimit={50}
        testID={testIds.CUSTOM_FOOD_QUANTITY_INPUT}
      />
    </View>
  );
};

const CustomFoodZetsSelector = () => (
  <View style={styles.block}>
    <LocaleText id="customFood.zetPicker.label" style={styles.label} />
    <EnhancedField name={ZETS_QUANTITY} component={ZetInput} />
    <ConnectedFormErrorMessages fields={[ZETS_QUANTITY]} />
  </View>
);

const CustomFoodHelpText = () => (
  <View style={[styles.block, styles.hint]}>
    <Icon name={iconNames.IDEA} size={size(6)} color={colors.primaryDark} />
    <LocaleText id="customFood.extrasInfo" style={styles.hintText} />
  </View>
);

export const CustomFood = ({
  isEdit = false,
  category,
  isDirty,
  onAddCustomFoodSuccess,
  form,
  handleSubmit,
  submitting,
  submitSucceeded,
}: CustomFoodProps) => {
  const { getMessage, dismissModal } = useLocaleAndNavigation();
  const leave = useEffectEvent(() => dismissModal(undefined, onAddCustomFoodSuccess));
  useEffect(() => {
    if (submitSucceeded) leave();
  }, [submitSucceeded]);

  const scroll = useRef<ScrollView>(null);
  const showErrors = useShowErrors([NAME], scroll);
  const dispatch = useAppDispatch();
  const save = async () => {
    // Else the last failure would still be told while this attempt runs.
    dispatch(clearValidation(form));
    await handleSubmit();
    showErrors();
  };

  const isZerofood = category === VittaraCategory.ZEROFOOD;
  const doesButtonScroll = metrics.isCompactDevice && !isZerofood;
  const saveButton = (
    <View style={styles.save}>
      <ConnectedFormErrorMessages fields={otherFields} showGeneral />
      <ActionButton
        type="primary"
        text={getMessage(isEdit ? 'customFood.editButtonTitle' : 'customFood.saveButtonTitle')}
        // Saved, the form is still to be seen while it leaves.
        isRunning={submitting || submitSucceeded}
        disabled={isEdit && !isDirty}
        useReachable
        testID={testIds.CREATE_CUSTOM_FOOD_BUTTON}
        style={styles.saveButton}
        onPress={() => void save()}
      />
    </View>
  );

  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.MODAL}
        text={getMessage('customFood.title')}
        leftButtonType={PageHeaderButtonType.CROSS}
        onLeftButtonPress={() => dismissModal()}
      />
      <View style={styles.body}>
        <KeyboardWrapper ref={scroll}>
          <View style={styles.content}>
            <View style={styles.block}>
              <LocaleText id="customFood.form.nameLabel" style={styles.label} />
              <FormTextField
                name={NAME}
                placeholder={getMessage('customFood.form.namePlaceholder')}
                accessibilityLabel={getMessage('customFood.form.nameLabel')}
                charLimit={500}
                testID={testIds.CUSTOM_FOOD_NAME_FIELD}
              />
            </View>
            <Text accessibilityRole="header" style={[styles.block, styles.label]}>
              {getMessage('customFood.vittaraLabel')}
            </Text>
            <EnhancedField name={VITTARA_CATEGORY} component={CustomFoodCapsules} />
            {!isZerofood && <CustomFoodFieldInput />}
            {!isZerofood && <CustomFoodZetsSelector />}
            {BONAVIT_CATEGORIES.includes(category) && <CustomFoodHelpText />}
            {doesButtonScroll && saveButton}
          </View>
        </KeyboardWrapper>
      </View>
      {!doesButtonScroll && saveButton}
    </View>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { paddingBottom: size(10) },
  block: { marginHorizontal: size(4), marginTop: size(6) },
  label: { ...baseStyle.formal, marginBottom: size(2) },
  hint: { flexDirection: 'row', alignItems: 'center', gap: size(3) },
  hintText: { ...baseStyle.formalOriginal, flexShrink: 1 },
  save: { marginHorizontal: size(4), marginBottom: size(12) },
  saveButton: { marginTop: size(4) },
});
