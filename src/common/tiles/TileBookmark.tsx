import { BookmarkInteraction } from '@/common/interactions/BookmarkInteraction';
import { ConnectedInteractionToggle } from '@/common/interactions/ConnectedInteractionToggle';
import { InteractionType, type RelatedEntityKind } from '@/common/interactions/interactionKinds';

type TileBookmarkProps = {
  id: string | number;
  kind: RelatedEntityKind;
  title?: string;
  /** Names the subject to the screen reader. */
  spokenTitle?: string;
  customToggleActive?: () => void;
};

export const TileBookmark = ({ id, kind, title, spokenTitle, customToggleActive }: TileBookmarkProps) => (
  <ConnectedInteractionToggle
    interactionType={InteractionType.BOOKMARK}
    targetId={String(id)}
    targetType={kind}
    targetTitle={title}
    component={BookmarkInteraction}
    accessibilityTitle={spokenTitle}
    useAccessibilityTitle={spokenTitle !== undefined}
    customToggleActive={customToggleActive}
    useReachable
  />
);
