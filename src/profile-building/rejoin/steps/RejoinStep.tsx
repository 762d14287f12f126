import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { TextButton, type TextButtonProps } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { SchemaFieldError } from '@/ui/controls/SchemaFieldError';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import type { RejoinValues, StepProps } from '../values';
import { WelcomeBackHeader } from './WelcomeBackHeader';

const { baseStyle } = appTheme;

type Props = {
  /** Whose title and description it shows. */
  subject?: 'health' | 'weightAndHeight' | 'contactDetails';
  header?: ReactNode;
  children: ReactNode;
};

/** What every step looks like. */
export const RejoinStep = ({ subject, header = <WelcomeBackHeader />, children }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[column, { paddingBottom: bottom + size(7) }]}>
      {header}
      <View style={styles.body}>
        {subject && (
          <>
            <LocaleText
              id={`rejoiningMember.${subject}.title`}
              accessibilityRole="header"
              style={styles.title}
            />
            <LocaleText id={`rejoiningMember.${subject}.description`} style={stepStyles.centred} />
          </>
        )}
        {children}
      </View>
    </View>
  );
};

export const FieldError = ({ formState, field }: StepProps & { field: keyof RejoinValues }) => (
  <SchemaFieldError
    fieldName={field}
    errors={formState.errors}
    touched={formState.touched}
    textStyleOverride={styles.error}
  />
);

export const Bullet = ({ children }: { children: ReactNode }) => (
  <View style={styles.bullet}>
    <Text aria-hidden style={baseStyle.primaryOriginal}>
      •
    </Text>
    <Text style={styles.bulletText}>{children}</Text>
  </View>
);

export const ContinueButton = ({ formState, ...button }: StepProps & Partial<TextButtonProps>) => (
  <TextButton
    useReachable
    type="primary"
    text={getMessage('rejoiningMember.continueButton')}
    accessibilityHint={formState.isValid ? undefined : getMessage('rejoiningMember.validationErrorsA11y')}
    onPress={() => void formState.handleSubmit()}
    style={styles.button}
    {...button}
  />
);

export const stepStyles = StyleSheet.create({
  centred: { ...baseStyle.primaryOriginal, textAlign: 'center' },
  label: { ...baseStyle.formal, marginTop: size(2) },
});

const styles = StyleSheet.create({
  body: { paddingHorizontal: size(5), paddingTop: size(4), gap: size(3) },
  title: { ...baseStyle.strong, fontSize: size(7), lineHeight: size(9), textAlign: 'center' },
  error: { textAlign: 'left' },
  bullet: { flexDirection: 'row', gap: size(2), paddingLeft: size(2) },
  bulletText: { ...baseStyle.primaryOriginal, flex: 1 },
  button: { marginTop: size(3) },
});
