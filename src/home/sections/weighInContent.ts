import { marketConfig } from '@/config/marketConfig';
import type { GetMessage } from '@/messages/catalogue';
import { dayjs, instantOf } from '@/platform/dates';
import { getWeighInStatus, type WeighInFacts } from '@/weighin/weighInStatus';

/** What the weigh-in button says, and whether it leads anywhere. */
export const getWeighInContentData = (situation: WeighInFacts, getMessage: GetMessage, now = Date.now()) => {
  const status = getWeighInStatus(situation, now);
  const { allow, resume, finished, step, day, custom } = status;

  const label = (): string => {
    if (!situation.weighInDate) return '';
    if (resume) {
      return getMessage(
        step === 'commitment' ? 'appHome.weighIn.finishCommitment' : 'appHome.weighIn.finish',
      );
    }
    if (allow && !finished) {
      if (day === 'tomorrow') return getMessage('appHome.weighIn.nextWeighInTomorrow');
      if (custom !== 'earlyWeek') return getMessage('appHome.weighIn.start');
    }
    const date = dayjs(instantOf(situation.weighInDate)).format(marketConfig.dateFormat);
    return `${getMessage('appHome.weighIn.nextWeighIn')} ${date}`;
  };
  return { label: label(), status };
};
