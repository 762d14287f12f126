import { StyleSheet } from 'react-native';
import { size } from '../theme/size';
import { ErrorLine } from './ErrorLine';

type GeneralErrorMessagesProps = { errorMessage?: string | null; testID?: string };

/** What is wrong with a whole form; takes no room while nothing is. */
export const GeneralErrorMessages = ({ errorMessage, testID }: GeneralErrorMessagesProps) =>
  errorMessage ? (
    <ErrorLine testID={testID} style={styles.line}>
      {errorMessage}
    </ErrorLine>
  ) : null;

const styles = StyleSheet.create({
  line: { marginVertical: size(2), alignSelf: 'stretch' },
});
