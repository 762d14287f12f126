import { useEffect, useEffectEvent } from 'react';
import { Modal as BareModal, type ModalProps } from 'react-native';
import { enterPageAnew } from '../accessibility/pageFocus.web';
import { addBackStop } from '../system/backStops';
import { useCover } from './useCover';

const nameOf = (dialog: HTMLElement) =>
  dialog.querySelector('[role="heading"]')?.textContent ||
  [...dialog.querySelectorAll('[dir]')]
    .map((text) => text.textContent)
    .find((text) => /\w/.test(text ?? '')) ||
  dialog.querySelector('[aria-label]')?.ariaLabel ||
  null;

/** Later than the dialog gives the focus back, as what opened it may have gone as well. */
const resumePage = () => {
  requestAnimationFrame(() =>
    setTimeout(() => {
      if (document.activeElement === document.body) enterPageAnew();
    }),
  );
};

/** The element has its role only while it is fully open and uppermost, but claims to be modal all the time. */
const describe = (dialog: HTMLElement | null) => {
  // React Native's elements call this with nothing in the end, and no function that it would return.
  if (!dialog) return resumePage();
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
};

/** A dialog that is named by its heading, or else by its first words. The browser's back button asks it to close. */
export const Modal = (props: ModalProps) => {
  const { onRequestClose, 'aria-hidden': isLeaving } = props;
  const { isOpen, onDismiss } = useCover(props);
  const requestClose = useEffectEvent(() => (onRequestClose as (() => void) | undefined)?.());
  const takesBack = isOpen && !isLeaving;
  useEffect(() => (takesBack ? addBackStop(() => requestClose()) : undefined), [takesBack]);
  return <BareModal {...props} visible={isOpen} onDismiss={onDismiss} ref={describe as never} />;
};
