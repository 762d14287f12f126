import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { goalEntriesSelector } from '@/common/goals/goalSelectors';
import { screenIds } from '@/config/screenIds';
import { commitmentWeight } from '@/forms/rules/validationRules';
import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { generalErrorMessage } from '../StepFailure';
import { usePageRendered } from '../usePageRendered';
import { closeWeek, type GoalsValues } from './closeWeek';
import { Goals } from './Goals';

const Step = ({ form }: BoundFormProps) => {
  const dispatch = useAppDispatch();
  const { showModal } = useLocaleAndNavigation();
  usePageRendered();
  return (
    <Goals
      weightUnit={useAppSelector(weightUnitSelector)}
      goalCount={useAppSelector(goalEntriesSelector).length}
      onPick={() => dispatch(clearValidation(form))}
      onAddGoals={() => showModal(screenIds.WEIGH_IN_ADD_GOALS)}
    />
  );
};

const GoalsForm = enhancedFormBinder<GoalsValues>(
  {
    form: formNames.WI_GOALS,
    generalErrorMessage,
    onSubmit: (values, dispatch) => dispatch(closeWeek(values)),
  },
  commitmentWeight(),
)(Step);

/** A week that couldn't be closed opens with what the service already has of it. */
export const GoalsContainer = () => {
  const { commitment, goals } = useAppSelector((state) => state.weighIn.savedWeighIn) ?? {};
  // 0 may also be the service's word for none.
  return <GoalsForm initialValues={{ ...(commitment && { commitment }), goals }} />;
};
