import type { AppThunk, RootState } from '@/store/types';

/** What some rules need of features above the form layer. The app hands it over at start-up. */
type RuleServices = {
  /** The signed-in member's height in centimetres. */
  profileHeight: (state: RootState) => number | null | undefined;
  /** The signed-in account's user name. */
  userName: (state: RootState) => string | null | undefined;
  /** True when the name is free. */
  checkUserNameRegistered: (userName: string) => AppThunk<Promise<unknown>>;
  /** Asks the service about a new weigh-in's weight; its answer goes to the weigh-in state. */
  validateWeight: (weight: number) => AppThunk<Promise<unknown>>;
  /** Sends the weigh-in being edited; `generateWarning` asks only whether the weight would do. */
  updateWeight: (generateWarning: boolean) => AppThunk<Promise<unknown>>;
};

let services: RuleServices | undefined;

export const provideRuleServices = (provided: RuleServices) => {
  services = provided;
};

export const ruleServices = (): RuleServices => {
  if (!services) throw new Error('provideRuleServices() must run before forms are validated');
  return services;
};
