import { useEffect, useState } from 'react';
import { screenReaderStatus } from './screenReaderStatus';

export const useScreenReaderEnabled = (): boolean => {
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => screenReaderStatus(setIsEnabled), []);
  return isEnabled;
};
