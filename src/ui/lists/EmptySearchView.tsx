import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

export const EmptySearchView = ({ title }: { title: ReactNode }) => (
  <View style={styles.container}>
    <Text style={styles.title}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: size(7) },
  title: { ...appTheme.baseStyle.primaryElegant, color: appTheme.colors.midTone, textAlign: 'center' },
});
