import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import type { ArticleScreenProps } from './articles/useArticle';
import { FullScreenVideo } from './FullScreenVideo';
import { FeaturesDetailContainer } from './features/FeaturesDetailContainer';
import { FeaturesOverviewContainer } from './features/FeaturesOverview';
import { AboutPodcastContainer } from './podcasts/about/AboutPodcastContainer';
import { EpisodeContainer } from './podcasts/episode/EpisodeContainer';
import { PodcastsContainer } from './podcasts/list/PodcastsContainer';
import { Quiz } from './Quiz';
import {
  CommunityGuidelinesContainer,
  PrivacyPolicyContainer,
  type StaticPageProps,
  TermsOfUseContainer,
} from './staticPages/StaticContentContainer';
import { SuccessStoriesDetailContainer } from './stories/SuccessStoriesDetailContainer';
import { SuccessStoriesContainer } from './stories/SuccessStoriesOverview';
import { VirtualConsultant } from './virtualConsultant/VirtualConsultant';

declare module '@/navigation/screens' {
  interface Screens {
    SUCCESS_STORIES: PropsOf<typeof SuccessStoriesContainer>;
    SUCCESS_STORY_DETAIL: ArticleScreenProps;
    FEATURES: PropsOf<typeof FeaturesOverviewContainer>;
    FEATURES_DETAIL: ArticleScreenProps;
    FULL_SCREEN_VIDEO: PropsOf<typeof FullScreenVideo>;
    VIRTUAL_CONSULTANT: PropsOf<typeof VirtualConsultant>;
    QUIZ_BLOCK: PropsOf<typeof Quiz>;
    PODCAST: PropsOf<typeof PodcastsContainer>;
    ABOUT_PODCAST: PropsOf<typeof AboutPodcastContainer>;
    EPISODE: PropsOf<typeof EpisodeContainer>;
    COMMUNITY_GUIDELINES: StaticPageProps;
    PRIVACY_POLICY: StaticPageProps;
    TERMS_OF_USE: StaticPageProps;
  }
}

export const screens: FeatureScreens<'content'> = {
  SUCCESS_STORIES: SuccessStoriesContainer,
  SUCCESS_STORY_DETAIL: SuccessStoriesDetailContainer,
  FEATURES: FeaturesOverviewContainer,
  FEATURES_DETAIL: FeaturesDetailContainer,
  FULL_SCREEN_VIDEO: FullScreenVideo,
  VIRTUAL_CONSULTANT: VirtualConsultant,
  QUIZ_BLOCK: Quiz,
  PODCAST: PodcastsContainer,
  ABOUT_PODCAST: AboutPodcastContainer,
  EPISODE: EpisodeContainer,
  COMMUNITY_GUIDELINES: CommunityGuidelinesContainer,
  PRIVACY_POLICY: PrivacyPolicyContainer,
  TERMS_OF_USE: TermsOfUseContainer,
};
