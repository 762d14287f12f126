import { userAccountSelector } from '../auth/accountSelectors';
import { checkUserNameRegistered } from '../auth/profileActions';
import { provideRuleServices } from '../forms/rules/services';
import { userProfileSelector } from '../profiles/profileSelectors';
import { updateWeight, validateWeight } from '../weighin/weighInActions';

/** Hands the lower layers what they need of the features above them. */
export const provideServices = (): void =>
  provideRuleServices({
    profileHeight: (state) => userProfileSelector(state)?.height as number | undefined,
    userName: (state) => userAccountSelector(state)?.userName,
    checkUserNameRegistered,
    validateWeight,
    updateWeight,
  });
