import { screenIds } from '@/config/screenIds';
import type { GoToPage } from './localeAndNavigation';
import { componentIdOf } from './moves';
import type { OpenableId, PassProps } from './screens';
import { pages } from './state';

export const PROFILE_RECORDING_NAME = 'User Profile Screen';
const POST_RECORDING_NAME = 'Community Post';

/**
 * A `uniqueId` with which a screen can lie on a stack once more: the id of what it shows, then a number drawn
 * from 1 to `highest`. Numbers that a shown screen bears are skipped.
 */
export const uniqueIdFor = (screenId: OpenableId, subjectId: string | number = '', highest = 90): string => {
  const inUse = new Set([...pages.values()].map(({ componentId }) => componentId));
  const isFree = (uniqueId: string) => !inUse.has(componentIdOf(screenId, uniqueId));
  const drawn = Math.floor(Math.random() * highest);
  for (let step = 0; ; step += 1) {
    // Once round from the drawn number, and only then beyond the highest.
    const uniqueId = `${subjectId}${(step < highest ? (drawn + step) % highest : step) + 1}`;
    if (isFree(uniqueId)) return uniqueId;
  }
};

export const navigateToProfileWithUniqueId = (
  goToPage: GoToPage,
  userId: string,
  extraProps?: Partial<PassProps<typeof screenIds.USER_PROFILE>>,
): void =>
  goToPage(screenIds.USER_PROFILE, {
    passProps: {
      userId,
      uniqueId: uniqueIdFor(screenIds.USER_PROFILE, userId),
      recordingScreenName: PROFILE_RECORDING_NAME,
      ...extraProps,
    },
  });

type Post = PassProps<typeof screenIds.COMMUNITY_DETAIL>['article'] & {
  id: string | number;
  title?: string | null;
};

export const navigateToPostWithUniqueId = (goToPage: GoToPage, article: Post, trending?: boolean): void =>
  goToPage(screenIds.COMMUNITY_DETAIL, {
    passProps: {
      article,
      uniqueId: uniqueIdFor(screenIds.COMMUNITY_DETAIL, article.id),
      recordingScreenName: `${POST_RECORDING_NAME} - ${article.title ?? ''}`,
      trending,
    },
  });
