import { userAccountSelector } from '@/auth/account/accountSelectors';
import { checkUserNameRegistered } from '@/auth/profile/profileActions';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { provideRuleServices } from '@/forms/rules/services';
import { updateWeight, validateWeight } from '@/weighin/weighInActions';

/** Hands the lower layers what they need of the features above them. */
export const provideServices = (): void =>
  provideRuleServices({
    profileHeight: (state) => userProfileSelector(state)?.height,
    userName: (state) => userAccountSelector(state)?.userName,
    checkUserNameRegistered,
    validateWeight,
    updateWeight,
  });
