import { StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { yearOf } from './yearOf';

const { baseStyle, colors } = appTheme;

type Props = { userName?: string; createdDateUTC?: string; details?: string };

export const UserInfo = ({ userName, createdDateUTC, details }: Props) => {
  const year = yearOf(createdDateUTC);
  const secondLine = details || (year && getMessage('avatar.memberSince', { DATE: year }));
  return (
    <View style={styles.block}>
      <Text
        ref={maskSensitiveView}
        accessibilityRole="header"
        testID={testIds.PROFILE_USERNAME}
        style={baseStyle.strong}
      >
        {userName}
      </Text>
      {!!secondLine && <Text style={styles.details}>{secondLine}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { padding: size(4) },
  details: { ...baseStyle.primaryFootnoteLight, color: colors.darkTone56 },
});
