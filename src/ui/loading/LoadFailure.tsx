import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '../buttons/TextButton';
import { LocaleText } from '../controls/LocaleText';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

/** Offline it offers no retry: the load goes on by itself once the connection is back. */
type LoadFailureProps = { onRetry: () => void; isOffline?: boolean } | { onRetry?: never; isOffline: true };

/** Stands where something that was to be loaded is missing. Screens get it through `Loaded`. */
export const LoadFailure = ({ onRetry, isOffline }: LoadFailureProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View style={styles.block}>
      <LocaleText
        id={isOffline ? 'networkError.message' : 'general.forms.generalErrorMessage'}
        accessibilityRole="alert"
        style={styles.text}
      />
      {!isOffline && onRetry && (
        <TextButton type="secondary" text={getMessage('searchResults.tryAgain')} onPress={onRetry} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { alignItems: 'center', padding: size(4), gap: size(3) },
  text: { ...appTheme.baseStyle.body, textAlign: 'center' },
});
