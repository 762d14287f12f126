import { Text } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { testIds } from '@/ui/testIds';
import { mainButtonStyles as styles } from './InteractionBar';

type Props = { onPress: () => void; disableButton?: boolean; flexGrow?: boolean };

export const AddToPlannerButton = ({ onPress, disableButton = false, flexGrow }: Props) => (
  <Button
    testID={testIds.ADD_TO_PLANNER_INTERACTION}
    accessibilityLabel={getMessage('interactionBarCustom.accessibility.plannerButtonLabel')}
    disabled={disableButton}
    onPress={onPress}
    style={[styles.block, flexGrow && styles.wide, disableButton && styles.disabled]}
    backgroundStyle={styles.content}
  >
    <Text style={styles.label}>{getMessage('interactionBarCustom.plannerButton')}</Text>
  </Button>
);
