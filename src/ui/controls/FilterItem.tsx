import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../buttons/Button';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { triangle } from '../theme/triangle';

const { baseStyle, colors } = appTheme;

type FilterItemProps = {
  id: number;
  title: string;
  isSelected: boolean;
  onPress: (id: number) => void;
  testID?: string;
};

export const FilterItem = ({ id, title, isSelected, onPress, testID }: FilterItemProps) => (
  <Button
    accessibilityRole="tab"
    accessibilityState={{ selected: isSelected }}
    testID={testID}
    onPress={() => onPress(id)}
    breadcrumbMessage={title}
  >
    <View style={[styles.tab, isSelected && styles.selectedTab]}>
      <Text style={[baseStyle.formal, isSelected && styles.selectedTitle]}>{title}</Text>
    </View>
    <View style={styles.foot}>{isSelected && <View style={styles.pointer} />}</View>
  </Button>
);

const styles = StyleSheet.create({
  tab: {
    minHeight: size(12),
    justifyContent: 'center',
    paddingHorizontal: size(3),
    borderBottomWidth: 2,
    borderBottomColor: colors.transparent,
  },
  selectedTab: { borderBottomColor: colors.brandRed },
  selectedTitle: { color: colors.brandRed },
  foot: { height: size(2), alignItems: 'center' },
  pointer: triangle('down', 10, 6, colors.brandRed),
});
