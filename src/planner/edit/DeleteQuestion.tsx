import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import type { EditMode } from './useEditMode';

export const DeleteQuestion = ({ editMode, longDate }: { editMode: EditMode; longDate: string }) => {
  const { getMessage } = useLocaleAndNavigation();
  const { question, isAsking, isDeleting, confirm, cancelQuestion } = editMode;
  const isAboutAll = question === 'all';
  return (
    <AlertDialog
      visible={isAsking}
      title={getMessage('editablePlannedItem.justToCheck')}
      description={getMessage(
        isAboutAll ? 'editablePlannedItem.allContent' : 'editablePlannedItem.selectedContent',
        { DATE: longDate },
      )}
      okButtonText={getMessage(
        isAboutAll ? 'editablePlannedItem.deleteAll' : 'editablePlannedItem.deleteSelected',
      )}
      onOkPress={confirm}
      isRunning={isDeleting}
      cancelButtonText={getMessage('editablePlannedItem.cancel')}
      onCancelPress={cancelQuestion}
    />
  );
};
