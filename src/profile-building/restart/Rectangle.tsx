import { StyleSheet } from 'react-native';
import { MeasureBox, type MeasureBoxProps } from '@/forms/measures/MeasureBox';
import { appTheme } from '@/ui/theme/appTheme';

const { colors } = appTheme;

const styles = StyleSheet.create({
  box: { width: '100%', borderWidth: 2, borderColor: colors.midTone },
  wrong: { borderColor: colors.brandRed },
});

/** The day, the height and the weights all stand in this frame. */
export const rectangleStyle = (error?: string) => [styles.box, !!error && styles.wrong];

export const Rectangle = (props: Omit<MeasureBoxProps, 'style'>) => (
  <MeasureBox {...props} style={rectangleStyle()} />
);
