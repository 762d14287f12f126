import { BookmarkInteraction } from '@/common/interactions/BookmarkInteraction';
import { ConnectedInteractionToggle } from '@/common/interactions/ConnectedInteractionToggle';
import { InteractionType, RelatedEntityKind } from '@/common/interactions/interactionKinds';

/** Bookmarks a recipe's page, which has an id of its own. */
export const RecipeBookmark = ({ contentId, title }: { contentId: string; title: string }) => (
  <ConnectedInteractionToggle
    interactionType={InteractionType.BOOKMARK}
    targetId={contentId}
    targetType={RelatedEntityKind.RECIPE}
    targetTitle={title}
    accessibilityTitle={title}
    useAccessibilityTitle
    component={BookmarkInteraction}
    useReachable
  />
);
