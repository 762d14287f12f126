import { StyleSheet } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

export const RevealButton = ({ isHidden, onPress }: { isHidden: boolean; onPress: () => void }) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <IconButton
      icon={isHidden ? iconNames.EYE_HIDE : iconNames.EYE_OPEN}
      iconSize={24}
      iconColor={appTheme.colors.darkTone}
      isRepeatable
      onPress={onPress}
      accessibilityLabel={getMessage('enterCredentials.accessibility.revealPwLabel')}
      accessibilityHint={getMessage('enterCredentials.accessibility.revealPwHint')}
      accessibilityState={{ checked: !isHidden }}
      containerStyle={styles.touchArea}
    />
  );
};

const styles = StyleSheet.create({ touchArea: { padding: size(3), marginRight: size(1) } });
