/*
 * Draws one step of a wizard: a header and, below it, whatever the step's render function returns.
 * The surrounding stepper supplies position, navigation and form through StepContext, along with
 * header settings that hold for all steps. A step's own header props are laid over those, and the
 * result decides between a page header and the modal's header with the step indicator.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isAndroid, isiPhoneX } from '@/platform/system/platformFlags';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { FormValues } from '../rules/types';
import { StepIndicator } from './StepIndicator';
import type { SchemaForm } from './useSchemaForm';

const { colors, metrics } = appTheme;

/**
 * The text and the right button show only with the page header, whereas `pageHeaderButtonType` and
 * `onLeftButtonPress` work only with the modal's. With the page header, the left button calls
 * `prevStep` in any case.
 */
export type StepHeaderProps = {
  /** A page header above the step instead of the modal's with the step indicator. */
  usePageHeader?: boolean;
  pageHeaderText?: string;
  /**
   * The left button of the modal's header; a back button when left out.
   */
  pageHeaderButtonType?: PageHeaderButtonType;
  /** Else the left button goes one step back. */
  onLeftButtonPress?: () => void;
  rightButtonType?: PageHeaderButtonType;
  rightButtonText?: ReactNode;
  rightButtonTestID?: string;
  onRightButtonPress?: () => void;
  /** There is no way back from here. */
  lastScreen?: boolean;
};

/** What a step's content gets of the wizard around it. */
type StepContent = {
  // Each wizard's steps know the values of their own form.
  schemaFormProps: SchemaForm<FormValues>;
  currentIndex: number;
  stepLength: number;
  isFirst: boolean;
  isLast: boolean;
  nextStep: () => void;
  prevStep: () => void;
};

/**
 * Null stands for "no stepper around", which FormStep turns into an error instead of rendering
 * without a form.
 */
export const StepContext = createContext<(StepContent & StepHeaderProps) | null>(null);

/**
 * The children are a function, because the form's values and the navigation are known only inside
 * the stepper.
 */
export type FormStepProps = StepHeaderProps & { children: (content: StepContent) => ReactNode };

/**
 * Narrower bars let many steps fit on a small screen: there 9 steps get size(3), while 8 steps
 * still get size(4).
 */
const barWidth = (stepLength: number) => (metrics.isCompactDevice && stepLength > 8 ? size(3) : size(4));

/** One step of a FormStepper: its header and its content, which moves on by submitting the form. */
export const FormStep = ({ children, ...ownHeader }: FormStepProps) => {
  const stepper = useContext(StepContext);
  if (!stepper) throw new Error('A FormStep must stand inside a FormStepper');
  const { currentIndex, stepLength, prevStep } = stepper;
  // The step's own props win because they are spread last. That holds even for a prop passed as
  // undefined, which hides the stepper's setting.
  const header: StepHeaderProps = { ...stepper, ...ownHeader };
  const width = barWidth(stepLength);

  // The page header stands outside the ScrollView and stays in place, while the modal's header is
  // inside and scrolls away with the content. Taps are let through to buttons while the keyboard
  // is open, so a step can be submitted without closing it first. The children get the stepper's
  // own value, not the merged header.
  return (
    <View style={styles.fill}>
      {header.usePageHeader && (
        <PageHeaderContainer
          type={PageHeaderType.SUB_PAGE}
          text={header.pageHeaderText}
          leftButtonType={header.lastScreen ? PageHeaderButtonType.NONE : PageHeaderButtonType.BACK}
          onLeftButtonPress={prevStep}
          rightButtonType={header.rightButtonType}
          rightButtonText={header.rightButtonText}
          onRightButtonPress={header.onRightButtonPress}
          rightButtonTestID={header.rightButtonTestID}
        />
      )}
      <ScrollView
        testID={testIds.FORM_STEPPER_SCROLL_VIEW}
        style={styles.fill}
        contentContainerStyle={header.usePageHeader && styles.grow}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        {!header.usePageHeader && (
          <View style={styles.modalHeader}>
            <PageHeaderContainer
              type={PageHeaderType.MODAL}
              leftButtonType={header.pageHeaderButtonType ?? PageHeaderButtonType.BACK}
              onLeftButtonPress={header.onLeftButtonPress ?? prevStep}
              iconColor={colors.primaryDark}
              backgroundStyle={styles.modalHeaderBar}
            >
              <StepIndicator
                currentIndex={currentIndex}
                amount={stepLength}
                activeStepIndicator={[styles.bar, { width }]}
                inActiveStepIndicator={[styles.bar, styles.barAhead, { width }]}
              />
            </PageHeaderContainer>
          </View>
        )}
        {children(stepper)}
      </ScrollView>
    </View>
  );
};

/**
 * How far the modal's header bar is pulled up within its box, which has a top margin of size(10)
 * itself. The iPhone X check comes first, then Android, and other devices get size(5).
 */
const liftByPlatform = isiPhoneX ? size(7) : isAndroid ? size(2) : size(5);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  modalHeader: {
    justifyContent: 'center',
    marginHorizontal: size(5),
    marginTop: size(10),
    marginBottom: size(5),
  },
  modalHeaderBar: { backgroundColor: colors.primaryLight, marginTop: -liftByPlatform },
  bar: {
    height: size(2),
    borderRadius: size(2),
    marginHorizontal: size(1),
    backgroundColor: colors.brandRed,
  },
  barAhead: { backgroundColor: colors.red200, opacity: 0.5 },
});
