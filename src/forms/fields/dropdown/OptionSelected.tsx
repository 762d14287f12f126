import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { fieldBox } from '../fieldBox';

type OptionSelectedProps = {
  selectedOptionString: string;
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onIconPress: () => void;
};

/** A press anywhere on it clears the choice. */
export const OptionSelected = ({
  selectedOptionString,
  label,
  containerStyle,
  onIconPress,
}: OptionSelectedProps) => (
  <Button
    testID={testIds.CLEAR_DROPDOWN_OPTION}
    accessibilityHint={getMessage('previewInput.clearText')}
    breadcrumbMessage={label}
    onPress={onIconPress}
    style={[fieldBox.frame, containerStyle]}
    backgroundStyle={fieldBox.row}
  >
    <View style={fieldBox.texts}>
      {!!label && <Text style={fieldBox.label}>{label}</Text>}
      <Text style={fieldBox.value}>{selectedOptionString}</Text>
    </View>
    <Icon name={iconNames.CROSS} size={size(4)} color={appTheme.colors.brandRed} />
  </Button>
);
