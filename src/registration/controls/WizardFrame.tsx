import { View } from 'react-native';
import { StepIndicator } from '@/forms/stepper/StepIndicator';
import type { WizardFrameProps } from '@/forms/wizard/enhancedWizard';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { appTheme } from '@/ui/theme/appTheme';

/** Handed by whoever opens a wizard on to its steps: pushes the sign-in screen once the wizard has closed. */
export type LoginRedirect = { redirectToLogin?: () => void };

/** These wizards only move forward; the cross closes them at any step. */
export const WizardFrame = ({
  activeStepIndex,
  activeStepNode,
  stepPaths,
}: WizardFrameProps & LoginRedirect) => (
  <View style={appTheme.baseStyle.pageContainer}>
    <PageHeader type={PageHeaderType.MODAL} leftButtonType={PageHeaderButtonType.CROSS}>
      <StepIndicator amount={stepPaths.length} currentIndex={activeStepIndex ?? 0} />
    </PageHeader>
    {activeStepNode}
  </View>
);
