import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { useFigureRoom } from './figureStyles';

const { colors } = appTheme;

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
export const ValueCircle = ({ children, editLabel, onEdit, isLarge, style, testID }: ValueCircleProps) => {
  const room = useFigureRoom();
  const diameter = room / 2.5;
  const pencil = diameter / 4;
  return (
    // Android gives no touches to what hangs out of its parent.
    <View style={[styles.room, { paddingHorizontal: pencil }, style]}>
      <View
        ref={maskSensitiveView}
        collapsable={false}
        style={[circle(isLarge ? room / 1.5 : diameter), styles.circle]}
      >
        {children}
      </View>
      <Button
        onPress={onEdit}
        accessibilityLabel={editLabel}
        breadcrumbMessage={iconNames.EDIT}
        testID={testID}
        hitSlop={Math.max(0, (size(11) - pencil) / 2)}
        style={[styles.pencilPlace, { right: pencil / 2 }]}
        backgroundStyle={[circle(pencil), styles.pencil]}
      >
        <Icon name={iconNames.EDIT} size={size(4)} color={colors.primaryLight} />
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  room: { alignSelf: 'center' },
  circle: { borderWidth: 1, borderColor: colors.midTone },
  pencilPlace: { position: 'absolute', top: '66.67%' },
  pencil: { backgroundColor: colors.brandRed },
});
