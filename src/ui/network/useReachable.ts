import { useEffect, useState } from 'react';
import { type Reachability, subscribeReachability } from '@/platform/connectivity';

/** True only while the internet is known to be reachable; always true for those who don't ask. */
export const useReachable = (isAsked: boolean): boolean => {
  const [reachability, setReachability] = useState<Reachability>(null);
  useEffect(() => (isAsked ? subscribeReachability(setReachability) : undefined), [isAsked]);
  return !isAsked || reachability === true;
};
