import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { ActionButton, type ActionButtonProps } from '@/ui/buttons/ActionButton';
import { ErrorLine } from '@/ui/controls/ErrorLine';
import { SchemaFieldError } from '@/ui/controls/SchemaFieldError';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import type { BuildProfileValues, StepProps } from '../values';

const { baseStyle, colors } = appTheme;

type QuestionProps = { title: string; description: string; children: ReactNode };

/** What every step looks like. */
export const Question = ({ title, description, children }: QuestionProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.step, { paddingBottom: bottom + size(7) }]}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={[stepStyles.text, styles.description]}>{description}</Text>
      {children}
    </View>
  );
};

export const FieldError = ({ formState, field }: StepProps & { field: keyof BuildProfileValues }) => (
  <SchemaFieldError
    fieldName={field}
    errors={formState.errors}
    touched={formState.touched}
    hasCautionSymbol={false}
    containerStyleOverride={styles.error}
  />
);

export const SaveFailure = () => (
  <ErrorLine hasCautionSymbol={false} style={styles.error} textStyle={styles.centred}>
    {getMessage('general.forms.generalErrorMessage')}
  </ErrorLine>
);

export const NextButton = (button: Partial<ActionButtonProps> & Pick<ActionButtonProps, 'onPress'>) => (
  <ActionButton
    type="primary"
    text={getMessage('buildProfile.nextButton')}
    testID={testIds.BUILD_PROFILE_NEXT_BUTTON}
    style={styles.next}
    {...button}
  />
);

export const stepStyles = StyleSheet.create({
  text: { ...baseStyle.primaryOriginal, textAlign: 'center' },
  prompt: { ...baseStyle.formal, textAlign: 'center' },
  list: { flexDirection: 'column' },
  cloud: { justifyContent: 'center' },
});

const styles = StyleSheet.create({
  step: { ...column, paddingHorizontal: size(4), gap: size(3) },
  title: { ...baseStyle.strong, color: colors.brandRed, textAlign: 'center' },
  description: { marginBottom: size(2) },
  error: { justifyContent: 'center', marginVertical: 0 },
  centred: { textAlign: 'center' },
  next: { marginTop: size(3), marginHorizontal: size(2) },
});
