/*
 * Joins the smart prompt to the store: the member's first name goes in, and each answer comes out
 * as a dispatched action. Visibility and closing stay with the caller.
 */
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { hadBadExperience, hadGoodExperience } from '../homeActions';
import { SmartPrompt, type SmartPromptProps } from './SmartPrompt';

export const SmartPromptContainer = (props: Pick<SmartPromptProps, 'visible' | 'onClose'>) => {
  const dispatch = useAppDispatch();
  const name = useAppSelector((state) => userAccountSelector(state)?.firstName);
  return (
    <SmartPrompt
      {...props}
      name={name}
      hadGoodExperience={() => dispatch(hadGoodExperience())}
      hadBadExperience={() => dispatch(hadBadExperience())}
    />
  );
};
