import { StyleSheet, Text, View } from 'react-native';
import PhewScript from '@/illustrations/learning-tour-video/PhewScript';
import { getMessage } from '@/messages/catalogue';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle } = appTheme;

export const CoolDownPrompt = ({ onPress }: { onPress?: () => void }) => {
  const title = getMessage('movessaVideoDetail.coolDownTitle');
  return (
    <View style={styles.block}>
      <View accessible accessibilityRole="header" accessibilityLabel={title} style={styles.heading}>
        <PhewScript />
        <Text style={baseStyle.formalMedium}>{title}</Text>
      </View>
      <LocaleText id="movessaVideoDetail.coolDownDescription" style={baseStyle.body} />
      {onPress && (
        <TextButton
          type="primary"
          text={getMessage('movessaVideoDetail.coolDownButton')}
          testID={testIds.COOL_DOWN_BUTTON}
          onPress={onPress}
          style={styles.button}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: size(2), paddingHorizontal: size(6), paddingTop: size(4) },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  button: { marginTop: size(2) },
});
