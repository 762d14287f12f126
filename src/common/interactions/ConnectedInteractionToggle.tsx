import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type InteractionToggleProps, InteractionToggleWrapper } from './InteractionToggleWrapper';
import { getUserInteractions } from './interactionActions';
import { makeInteractionStateSelector } from './interactions';
import { type ToggleTarget, toggleInteraction } from './toggleInteraction';

/** Ties a button to one interaction of the member with one subject. */
export const ConnectedInteractionToggle = <Own extends object>({
  interactionType,
  targetId,
  targetType,
  targetTitle,
  ...toggle
}: ToggleTarget & InteractionToggleProps<Own>) => {
  const dispatch = useAppDispatch();
  const [selectState] = useState(makeInteractionStateSelector);
  const state = useAppSelector(({ interactions }) =>
    selectState(interactions, { interactionType, targetId }),
  );

  useEffect(() => {
    void dispatch(getUserInteractions());
  }, [dispatch]);

  const change = (isWanted: boolean) =>
    void dispatch(toggleInteraction({ interactionType, targetId, targetType, targetTitle }, isWanted));
  return (
    <InteractionToggleWrapper {...(toggle as InteractionToggleProps<object>)} {...state} onChange={change} />
  );
};
