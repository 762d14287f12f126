import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '../buttons/TextButton';
import { GeneralErrorMessages } from '../controls/GeneralErrorMessages';
import { size } from '../theme/size';

/** Stands where something that was to be loaded is missing, and loads it at a second attempt. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View style={styles.block}>
      <GeneralErrorMessages errorMessage={getMessage('general.forms.generalErrorMessage')} />
      <TextButton type="secondary" text={getMessage('searchResults.tryAgain')} onPress={onRetry} />
    </View>
  );
};

const styles = StyleSheet.create({ block: { margin: size(4), gap: size(2) } });
