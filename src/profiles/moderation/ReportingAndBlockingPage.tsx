import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type CommunityItemType, getBlockReferences } from '@/community/options/blockReferences';
import { CustomTextInput } from '@/forms/fields/CustomTextInput';
import { getMessage } from '@/messages/catalogue';
import { ChoiceButtonRow, NO_CHOICE } from '@/ui/buttons/ChoiceButtonRow';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import type { Write } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { copyOf, ModerationPage } from './ModerationPage';
import {
  ReportingAndBlockingReasonType,
  ReportingReasonName,
  reportingMemberReasonsEnum,
  reportingReasonsEnum,
} from './reportingReasons';

const LONGEST_REASON = 500;

export type Report = { reasonCode: number; ownReason: string | null; alsoBlock: boolean };

type Props = { type: CommunityItemType; pageType: string; send: Write<[Report]>; onCancel: () => void };

export const ReportingAndBlockingPage = ({ type, pageType, send, onCancel }: Props) => {
  const [selected, setSelected] = useState(NO_CHOICE);
  const [otherText, setOtherText] = useState('');
  const [isAsking, setIsAsking] = useState(false);
  const [alsoBlock, setAlsoBlock] = useState(false);

  const reportCopy = copyOf(pageType);
  const { reportScreen, showOtherReason } = getBlockReferences(type);
  const isReportPage = pageType === reportScreen;
  const reasonCode = (showOtherReason ? reportingMemberReasonsEnum : reportingReasonsEnum)[selected];
  const needsText =
    showOtherReason && ReportingAndBlockingReasonType[selected]?.name === ReportingReasonName.OTHER;
  const ownReason = needsText ? otherText.trim() : null;
  const isComplete = reasonCode !== undefined && ownReason !== '';

  const ask = (withBlock: boolean) => {
    setAlsoBlock(withBlock);
    setIsAsking(true);
  };
  const choose = (position: number) => {
    if (position !== selected) setOtherText('');
    setSelected(position);
  };
  const confirmationAlertPress = () => {
    setIsAsking(false);
    if (isComplete) send.run({ reasonCode, ownReason, alsoBlock });
  };

  const both = alsoBlock ? 'ReportAndBlock' : '';
  return (
    <>
      <ModerationPage
        isUnderAlert={isAsking}
        header={reportCopy('pageHeaderTitle')}
        title={reportCopy('title')}
        paragraphs={['paragraphOne', 'paragraphTwo'].map(reportCopy)}
        failure={send.status === 'failed' ? 'plannerBanner.syncFailed' : undefined}
        buttons={[
          {
            text: reportCopy('buttons.cancelButtonText'),
            disabled: isReportPage ? send.isPending || !isComplete : send.mustWait,
            onPress: isReportPage ? () => ask(true) : onCancel,
          },
          {
            text: reportCopy('buttons.okButtonText'),
            disabled: !isComplete,
            isRunning: send.isPending,
            testID: testIds.REPORT_BUTTON,
            onPress: () => ask(!isReportPage),
          },
        ]}
      >
        <ChoiceButtonRow
          labels={ReportingAndBlockingReasonType.map(({ label }) => getMessage(label))}
          selectedItem={selected}
          onChildSelected={choose}
          testTag={testIds.REPORT_REASON}
          style={styles.reasons}
        />
        {needsText && (
          <CustomTextInput
            // On a small phone it comes up out of sight, and the buttons would stay grey for no visible reason.
            autoFocus
            multiline
            showCounter
            maxLength={LONGEST_REASON}
            placeholder={getMessage('buildProfile.joiningMotivation.tellUsMore')}
            value={otherText}
            onChangeText={setOtherText}
          />
        )}
      </ModerationPage>
      <AlertDialog
        visible={isAsking}
        title={reportCopy(`alert.title${both}`)}
        description={reportCopy(`alert.description${both}`)}
        okButtonText={reportCopy(`alert.okButtonText${isReportPage ? both : ''}`)}
        cancelButtonText={reportCopy('alert.cancelButtonText')}
        onCancelPress={() => setIsAsking(false)}
        onOkPress={confirmationAlertPress}
      />
    </>
  );
};

const styles = StyleSheet.create({ reasons: { flexDirection: 'column' } });
