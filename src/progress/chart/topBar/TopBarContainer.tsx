/*
 * Connects the chart's top bar to the user's profile and to the modals for weighing in and
 * amending. The slot on show decides where each button leads, with the start slot treated apart
 * from the others. To amend a later weigh-in, its id is passed to getUserWeighInById, and the form
 * is opened from that write's onDone.
 */
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { screenIds } from '@/config/screenIds';
import { formNames } from '@/forms/tables/formNames';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import type { EntityId } from '@/store/entities/entityActions';
import { useAppSelector } from '@/store/hooks';
import { useWrite } from '@/ui/loading/useWrite';
import { getUserWeighInById } from '@/weighin/weighInActions';
import { PointTypes } from '../slots';
import { TopBar, type TopBarProps } from './TopBar';

type Props = Omit<TopBarProps, 'isOpeningEdit' | 'onWeighIn' | 'onEdit'> & { isPregnant?: boolean };

export const TopBarContainer = ({ isPregnant, ...bar }: Props) => {
  const { showModal } = useLocaleAndNavigation();
  // Without a profile the empty object keeps the destructuring from throwing; both values are then
  // undefined and hasWeighIns is false.
  const { currentJourney, weighIns } = useAppSelector((state) => userProfileSelector(state)) ?? {};
  const hasWeighIns = Boolean(currentJourney && weighIns?.length);
  const { id, type } = bar.slot ?? {};
  const isStartWeighIn = type === PointTypes.START;

  const editWeighIn = useWrite((weighInId: EntityId) => getUserWeighInById(weighInId), {
    reportAs: 'Error getting the weigh-in to amend',
    // The form gets no id through its props, so opening it straight after run would skip the wait
    // for the weigh-in.
    onDone: () =>
      showModal(screenIds.AMEND_WEIGH_IN, { passProps: { form: formNames.EWI_EDIT_WEIGHT, isEdit: true } }),
  });

  const goToWeighIn = () => {
    if (isStartWeighIn) return showModal(screenIds.AMEND_START_WEIGHT);
    showModal(
      isPregnant ? screenIds.PREGNANT_WEIGH_IN : screenIds.WEIGH_IN,
      { passProps: { fromProgressChart: true } },
      { layout: { orientation: 'portrait' } },
    );
  };

  const goToEditStartWeight = () =>
    showModal(screenIds.AMEND_START_WEIGHT, { passProps: { currentJourney, editable: true } });

  // The order matters: without weigh-ins the start weight is what gets edited, whatever the slot.
  // A slot that is neither the start nor has an id does nothing.
  const edit = () => {
    if (!hasWeighIns) goToEditStartWeight();
    else if (isStartWeighIn) showModal(screenIds.AMEND_START_WEIGHT);
    else if (id) editWeighIn.run(id);
  };

  return <TopBar {...bar} isOpeningEdit={editWeighIn.isPending} onWeighIn={goToWeighIn} onEdit={edit} />;
};
