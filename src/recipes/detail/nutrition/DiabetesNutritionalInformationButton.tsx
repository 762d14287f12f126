import { StyleSheet, Text } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

type Props = { isGlycaraRecipe: boolean; onPress: () => void };

export const DiabetesNutritionalInformationButton = ({ isGlycaraRecipe, onPress }: Props) =>
  isGlycaraRecipe && (
    <IconButton
      icon={iconNames.INFORMATION}
      iconSize={metrics.iconSize}
      iconColor={colors.primaryDark}
      accessibilityLabel="Open nutrition information modal"
      onPress={onPress}
      containerStyle={styles.row}
    >
      <Text style={styles.text}>{getMessage('diabetesNutritionalInformationButton.text')}</Text>
    </IconButton>
  );

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-start', marginHorizontal: size(4), marginTop: size(4) },
  text: { ...baseStyle.formal, marginLeft: size(3), color: colors.brandRed },
});
