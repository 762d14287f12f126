import { screenIds } from '@/config/screenIds';

const { PLANNER, ACTIVITY_SEARCH } = screenIds;

type Added = { hasEarnedAward: boolean; navigateBack?: boolean; pageToPopTo?: string };

const wishesOf = ({ hasEarnedAward, navigateBack, pageToPopTo }: Added) => {
  // The day screen celebrates.
  if (hasEarnedAward) return [pageToPopTo, PLANNER];
  if (navigateBack) return [];
  return [pageToPopTo === PLANNER ? ACTIVITY_SEARCH : pageToPopTo];
};

/** Which of the screens `below` to return to once a video is added; none means one step back. */
export const wayBack = (added: Added, below: readonly string[]): string | undefined =>
  wishesOf(added).find((id) => id !== undefined && below.includes(id));
