import { useOnLeave } from '@/navigation/leaving';
import { testIds } from '@/ui/testIds';
import { copyOf, ModerationPage } from './ModerationPage';

const paragraphs = ['Two', 'Three', 'Four', 'Five'].map((number) => `success.paragraph${number}`);

type Props = { pageType: string; confirmAction: () => void };

/** Thanks the member for what has gone through. */
export const ReportResult = ({ pageType, confirmAction }: Props) => {
  const reportCopy = copyOf(pageType);
  useOnLeave(confirmAction);
  return (
    <ModerationPage
      isDone
      header={reportCopy('pageHeaderTitle')}
      title={reportCopy('success.paragraphOne')}
      paragraphs={paragraphs.map(reportCopy)}
      buttons={[
        {
          text: reportCopy('success.buttonText'),
          testID: testIds.REPORT_BLOCK_SUCCESS_BUTTON,
          onPress: confirmAction,
        },
      ]}
    />
  );
};
