import { useEffect, useState } from 'react';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { colors } from '../theme/colors';

const SPINNER_WAIT = 300;

/** For what is mostly there at once: shows only when it takes longer, as a flicker would tell nobody anything. */
export const LateSpinner = () => {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), SPINNER_WAIT);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <ActivityIndicator color={colors.darkTone} />;
};
