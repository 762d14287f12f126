import { useLoad } from '@/ui/loading/useLoad';
import { useTimelyLoad } from '@/ui/loading/useTimelyLoad';
import { getContactReasons } from './contactActions';
import { extractValueAndTitle } from './contactReasons';

export const useGetContactReasons = (isLoggedIn: boolean) => {
  const { data, status, retry } = useTimelyLoad(
    useLoad(() => getContactReasons(isLoggedIn), [isLoggedIn], { reportAs: 'Failed to get contact reasons' }),
  );
  return {
    data: extractValueAndTitle(data),
    loading: status === 'loading',
    error: status === 'failed' || status === 'offline',
    retry,
  };
};
