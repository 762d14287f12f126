import { useState } from 'react';
import { goalEntriesOf } from '@/common/goals/goalSelectors';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { tellFailure } from '@/ui/banner/bannerActions';
import { useIsShown } from '@/ui/dialogs/useIsShown';
import { useWrite } from '@/ui/loading/useWrite';
import {
  createGoalSaver,
  deleteGoalEntry,
  putGoalEntryBack,
  type SavedEntry,
  saveGoalEntries,
  setGoalEntries,
} from './goalEntries';
import { TodoList } from './TodoList';

const HomeTodoList = ({ form, isUpdatingGoals }: BoundFormProps & { isUpdatingGoals?: boolean }) => {
  const { dismissModal } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const entries = useAppSelector(goalEntriesOf(form));
  const isShown = useIsShown();
  const [isPutBack, setIsPutBack] = useState(false);
  const close = () => dismissModal();
  const [saveOnce] = useState(createGoalSaver);
  const save = useWrite(() => saveGoalEntries(form, saveOnce, isShown), {
    onDone: close,
    failure: 'shownByScreen',
    reportAs: 'Error saving goals @HomeTodoList',
  });
  const hasFailed = save.status === 'failed';

  const removeToDo = (entry: SavedEntry) => {
    setIsPutBack(false);
    dispatch(deleteGoalEntry(entry)).catch((error) => {
      reportAs('Error deleting goals @HomeTodoList')(error);
      if (!isShown()) return void dispatch(tellFailure());
      // No banner shows over the editor.
      dispatch(putGoalEntryBack(form, entry));
      setIsPutBack(true);
    });
  };

  return (
    <TodoList
      entries={entries}
      onChange={(next) => dispatch(setGoalEntries(form, next))}
      onRemove={isUpdatingGoals ? removeToDo : undefined}
      onApply={isUpdatingGoals ? save.run : close}
      // The cross saves, too, but a service that fails or hangs mustn't lock the member in.
      onClose={hasFailed || save.isPending ? close : undefined}
      isSaving={save.isPending}
      hasFailed={hasFailed || isPutBack}
    />
  );
};

export const HomeTodoListContainer = enhancedFormBinder({ form: formNames.HOME_GOALS })(HomeTodoList);
