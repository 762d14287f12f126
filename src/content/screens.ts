import type { FeatureScreens, PropsOf, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';
import { FullScreenVideo } from './FullScreenVideo';
import { VirtualConsultant } from './virtualConsultant/VirtualConsultant';

declare module '@/navigation/screens' {
  interface Screens {
    SUCCESS_STORIES: UnsettledProps;
    SUCCESS_STORY_DETAIL: UnsettledProps;
    FEATURES: UnsettledProps;
    FEATURES_DETAIL: UnsettledProps;
    FULL_SCREEN_VIDEO: PropsOf<typeof FullScreenVideo>;
    VIRTUAL_CONSULTANT: PropsOf<typeof VirtualConsultant>;
    QUIZ_BLOCK: UnsettledProps;
    PODCAST: UnsettledProps;
    ABOUT_PODCAST: UnsettledProps;
    EPISODE: UnsettledProps;
    COMMUNITY_GUIDELINES: UnsettledProps;
    PRIVACY_POLICY: UnsettledProps;
    TERMS_OF_USE: UnsettledProps;
  }
}

export const screens: FeatureScreens<'content'> = {
  SUCCESS_STORIES: NotHereYet,
  SUCCESS_STORY_DETAIL: NotHereYet,
  FEATURES: NotHereYet,
  FEATURES_DETAIL: NotHereYet,
  FULL_SCREEN_VIDEO: FullScreenVideo,
  VIRTUAL_CONSULTANT: VirtualConsultant,
  QUIZ_BLOCK: NotHereYet,
  PODCAST: NotHereYet,
  ABOUT_PODCAST: NotHereYet,
  EPISODE: NotHereYet,
  COMMUNITY_GUIDELINES: NotHereYet,
  PRIVACY_POLICY: NotHereYet,
  TERMS_OF_USE: NotHereYet,
};
