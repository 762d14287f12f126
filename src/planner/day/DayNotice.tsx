import { StyleSheet, Text } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { LateSpinner } from '@/ui/loading/LateSpinner';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

export type DayNoticeProps = { isConnected: boolean; hasFailed: boolean; onRetry: () => void };

/** Stands in for a day that isn't loaded: on its way, out of reach, or to be tried again. */
export const DayNotice = ({ isConnected, hasFailed, onRetry }: DayNoticeProps) => {
  const { getMessage } = useLocaleAndNavigation();
  if (!isConnected) return <Text style={styles.text}>{getMessage('networkError.message')}</Text>;
  if (hasFailed) {
    return (
      <TextButton
        text={getMessage('general.forms.generalErrorMessage')}
        textStyle={[styles.text, styles.retry]}
        onPress={onRetry}
      />
    );
  }
  return <LateSpinner />;
};

const styles = StyleSheet.create({
  text: { ...baseStyle.body, textAlign: 'center', paddingHorizontal: size(6) },
  retry: { ...baseStyle.smallTitles, color: colors.brandRed, textDecorationLine: 'underline' },
});
