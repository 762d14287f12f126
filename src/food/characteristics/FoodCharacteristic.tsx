import { isValidElement, type ReactNode } from 'react';
import { type LayoutChangeEvent, Pressable, StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Icon, type IconProps } from '@/ui/icons/Icon';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

type FoodCharacteristicProps = {
  id: number;
  isSelected: boolean;
  onPress: (id: number) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
  color: string;
};

/** Texts and Bonavit circles speak for themselves; an icon goes by its name. */
const iconNameOf = (content: ReactNode) =>
  isValidElement<IconProps>(content) && content.type === Icon ? content.props.name : undefined;

export const FoodCharacteristic = ({
  id,
  isSelected,
  onPress,
  onLayout,
  children,
  color,
}: FoodCharacteristicProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const FOOD = iconNameOf(children);
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isSelected}
      aria-label={FOOD && getMessage('itemDetail.foodCharacteristic', { FOOD })}
      onPress={() => onPress(id)}
      onLayout={onLayout}
      style={styles.touchArea}
    >
      <View style={[styles.tab, isSelected && { borderBottomColor: color }]}>{children}</View>
      {isSelected && <View style={[styles.pointer, { borderTopColor: color }]} />}
    </Pressable>
  );
};

const POINTER_HEIGHT = 6;

const styles = StyleSheet.create({
  touchArea: { paddingTop: size(6), paddingBottom: size(2) },
  tab: {
    flexGrow: 1,
    minWidth: size(20),
    minHeight: size(8),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(2),
    borderBottomWidth: 2,
    borderBottomColor: appTheme.colors.transparent,
  },
  pointer: {
    position: 'absolute',
    bottom: size(2) - POINTER_HEIGHT,
    alignSelf: 'center',
    borderTopWidth: POINTER_HEIGHT,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderLeftColor: appTheme.colors.transparent,
    borderRightColor: appTheme.colors.transparent,
  },
});
