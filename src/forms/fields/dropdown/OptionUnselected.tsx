import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { fieldBox } from '../fieldBox';

type OptionUnselectedProps = {
  selectedOptionString: string;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  onIconPress: () => void;
};

export const OptionUnselected = ({
  selectedOptionString,
  containerStyle,
  accessibilityLabel = getMessage('contactUsForm.picker.title'),
  onIconPress,
}: OptionUnselectedProps) => (
  <Button
    testID={testIds.CHOOSE_DROPDOWN_OPTION}
    accessibilityRole="spinbutton"
    accessibilityLabel={accessibilityLabel}
    breadcrumbMessage={selectedOptionString}
    isRepeatable
    onPress={onIconPress}
    style={[fieldBox.frame, containerStyle]}
    backgroundStyle={fieldBox.row}
  >
    <Text style={[fieldBox.value, fieldBox.texts]}>{selectedOptionString}</Text>
    <Icon name={iconNames.BLOCK_ARROW} size={size(3)} color={appTheme.colors.brandRed} />
  </Button>
);
