import { StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';
import { useIsOverdue } from './useIsOverdue';

/**
 * Dims its parent, as a rule the screen, and keeps fingers and the screen reader off it. An overdue wait only
 * dims: the header's way out lies under it.
 */
export const LoadingOverlay = ({ visible = false }: { visible: boolean | undefined }) => {
  const isOverdue = useIsOverdue(visible);
  return visible ? (
    <View accessibilityViewIsModal={!isOverdue} aria-busy style={[styles.cover, isOverdue && styles.open]}>
      <Spinner />
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 10 },
  open: { pointerEvents: 'none' },
});
