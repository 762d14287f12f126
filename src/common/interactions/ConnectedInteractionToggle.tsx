import { type ComponentType, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { InteractionButtonProps } from './BookmarkInteraction';
import { bookmark, getUserInteractions, unbookmark } from './interactionActions';
import type { RelatedEntityKind } from './interactionKinds';
import { ADD_INTERACTION } from './interactions';

const operations = { bookmarks: { send: bookmark, undo: unbookmark } };

export type ConnectedInteractionToggleProps = Omit<InteractionButtonProps, 'isActive' | 'toggleActive'> & {
  interactionType: keyof typeof operations;
  targetId: string;
  targetType: RelatedEntityKind;
  targetTitle?: string;
  /** The button to draw. */
  component: ComponentType<InteractionButtonProps>;
};

/** Ties a button to one interaction of the member with one subject. */
export const ConnectedInteractionToggle = ({
  interactionType,
  targetId,
  targetType,
  targetTitle,
  component: InteractionButton,
  ...button
}: ConnectedInteractionToggleProps) => {
  const dispatch = useAppDispatch();
  const entry = useAppSelector(({ interactions }) => interactions.interactions[interactionType]);
  const pending = entry?.pending.find(({ id }) => id === targetId);
  const isDone = entry?.done.includes(targetId) ?? false;
  // It looks as it will once the service has answered.
  const isActive = pending ? pending.action === ADD_INTERACTION : isDone;

  useEffect(() => {
    void dispatch(getUserInteractions());
  }, [dispatch]);

  const toggle = () => {
    if (pending) return;
    const { send, undo } = operations[interactionType];
    const subject = { id: targetId, kind: targetType, title: targetTitle };
    void dispatch(isActive ? undo(subject) : send(subject));
  };
  return <InteractionButton {...button} isActive={isActive} toggleActive={toggle} />;
};
