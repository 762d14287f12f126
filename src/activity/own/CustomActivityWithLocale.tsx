/*
 * Connects the form to the store: it picks between creating and updating, runs the write and
 * closes the modal when it is done. The form gets its starting values from the edited type, or
 * empty ones. The status of the write flows back into it as flags.
 */
import { useState } from 'react';
import type { ActivityType } from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useWrite } from '@/ui/loading/useWrite';
import type { CustomActivityValues } from '../activities/plannerManageActivityActions';
import { updateCustomActivityType } from '../types/activityTypeActions';
import { CustomActivity } from './CustomActivity';
import { createCustomActivity, createTypeSaver, valuesOf } from './customActivityForm';

type CustomActivityScreenProps = {
  editCustomActivity?: boolean;
  itemToDisplay?: ActivityType;
  onAddCustomActivitySuccess?: () => void;
};

export const CustomActivityWithLocale = ({
  editCustomActivity,
  itemToDisplay,
  onAddCustomActivitySuccess,
}: CustomActivityScreenProps) => {
  const { dismissModal } = useLocaleAndNavigation();
  // Editing takes both the flag and a type. With the flag alone the form opens empty and creates.
  const edited = editCustomActivity ? itemToDisplay : undefined;
  // Passed uncalled, so React runs it on the first render only. Later tries from this opening
  // share one saver, which can then find what an earlier try created.
  const [createOnce] = useState(createTypeSaver);
  const { run, status } = useWrite(
    (values: CustomActivityValues) =>
      edited ? updateCustomActivityType(values, edited.id) : createCustomActivity(values, createOnce),
    {
      failure: 'shownByScreen',
      onDone: () => {
        dismissModal();
        onAddCustomActivitySuccess?.();
      },
    },
  );
  return (
    <CustomActivity
      editCustomActivity={edited !== undefined}
      initialValues={valuesOf(edited)}
      // Saved, the form is still to be seen while it leaves.
      isSubmitting={status === 'pending' || status === 'done'}
      hasFailed={status === 'failed'}
      onSubmit={run}
    />
  );
};
