/*
 * Draws what surrounds a weigh-in step: the header with its progress bar, Back and Next, the body
 * of the step, and above these the saving overlay, the target celebration and the closing notice.
 * Page, flags and callbacks come in as props; the only state kept here is whether the notice was
 * acknowledged. When the week is complete, Next is disabled and the page is hidden from screen
 * readers, so that the notice alone is read. OK on the notice leaves through the same `onClose` as
 * Back.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UnitSystem } from '@/config/unitSystem';
import { WeightIndicator } from '@/forms/measures/WeightIndicator';
import { StepIndicator } from '@/forms/stepper/StepIndicator';
import { getMessage } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { PageHeader } from '@/ui/header/PageHeader';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import { appTheme } from '@/ui/theme/appTheme';
import { StepBody } from '../StepBody';
import { WEIGH_IN_AWARD_PAGE, WEIGH_IN_ENTER_WEIGHT_PAGE } from '../weighInPages';
import { ReachedTarget } from './ReachedTarget';
import { stepStyles } from './stepStyles';

type WeighInProps = {
  children: ReactNode;
  /**
   * Null while no step is active, and then neither the intro nor the weight is drawn. It is also
   * the key of the body, so each change of step mounts a new body without state from the step
   * before.
   */
  activeStepIndex: number | null;
  isLastStep: boolean;
  /**
   * Position counted from 0. It can differ from the step's index, because two steps may share a
   * bar.
   */
  bar: number;
  bars: number;
  currentWeight?: number;
  weightUnit: UnitSystem;
  /**
   * Takes effect only on the award page, so the celebration waits until the wizard has moved on
   * from the weight.
   */
  isAtTarget: boolean;
  isNextStepDisabled: boolean;
  childSubmitting: boolean;
  isComplete: boolean;
  onNext: () => void;
  onClose: () => void;
};

/** What stands around each step. Back leaves the weigh-in: what a step has saved is never asked for again. */
export const WeighIn = ({
  children,
  activeStepIndex,
  currentWeight,
  isComplete,
  onClose,
  ...props
}: WeighInProps) => {
  // `isComplete` doesn't turn false when OK is pressed, so without this flag the notice would stay
  // open while the screen closes.
  const [isAcknowledged, setIsAcknowledged] = useState(false);
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <View
        style={styles.page}
        accessibilityElementsHidden={isComplete}
        importantForAccessibility={isComplete ? 'no-hide-descendants' : 'auto'}
      >
        <PageHeader
          type="subPage"
          leftButtonType="back"
          onLeftButtonPress={onClose}
          rightButtonText={getMessage(props.isLastStep ? 'weighIn.doneButton' : 'weighIn.nextButton')}
          onRightButtonPress={props.onNext}
          isDisabled={props.isNextStepDisabled || isComplete}
        >
          <StepIndicator currentIndex={props.bar} amount={props.bars} />
        </PageHeader>
        <StepBody
          key={activeStepIndex}
          followsGrowth={activeStepIndex === WEIGH_IN_ENTER_WEIGHT_PAGE || props.isLastStep}
        >
          {activeStepIndex === WEIGH_IN_ENTER_WEIGHT_PAGE ? (
            <LocaleText
              id="enterWeight.intro"
              accessibilityRole="header"
              maxFontSizeMultiplier={1}
              style={stepStyles.heading}
            />
          ) : (
            activeStepIndex !== null &&
            currentWeight !== undefined && <WeightIndicator weight={currentWeight} unit={props.weightUnit} />
          )}
          {children}
        </StepBody>
      </View>
      <LoadingOverlay visible={props.childSubmitting} />
      {activeStepIndex === WEIGH_IN_AWARD_PAGE && props.isAtTarget && <ReachedTarget />}
      <AlertDialog
        visible={isComplete && !isAcknowledged}
        title={getMessage('weighIn.alertView.title')}
        description={getMessage('weighIn.alertView.description')}
        okButtonText={getMessage('weighIn.alertView.continueButton')}
        onOkPress={() => {
          setIsAcknowledged(true);
          onClose();
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
