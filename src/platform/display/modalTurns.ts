import { createContext, type RefObject, useContext, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

type Layer = {
  /** The modal that it stands in. */
  around: Layer | undefined;
  setOpen: (isOpen: boolean) => void;
  onGone: RefObject<(() => void) | undefined>;
};

export const ModalLayer = createContext<Layer | undefined>(undefined);

/**
 * Far longer than iOS takes to close one, as it refuses what comes too early. Of those that were unmounted it
 * doesn't tell when they have gone.
 */
const CLOSING_LIMIT = 1000;

/** Android's modals stand in windows of their own, in any order. */
const takesTurns = Platform.OS === 'ios';

/** In the order of asking. */
const wanted = new Set<Layer>();
/** Each stands in the one before. */
const open: Layer[] = [];
let closing: ReturnType<typeof setTimeout> | undefined;

const isWanted = (layer: Layer): boolean =>
  wanted.has(layer) && (layer.around === undefined || isWanted(layer.around));

/** Closes the uppermost one if it isn't wanted any more, or else opens the next over it. */
function takeTurns() {
  if (closing !== undefined) return;
  const top = open.at(-1);
  if (top && !isWanted(top)) {
    closing = setTimeout(finishClosing, CLOSING_LIMIT, top);
    top.setOpen(false);
    return;
  }
  const next = [...wanted].find((layer) => layer.around === top);
  if (!next) return;
  open.push(next);
  next.setOpen(true);
}

function finishClosing(layer: Layer) {
  if (closing === undefined || open.at(-1) !== layer) return;
  clearTimeout(closing);
  closing = undefined;
  open.pop();
  layer.onGone.current?.();
  takeTurns();
}

/**
 * iOS opens a modal only from the uppermost one, and none while another is closing. What it refuses stays unseen
 * and takes every touch; so does a modal that was to close before the one that stands in it.
 */
export function useModalTurn(isVisible: boolean, onDismiss: (() => void) | undefined) {
  const around = useContext(ModalLayer);
  const [isOpen, setOpen] = useState(false);
  const onGone = useRef<() => void>(undefined);
  const [layer] = useState<Layer>(() => ({ around, setOpen, onGone }));

  useLayoutEffect(() => {
    onGone.current = onDismiss;
    return () => {
      onGone.current = undefined;
    };
  }, [onDismiss]);
  useLayoutEffect(() => {
    if (!isVisible || !takesTurns) return;
    wanted.add(layer);
    takeTurns();
    return () => {
      wanted.delete(layer);
      takeTurns();
    };
  }, [isVisible, layer]);

  return { isOpen: takesTurns ? isOpen : isVisible, layer, onDismiss: () => finishClosing(layer) };
}
