import type { FeatureScreens, PropsOf, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';
import { CommunityDetailContainer, type PostScreenProps } from './detail/CommunityDetailContainer';
import { CommunityOverviewContainer } from './feed/CommunityOverviewContainer';
import { CommunityInteractionContainer, type OptionsProps } from './options/CommunityInteractionContainer';

declare module '@/navigation/screens' {
  interface Screens {
    COMMUNITY: PropsOf<typeof CommunityOverviewContainer>;
    COMMUNITY_DETAIL: PostScreenProps;
    COMMUNITY_DETAIL_FROM_GROUP: PostScreenProps;
    COMMUNITY_INTERACTION: OptionsProps;
    CREATE_POST: UnsettledProps;
    CREATE_COMMENT: UnsettledProps;
    TAG_SELECTOR: UnsettledProps;
    ADD_PHOTO: UnsettledProps;
  }
}

export const screens: FeatureScreens<'community'> = {
  COMMUNITY: CommunityOverviewContainer,
  COMMUNITY_DETAIL: CommunityDetailContainer,
  COMMUNITY_DETAIL_FROM_GROUP: CommunityDetailContainer,
  COMMUNITY_INTERACTION: CommunityInteractionContainer,
  CREATE_POST: NotHereYet,
  CREATE_COMMENT: NotHereYet,
  TAG_SELECTOR: NotHereYet,
  ADD_PHOTO: NotHereYet,
};
