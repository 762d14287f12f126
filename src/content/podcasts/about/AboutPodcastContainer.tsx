import { pageSelector } from '@/common/search/staticContentActions';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { ABOUT_PAGE_ID, getAboutPodcasts } from '../podcastActions';
import { About } from './About';

export const AboutPodcastContainer = () => {
  const { goToPage } = useLocaleAndNavigation();
  const load = useLoad(() => getAboutPodcasts(), []);
  const about = useAppSelector((state) => pageSelector(state, ABOUT_PAGE_ID));
  return (
    <About
      about={about}
      load={load}
      onOpenPresenter={({ presenterSlug }) =>
        goToPage(screenIds.EPISODE, { passProps: { episodeSlug: presenterSlug } })
      }
    />
  );
};
