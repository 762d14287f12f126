import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { CommunityInteractionContainer, type OptionsProps } from './CommunityInteractionContainer';

export const OptionsSheet = ({ isVisible = true, ...options }: OptionsProps & { isVisible?: boolean }) => (
  <BottomSheet isVisible={isVisible} onDismiss={options.navigationFuncs.dismissView} backdropOpacity={0}>
    <CommunityInteractionContainer {...options} />
  </BottomSheet>
);
