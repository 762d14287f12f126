import { setConsent } from '@/platform/consent/consent';
import { club, untilIdle } from './club';

/** Gives consent. The function it resolves to tells the events that have reached the analytics service. */
export const collectEvents = async () => {
  await untilIdle();
  await setConsent(true);
  return async () => {
    await untilIdle();
    return club.state.analytics.events.map(({ name, attributes }) => [name, attributes] as const);
  };
};
