import { StyleSheet } from 'react-native';
import { size } from '../theme/size';

const styles = StyleSheet.create({
  left: { flex: 1, marginLeft: size(4), marginRight: size(1), marginBottom: size(2) },
  right: { flex: 1, marginLeft: size(1), marginRight: size(4), marginBottom: size(2) },
});

/** The place of a tile in a list of two columns. */
export const columnStyle = (index: number) => (index % 2 === 0 ? styles.left : styles.right);
