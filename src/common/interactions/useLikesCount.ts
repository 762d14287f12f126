import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { InteractionType } from './interactionKinds';
import { makeInteractionStateSelector, makeInteractionTargetStateSelector } from './interactions';

/** A subject's stored count moves with the service's answer; this one counts the member's tap at once. */
export const useLikesCount = (subjectId: string | number, stored: number | undefined) => {
  const [selectState] = useState(makeInteractionStateSelector);
  const [selectTarget] = useState(makeInteractionTargetStateSelector);
  const target = { interactionType: InteractionType.LIKE, targetId: String(subjectId) };
  const awaited = useAppSelector(
    ({ interactions }) =>
      Number(selectState(interactions, target).isActive) - Number(selectTarget(interactions, target).isDone),
  );
  return awaited === 0 ? stored : Math.max(0, (stored ?? 0) + awaited);
};
