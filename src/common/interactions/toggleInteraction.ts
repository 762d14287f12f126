import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { createAction } from '@/store/actions';
import type { AppThunk } from '@/store/types';
import { tellFailure } from '@/ui/banner/bannerActions';
import {
  bookmark,
  favourite,
  like,
  pin,
  pinToGroup,
  unbookmark,
  unfavourite,
  unlike,
  unpin,
  unpinFromGroup,
} from './interactionActions';
import { InteractionType, type RelatedEntityKind } from './interactionKinds';
import { makeInteractionTargetStateSelector, WISH_INTERACTION } from './interactions';

const operations = {
  [InteractionType.BOOKMARK]: { send: bookmark, undo: unbookmark },
  [InteractionType.LIKE]: { send: like, undo: unlike },
  [InteractionType.PIN]: { send: pin, undo: unpin },
  [InteractionType.FAVOURITE]: { send: favourite, undo: unfavourite },
  [InteractionType.PIN_TO_GROUP]: { send: pinToGroup, undo: unpinFromGroup },
};

export type ToggleTarget = {
  interactionType: keyof typeof operations;
  targetId: string;
  targetType: RelatedEntityKind;
  /** For analytics. */
  targetTitle?: string;
};

const selectTarget = makeInteractionTargetStateSelector();

/**
 * One request at a time, so that none overtakes another: taps meanwhile only change the wish, and the last one
 * is sent next if it differs. Never rejects: what is refused is taken back and told.
 */
export const toggleInteraction =
  (target: ToggleTarget, isWanted: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { interactionType, targetId, targetType, targetTitle } = target;
    const state = () => selectTarget(getState().interactions, { interactionType, targetId });
    const wishFor = (wish: boolean | undefined) =>
      void dispatch(createAction(WISH_INTERACTION, { id: targetId, wish }, { interactionType }));

    const isTaken = async (isActive: boolean) => {
      try {
        await dispatch(
          operations[interactionType][isActive ? 'send' : 'undo'](targetId, targetType, targetTitle),
        );
        return state().isDone === isActive;
      } catch (errorObject) {
        captureErrorReport({ errorMessage: `Error changing ${interactionType}`, errorObject });
        return false;
      }
    };

    const fulfil = async (sent: boolean): Promise<void> => {
      const wasTaken = await isTaken(sent);
      const { wish } = state();
      // The member has signed out.
      if (wish === undefined) return;
      if (wasTaken && wish !== sent) return fulfil(wish);
      wishFor(undefined);
      if (!wasTaken && wish === sent) dispatch(tellFailure());
    };

    if (state().wish !== undefined) return wishFor(isWanted);
    // Something other than a toggle is at it.
    if (state().pendingAction) return;
    wishFor(isWanted);
    await fulfil(isWanted);
  };
