import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';

declare module '@/navigation/screens' {
  interface Screens {
    COMMUNITY: UnsettledProps;
    COMMUNITY_DETAIL: UnsettledProps;
    COMMUNITY_DETAIL_FROM_GROUP: UnsettledProps;
    COMMUNITY_INTERACTION: UnsettledProps;
    CREATE_POST: UnsettledProps;
    CREATE_COMMENT: UnsettledProps;
    TAG_SELECTOR: UnsettledProps;
    ADD_PHOTO: UnsettledProps;
  }
}

export const screens: FeatureScreens<'community'> = {
  COMMUNITY: NotHereYet,
  COMMUNITY_DETAIL: NotHereYet,
  COMMUNITY_DETAIL_FROM_GROUP: NotHereYet,
  COMMUNITY_INTERACTION: NotHereYet,
  CREATE_POST: NotHereYet,
  CREATE_COMMENT: NotHereYet,
  TAG_SELECTOR: NotHereYet,
  ADD_PHOTO: NotHereYet,
};
