import { useState } from 'react';
import { screenIds } from '@/config/screenIds';
import { UnitSystem } from '@/config/unitSystem';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { goToPage } from '@/navigation/moves';
import { dayjs } from '@/platform/dates';
import { reportAs } from '@/platform/reporting/reportAs';
import { ConfirmationContainer } from './Confirmation';
import { HeightCheckContainer } from './HeightCheck';
import { StartJourneyPages as Pages } from './journeyPages';
import { StartDateContainer } from './StartDate';
import {
  CurrentWeightContainer,
  type JourneyValues,
  StartWeightContainer,
  TargetWeightContainer,
} from './weightContainers';

/** A group member starts a journey. Nothing of it is sent before the target is. */
export const StartJourney = ({ fromPage }: { fromPage: string }) => {
  const { dismissModal } = useLocaleAndNavigation();
  const [page, setPage] = useState<number>(Pages.START_DATE);
  const [values, setValues] = useState<JourneyValues>(() => ({
    startDate: new Date(),
    height: 0,
    currentWeight: 0,
    weight: 0,
    weightUnit: UnitSystem.IMPERIAL,
  }));
  const move = (next: number, given?: Partial<JourneyValues>) => {
    setValues((earlier) => ({ ...earlier, ...given }));
    setPage(next);
  };
  const place = { page, amount: Pages.AMOUNT, isModal: true };

  switch (page) {
    case Pages.START_DATE:
      return (
        <StartDateContainer
          place={place}
          handleNext={(startDate) => move(Pages.HEIGHT_CHECK, { startDate })}
        />
      );
    case Pages.HEIGHT_CHECK:
      return (
        <HeightCheckContainer
          place={place}
          handleNext={({ height }) =>
            move(dayjs().isSame(values.startDate, 'day') ? Pages.START_WEIGHT : Pages.CURRENT_WEIGHT, {
              height,
            })
          }
        />
      );
    case Pages.CURRENT_WEIGHT:
      return (
        <CurrentWeightContainer
          place={place}
          handleNext={({ weight }) => move(Pages.START_WEIGHT, { currentWeight: weight })}
        />
      );
    case Pages.START_WEIGHT:
      return (
        <StartWeightContainer
          place={place}
          hasWeightUnitToggle={values.currentWeight === 0}
          handleNext={(picked) => move(Pages.TARGET_WEIGHT, picked)}
        />
      );
    case Pages.TARGET_WEIGHT:
      return (
        <TargetWeightContainer
          place={place}
          journeyValues={values}
          handleNext={() => move(Pages.CONFIRMATION)}
        />
      );
    default:
      return (
        <ConfirmationContainer
          place={place}
          handleNext={({ isWeighInAllowed, isPregnant }) =>
            dismissModal(undefined, () => {
              if (!isWeighInAllowed) return;
              goToPage(fromPage, isPregnant ? screenIds.PREGNANT_WEIGH_IN : screenIds.WEIGH_IN).catch(
                reportAs('Error opening the weigh-in of a new journey'),
              );
            })
          }
        />
      );
  }
};
