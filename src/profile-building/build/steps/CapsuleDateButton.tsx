import { StyleSheet } from 'react-native';
import { CapsuleButton } from '@/ui/buttons/CapsuleButton';

type Props = { label: string; onPress: () => void; isOpen?: boolean; testID: string };

export const CapsuleDateButton = ({ isOpen = false, ...capsule }: Props) => (
  <CapsuleButton {...capsule} isSelected={isOpen} style={styles.capsule} />
);

const styles = StyleSheet.create({ capsule: { flexGrow: 1, flexBasis: '50%' } });
