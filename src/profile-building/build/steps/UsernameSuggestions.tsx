import { StyleSheet, View } from 'react-native';
import { fieldFocusProps } from '@/platform/controls/fieldFocus';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { ChoiceButtonRow } from '@/ui/buttons/ChoiceButtonRow';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { size } from '@/ui/theme/size';
import { stepStyles } from './Question';

type Props = { suggestedUsernames: readonly string[]; selectUsername: (name: string) => void };

export const UsernameSuggestions = ({ suggestedUsernames, selectUsername }: Props) => (
  <View ref={maskSensitiveView} {...fieldFocusProps} collapsable={false} style={styles.block}>
    <LocaleText id="buildProfile.username.suggestions" style={stepStyles.prompt} />
    <ChoiceButtonRow
      maskInfo
      labels={suggestedUsernames}
      onChildSelected={(position) => selectUsername(suggestedUsernames[position] ?? '')}
      testTag={testIds.SUGGESTED_USERNAME_OPTIONS}
      style={stepStyles.cloud}
    />
  </View>
);

const styles = StyleSheet.create({ block: { gap: size(2) } });
