import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';
import { GeneralErrorMessages } from '../../ui/controls/GeneralErrorMessages';
import { TextButton } from '../../ui/controls/TextButton';
import { size } from '../../ui/theme/size';

/** Stands where an answer of the service is missing. */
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
