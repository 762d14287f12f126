import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { colors, metrics } = appTheme;

/** A tablet's circle is a large phone's. */
const ROOM = Math.min(metrics.screenWidth, size(120));
const DIAMETER = ROOM / 2.5;
const PENCIL = DIAMETER / 4;

type ValueCircleProps = {
  children: ReactNode;
  editLabel: string;
  onEdit: () => void;
  /** Makes room for several lines in a large system font. */
  isLarge?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A picked weight, height or date, with a pencil to pick again. */
export const ValueCircle = ({ children, editLabel, onEdit, isLarge, style, testID }: ValueCircleProps) => (
  <View style={[styles.room, style]}>
    <View ref={maskSensitiveView} collapsable={false} style={[styles.circle, isLarge && styles.large]}>
      {children}
    </View>
    <Button
      onPress={onEdit}
      accessibilityLabel={editLabel}
      breadcrumbMessage={iconNames.EDIT}
      testID={testID}
      hitSlop={Math.max(0, (size(11) - PENCIL) / 2)}
      style={styles.pencilPlace}
      backgroundStyle={styles.pencil}
    >
      <Icon name={iconNames.EDIT} size={size(4)} color={colors.primaryLight} />
    </Button>
  </View>
);

const styles = StyleSheet.create({
  // Android gives no touches to what hangs out of its parent.
  room: { alignSelf: 'center', paddingHorizontal: PENCIL },
  circle: { ...circle(DIAMETER), borderWidth: 1, borderColor: colors.midTone },
  large: circle(ROOM / 1.5),
  pencilPlace: { position: 'absolute', right: PENCIL / 2, top: '66.67%' },
  pencil: { ...circle(PENCIL), backgroundColor: colors.brandRed },
});
