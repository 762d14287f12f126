import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { MealCategory } from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { TextButton } from '@/ui/buttons/TextButton';
import { modalDimensions } from '@/ui/dialogs/modalDimensions';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { InputWithDoneBar } from '@/ui/inputs/InputWithDoneBar';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ModalButtons } from '../day/ModalButtons';

const { baseStyle, colors } = appTheme;

const LONGEST_NAME = 32;

/** Resolves with whether the service took the name. */
export type UpdateMealTypes = (mealCategoryId: number, name: string) => Promise<boolean>;

type EditableMealCategoryProps = { mealCategory: MealCategory; updateMealTypes: UpdateMealTypes };

export const EditableMealCategory = ({ mealCategory, updateMealTypes }: EditableMealCategoryProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const [name, setName] = useState(mealCategory.name);
  const [typedName, setTypedName] = useState(mealCategory.name);
  const [step, setStep] = useState<'shown' | 'editing' | 'confirming'>('shown');

  const cancel = () => {
    setTypedName(name);
    setStep('editing');
  };
  const saving = useWrite(() => updateMealTypes(mealCategory.id, typedName), {
    subject: typedName,
    onDone: () => {
      setName(typedName);
      setStep('shown');
    },
  });
  const save = () => {
    setStep('editing');
    saving.run();
  };

  const edit = getMessage('renameMealCategory.edit');
  return (
    <View style={styles.category}>
      <View style={styles.line}>
        <Text style={styles.name}>{name}</Text>
        {step === 'shown' && (
          <TextButton
            text={edit}
            textStyle={styles.edit}
            accessibilityLabel={`${edit} ${name}`}
            onPress={() => setStep('editing')}
          />
        )}
      </View>
      {step !== 'shown' && (
        <View style={styles.line}>
          <InputWithDoneBar
            autoFocus
            value={typedName}
            onChangeText={setTypedName}
            maxLength={LONGEST_NAME}
            editable={!saving.mustWait}
            accessibilityLabel={name}
            underlineColorAndroid="transparent"
            style={styles.input}
          />
          {saving.isPending ? (
            <ActivityIndicator color={colors.brandRed} style={styles.saving} />
          ) : (
            <TextButton
              text={getMessage('renameMealCategory.save')}
              textStyle={styles.save}
              textDisabledStyle={styles.disabled}
              disabled={typedName.trim() === ''}
              onPress={() => setStep('confirming')}
            />
          )}
        </View>
      )}
      <TransparentModal visible={step === 'confirming'} enableWhiteBackground>
        <View style={styles.question}>
          <Text accessibilityRole="header" style={styles.title}>
            {getMessage('renameMealCategory.alert.title')}
          </Text>
          <Text style={styles.description}>{getMessage('renameMealCategory.alert.description')}</Text>
        </View>
        <ModalButtons
          cancelText={getMessage('renameMealCategory.alert.cancel')}
          onCancel={cancel}
          actionText={getMessage('renameMealCategory.alert.confirm')}
          onAction={save}
        />
      </TransparentModal>
    </View>
  );
};

const styles = StyleSheet.create({
  category: {
    gap: size(2),
    paddingVertical: size(4),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size(4),
  },
  name: { ...baseStyle.formalOriginal, flexShrink: 1, minWidth: 0 },
  edit: { ...baseStyle.smallTitles, color: colors.darkTone56 },
  input: {
    ...baseStyle.formalOriginal,
    lineHeight: undefined,
    width: '75%',
    minHeight: size(12),
    paddingHorizontal: size(3),
    borderWidth: 1,
    borderColor: colors.midTone,
    borderRadius: size(1),
  },
  save: { ...baseStyle.smallTitles, color: colors.brandRed },
  disabled: { color: colors.midTone },
  saving: { marginRight: size(2) },
  question: { padding: modalDimensions.MODAL_GUTTER, gap: size(4) },
  title: { ...baseStyle.strong, textAlign: 'center' },
  description: { ...baseStyle.body, textAlign: 'center' },
});
