/*
 * Reads the hub page from the store under its slug and sets up the load that fetches it, then
 * hands both to MovessaHub.
 */
import { pageSelector } from '@/common/search/staticContentActions';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { getMovessaHub, HUB_SLUG } from '../movessaVideoActions';
import { MovessaHub } from './MovessaHub';

export const MovessaHubContainer = () => {
  const page = useAppSelector((state) => pageSelector(state, HUB_SLUG));
  const load = useLoad(() => getMovessaHub(), []);
  return <MovessaHub page={page} load={load} />;
};
