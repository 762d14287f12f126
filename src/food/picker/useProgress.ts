import { useState } from 'react';

/** Which of a screen's actions is under way: it shows progress, and the others wait. */
export const useProgress = <Name extends string>() => {
  const [running, setRunning] = useState<Name>();
  const run = async (name: Name, work: () => Promise<unknown>): Promise<void> => {
    setRunning(name);
    try {
      await work();
    } finally {
      setRunning(undefined);
    }
  };
  return { running, run };
};
