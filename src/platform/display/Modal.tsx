import { Modal as BareModal, type ModalProps } from 'react-native';
import { ModalLayer, useModalTurn } from './modalTurns';
import { useCover } from './useCover';

/** It turns with the app: iOS would end one that holds a modal upright while the screen lies on its side. */
export const Modal = ({ children, ...props }: ModalProps) => {
  const { isOpen, onDismiss } = useCover(props);
  const turn = useModalTurn(isOpen, onDismiss);
  return (
    <BareModal
      supportedOrientations={['portrait', 'landscape']}
      {...props}
      visible={turn.isOpen}
      onDismiss={turn.onDismiss}
    >
      <ModalLayer value={turn.layer}>{children}</ModalLayer>
    </BareModal>
  );
};
