import { screenIds } from '@/config/screenIds';
import { FirstWeighInWizard } from './FirstWeighInWizard';
import { StartJourney } from './StartJourney';

export type FirstWeighInProps = {
  /** For a group member, in a modal. */
  startJourney?: boolean;
  /** The screen on whose stack the weigh-in opens once that modal has closed. */
  fromPage?: string;
};

export const FirstWeighIn = ({ startJourney, fromPage = screenIds.HOME }: FirstWeighInProps) =>
  startJourney ? <StartJourney fromPage={fromPage} /> : <FirstWeighInWizard />;
