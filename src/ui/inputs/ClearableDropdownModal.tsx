import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { spendTouch } from '@/platform/controls/secondTap';
import { Button } from '../buttons/Button';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

type ClearableDropdownModalProps = {
  title?: string;
  pickerData: readonly string[];
  itemSelected: (text: string) => void;
};

/** A picker's choices as a plain list, for screen readers. Whoever shows it hides it after a choice. */
export const ClearableDropdownModal = ({ title, pickerData, itemSelected }: ClearableDropdownModalProps) => {
  // A double tap on the field would choose the row that comes up under the finger.
  useEffect(() => spendTouch(), []);
  return (
    <View style={styles.container}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.divider} />
      <ScrollView style={styles.list}>
        {pickerData.map((text) => (
          <Button key={text} style={styles.row} onPress={() => itemSelected(text)}>
            <Text style={styles.text}>{text}</Text>
          </Button>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flexShrink: 1 },
  header: { minHeight: size(16), justifyContent: 'center' },
  title: { ...baseStyle.formalStrongSmall, color: colors.brandRed, textAlign: 'center' },
  divider: { height: 2, backgroundColor: colors.lightTone },
  list: { flexShrink: 1 },
  row: { minHeight: size(14), marginHorizontal: size(1), justifyContent: 'center' },
  text: { ...baseStyle.formalStrongSmall, textAlign: 'center' },
});
