import { Modal as BareModal, type ModalProps } from 'react-native';

const nameOf = (dialog: HTMLElement) =>
  dialog.querySelector('[role="heading"]')?.textContent ||
  [...dialog.querySelectorAll('[dir]')]
    .map((text) => text.textContent)
    .find((text) => /\w/.test(text ?? '')) ||
  dialog.querySelector('[aria-label]')?.ariaLabel ||
  null;

/** The element has its role only while it is fully open and uppermost, but claims to be modal all the time. */
const describe = (dialog: HTMLElement | null) => {
  if (!dialog) return;
  let name: string | null = null;
  const update = () => {
    // One that is fading out may be empty already.
    name = nameOf(dialog) ?? name;
    const isDialog = dialog.hasAttribute('role');
    dialog.ariaModal = isDialog ? 'true' : null;
    dialog.ariaLabel = isDialog ? name : null;
  };
  const observer = new MutationObserver(update);
  observer.observe(dialog, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: ['role'],
  });
  update();
  return () => observer.disconnect();
};

/** A dialog that is named by its heading, or else by its first words. */
export const Modal = (props: ModalProps) => <BareModal {...props} ref={describe as never} />;
