import { useState } from 'react';
import { useOnLeave } from '@/navigation/leaving';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import type { Write } from '@/ui/loading/useWrite';
import { copyOf, ModerationPage } from './ModerationPage';

type Props = {
  pageType: string;
  block: Write;
  isBlocked: boolean;
  /** Left out for what the member has reported already. */
  onReportAndBlock?: () => void;
  confirmBlock: () => void;
};

export const BlockScreen = ({ pageType, block, isBlocked, onReportAndBlock, confirmBlock }: Props) => {
  const [isAsking, setIsAsking] = useState(false);
  const blockCopy = copyOf(pageType);
  useOnLeave(isBlocked ? confirmBlock : undefined);

  if (isBlocked) {
    return (
      <ModerationPage
        isDone
        header={blockCopy('pageHeaderTitle')}
        title={blockCopy('success.desc1')}
        paragraphs={['success.desc2', 'success.desc3'].map(blockCopy)}
        buttons={[{ text: blockCopy('success.buttonText'), onPress: confirmBlock }]}
      />
    );
  }
  return (
    <>
      <ModerationPage
        isUnderAlert={isAsking}
        header={blockCopy('pageHeaderTitle')}
        title={blockCopy('title')}
        paragraphs={['desc1', 'desc2'].map(blockCopy)}
        failure={block.status === 'failed' ? 'plannerBanner.syncFailed' : undefined}
        buttons={[
          {
            text: blockCopy('buttonText1'),
            disabled: !onReportAndBlock || block.isPending,
            onPress: () => onReportAndBlock?.(),
          },
          { text: blockCopy('buttonText2'), isRunning: block.isPending, onPress: () => setIsAsking(true) },
        ]}
      />
      <AlertDialog
        visible={isAsking}
        title={blockCopy('alert.title')}
        description={blockCopy('alert.description')}
        okButtonText={blockCopy('alert.okText')}
        cancelButtonText={blockCopy('alert.cancelText')}
        onCancelPress={() => setIsAsking(false)}
        onOkPress={() => {
          setIsAsking(false);
          block.run();
        }}
      />
    </>
  );
};
