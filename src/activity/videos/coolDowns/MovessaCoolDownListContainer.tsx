import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { videoSorts } from '../movessaVideoActions';
import { useVideoList } from '../useVideoList';
import { NO_FILTERS } from '../videoFilters';
import { CoolDownType } from '../videoFlags';
import { MovessaCoolDownList } from './MovessaCoolDownList';

const coolDowns = { query: '', sort: videoSorts.OLDEST, ...NO_FILTERS, activityType: CoolDownType };

export const MovessaCoolDownListContainer = () => (
  <MovessaCoolDownList list={useVideoList(coolDowns, collectionViewIds.MOVESSA_COOLDOWNS)} />
);
