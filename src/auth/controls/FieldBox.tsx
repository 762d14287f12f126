import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';

const { colors, metrics } = appTheme;

/** Frames the fields that are answered, and found wrong, together. */
export const FieldBox = ({ hasError, children }: { hasError: boolean; children: ReactNode }) => (
  <View style={[styles.box, hasError && styles.wrong]}>{children}</View>
);

export const FieldSeparator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: colors.midTone,
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  wrong: { borderColor: colors.error },
  separator: { height: 1, backgroundColor: colors.lightTone },
});
