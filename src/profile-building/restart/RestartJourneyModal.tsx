import { useState } from 'react';
import { View } from 'react-native';
import { RestartJourneyScreenNames } from '@/analytics/recordingScreenNames';
import { screenIds } from '@/config/screenIds';
import { FormStep } from '@/forms/stepper/FormStep';
import { FormStepper } from '@/forms/stepper/FormStepper';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { ConfirmationScreen } from './ConfirmationScreen';
import { EntryScreen } from './EntryScreen';
import { HeightAndWeightContainer } from './HeightAndWeight';
import { LastCheckScreen } from './LastCheckScreen';
import { ReviewRestartDetails } from './ReviewRestartDetails';
import { StartDay } from './StartDay';
import { TargetWeight } from './TargetWeight';

const nothing = () => undefined;

/** Wipes the member's journey and begins a new one. Each step holds its own Next until its values will do. */
export const RestartJourneyModal = () => {
  const { getMessage, popTo } = useLocaleAndNavigation();
  // A restart that has been sent can't be cancelled.
  const [isRestarting, setIsRestarting] = useState(false);
  const close = () => popTo(screenIds.SETTINGS);

  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <FormStepper
        index={0}
        initialValues={{}}
        updateProgress={nothing}
        schema={nothing}
        routes={RestartJourneyScreenNames}
        usePageHeader
        pageHeaderText={getMessage('settings.restartJourney.restart')}
        rightButtonType={isRestarting ? 'none' : 'next'}
        rightButtonText={getMessage('settings.restartJourney.cancelButton')}
        onRightButtonPress={close}
      >
        <FormStep rightButtonType="none">
          {({ schemaFormProps }) => <EntryScreen form={schemaFormProps} />}
        </FormStep>
        <FormStep>{({ schemaFormProps }) => <StartDay form={schemaFormProps} />}</FormStep>
        <FormStep>{({ schemaFormProps }) => <HeightAndWeightContainer form={schemaFormProps} />}</FormStep>
        <FormStep>{({ schemaFormProps }) => <TargetWeight form={schemaFormProps} />}</FormStep>
        <FormStep>{({ schemaFormProps }) => <ReviewRestartDetails form={schemaFormProps} />}</FormStep>
        <FormStep>
          {({ schemaFormProps }) => (
            <LastCheckScreen form={schemaFormProps} onBusy={setIsRestarting} close={close} />
          )}
        </FormStep>
        <FormStep
          lastScreen
          rightButtonText={getMessage('settings.restartJourney.closeButton')}
          rightButtonTestID={testIds.PAGE_HEADER_RIGHT_CLOSE_BUTTON}
        >
          {() => <ConfirmationScreen onClose={close} />}
        </FormStep>
      </FormStepper>
    </View>
  );
};
