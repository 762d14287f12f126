import type { ComponentType } from 'react';

/** What a toggle hands to the button it draws. */
export type ToggledProps = { isActive: boolean; toggleActive: () => void };

/** Whatever else the button takes is handed on. */
export type InteractionToggleProps<Own> = NoInfer<Omit<Own, keyof ToggledProps>> & {
  component: ComponentType<Own & ToggledProps>;
  /** The subject's own word that it is active, such as a post's pin flag. */
  customIsActive?: boolean;
  /** Runs instead of sending anything. */
  customToggleActive?: () => void;
};

type Props = InteractionToggleProps<object> & {
  isActive: boolean;
  actionIsPending: boolean;
  onChange: (isWanted: boolean) => void;
};

export const InteractionToggleWrapper = ({
  component: InteractionButton,
  customIsActive = false,
  customToggleActive,
  isActive,
  actionIsPending,
  onChange,
  ...button
}: Props) => {
  // The subject's flag changes only with the answer, and mustn't hold the tap back till then.
  const isShownActive = isActive || (customIsActive && !actionIsPending);
  const toggleActive = customToggleActive ?? (() => onChange(!isShownActive));
  return <InteractionButton {...button} isActive={isShownActive} toggleActive={toggleActive} />;
};
