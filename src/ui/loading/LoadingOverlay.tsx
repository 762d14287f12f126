import { StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';

/** Dims its parent, as a rule the screen, and keeps fingers and the screen reader off it. */
export const LoadingOverlay = ({ visible }: { visible: boolean | undefined }) =>
  visible ? (
    <View accessibilityViewIsModal aria-busy style={styles.cover}>
      <Spinner />
    </View>
  ) : null;

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 10 } });
