import { enhancedWizard } from '@/forms/wizard/enhancedWizard';
import { WizardRoutingAdapter, type WizardStepConfig } from '@/forms/wizard/WizardRoutingAdapter';
import { WizardFrame } from './WizardFrame';

type Step = [key: string, form: string, component: WizardStepConfig['component']];

/** Closing it forgets all that was typed in its steps, and what was said of that. */
export const createWizard = (name: string, steps: Step[]) =>
  enhancedWizard({
    name,
    routingAdapter: new WizardRoutingAdapter({
      steps: steps.map(([key, form, component], pageNumber) => ({ key, form, component, pageNumber })),
    }),
  })(WizardFrame);
