import { StyleSheet, Text } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type PodcastFilterButtonProps = { title: string; isCategorySelected: boolean; onPress: () => void };

export const PodcastFilterButton = ({ title, isCategorySelected, onPress }: PodcastFilterButtonProps) => (
  <Button
    accessibilityRole="radio"
    accessibilityState={{ checked: isCategorySelected }}
    breadcrumbMessage={title}
    onPress={onPress}
    backgroundStyle={[styles.box, isCategorySelected && styles.selectedBox]}
  >
    <Text style={[baseStyle.primaryFootnote, isCategorySelected && styles.selectedTitle]}>{title}</Text>
  </Button>
);

const styles = StyleSheet.create({
  box: {
    minWidth: size(34),
    minHeight: size(12),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(4),
    borderWidth: 1,
    borderRadius: size(7),
    borderColor: colors.primaryDark,
    backgroundColor: colors.primaryLight,
  },
  selectedBox: { borderColor: colors.brandRed, backgroundColor: colors.brandRed },
  selectedTitle: { color: colors.primaryLight },
});
