import { statusOf } from '@/gateway/GatewayError';
import type { EntityId } from '@/store/entities/entityActions';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { getEpisodeDetails } from '../podcastActions';
import { episodeSelector } from '../podcastSelectors';
import { Episode } from './Episode';
import { usePodcastPlayer } from './podcastPlayer';

export const EpisodeContainer = ({ episodeSlug, id }: { episodeSlug: string; id?: EntityId }) => {
  // A link's last segment may end in a query or a section.
  const slug = episodeSlug.replace(/[?#].*/, '');
  const load = useLoad(
    () => (dispatch) =>
      dispatch(getEpisodeDetails(slug)).catch((error) => {
        // Trying again wouldn't bring back an episode that is gone.
        if (statusOf(error) !== 404) throw error;
      }),
    [slug],
  );
  const episode = useAppSelector((state) => episodeSelector(state, slug, id));
  const player = usePodcastPlayer(episode);
  return <Episode episode={episode} load={load} player={player} />;
};
