import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { appTheme } from '../theme/appTheme';

const { colors } = appTheme;

type SpinnerProps = {
  /** Takes the place of the dark layer that otherwise covers the parent. */
  containerStyle?: StyleProp<ViewStyle>;
  color?: ColorValue;
  size?: 'large' | 'small';
};

export const Spinner = ({
  containerStyle = styles.overlay,
  color = colors.lightTone,
  size = 'large',
}: SpinnerProps) => (
  <View style={containerStyle}>
    <ActivityIndicator style={styles.indicator} color={color} size={size} />
  </View>
);

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: colors.darkTone56 },
  indicator: { flex: 1 },
});
