import { getMessage } from '@/messages/catalogue';
import { useOnLeave } from '@/navigation/leaving';
import type { Write } from '@/ui/loading/useWrite';
import { copyOf, ModerationPage } from './ModerationPage';

type Props = { reportScreen: string; retry: Write; onLeave: () => void };

/** The report has gone through and the block hasn't. */
export const BlockRetry = ({ reportScreen, retry, onLeave }: Props) => {
  const reportCopy = copyOf(reportScreen);
  useOnLeave(onLeave);
  return (
    <ModerationPage
      isDone
      header={reportCopy('buttons.cancelButtonText')}
      title={reportCopy('success.paragraphOne')}
      paragraphs={['success.paragraphTwo', 'success.paragraphThree'].map(reportCopy)}
      failure={retry.isPending ? undefined : 'reportAndBlock.blockFailed'}
      buttons={[
        { text: reportCopy('success.buttonText'), onPress: onLeave },
        { text: getMessage('searchResults.tryAgain'), isRunning: retry.isPending, onPress: retry.run },
      ]}
    />
  );
};
