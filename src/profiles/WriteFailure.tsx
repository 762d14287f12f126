import { StyleSheet } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { ErrorLine } from '@/ui/controls/ErrorLine';
import { size } from '@/ui/theme/size';

/** Stays on the screen until the member tries again. */
export const WriteFailure = ({ id = 'plannerBanner.syncFailed' }: { id?: PlainMessageKey }) => (
  <ErrorLine style={styles.line}>{getMessage(id)}</ErrorLine>
);

const styles = StyleSheet.create({ line: { margin: size(4) } });
