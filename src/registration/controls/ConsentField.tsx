import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { useMending } from '@/forms/state/useMending';
import { CheckBox } from '@/ui/controls/CheckBox';
import type { FieldInput } from '@/ui/inputs/fieldProps';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { FieldError } from './EntryField';
import { QuestionGroup } from './QuestionGroup';

type TickProps = { label: string; tickedValue?: string | true; testID?: string };

const Tick = ({
  input,
  label,
  tickedValue = true,
  testID,
}: TickProps & { input: Pick<FieldInput, 'value' | 'onChange'> }) => (
  <CheckBox
    isChecked={Boolean(input.value)}
    onChange={(isChecked) => input.onChange(isChecked && tickedValue)}
    filterTextAccessibilityLabel={label}
    testID={testID}
  />
);

type ConsentFieldProps = TickProps & {
  name: string;
  textStyle?: StyleProp<TextStyle>;
  /** Shown in place of the label, which is still what the box is called. */
  children?: ReactNode;
};

export const ConsentField = ({ name, textStyle, children, ...tick }: ConsentFieldProps) => {
  const mend = useMending();
  return (
    <QuestionGroup validationFields={[name]}>
      <View style={styles.row}>
        <EnhancedField name={name} component={Tick} onChange={() => mend(name)} {...tick} />
        <Text aria-hidden={!children} style={[styles.text, textStyle]}>
          {children ?? tick.label}
        </Text>
      </View>
      <FieldError field={name} />
    </QuestionGroup>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(4), marginTop: size(4) },
  text: { ...appTheme.baseStyle.dataLabelsLarge, flex: 1 },
});
