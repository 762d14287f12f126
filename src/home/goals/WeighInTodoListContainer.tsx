import { goalEntriesSelector } from '@/common/goals/goalSelectors';
import { cleanGoalText } from '@/common/goals/records';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setGoalEntries } from './goalEntries';
import { TodoList } from './TodoList';

const WeighInTodoList = ({ form }: BoundFormProps) => {
  const { dismissModal } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const entries = useAppSelector(goalEntriesSelector);
  const close = () => {
    dispatch(
      setGoalEntries(
        form,
        entries.filter(({ text }) => cleanGoalText(text)),
      ),
    );
    dismissModal();
  };
  return (
    <TodoList entries={entries} onChange={(next) => dispatch(setGoalEntries(form, next))} onApply={close} />
  );
};

/** Sends nothing: the entries stay in the form, and the weigh-in saves them. */
export const WeighInTodoListContainer = enhancedFormBinder({
  form: formNames.WI_GOALS,
  destroyOnUnmount: false,
})(WeighInTodoList);
