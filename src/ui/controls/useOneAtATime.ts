import { useRef } from 'react';

/** A second press does nothing while the first is still being worked on. */
export const useOneAtATime = (work: () => Promise<unknown>): (() => void) => {
  const isWorking = useRef(false);
  return () => {
    if (isWorking.current) return;
    isWorking.current = true;
    void work().finally(() => {
      isWorking.current = false;
    });
  };
};
