import { createContext } from 'react';
import type { RoutingAdapter } from './wizardFormActions';

/** The wizard around a step's form. */
type EnclosingWizard = {
  wizardName: string;
  routingAdapter: RoutingAdapter;
  /** Lets the wizard's frame submit the form now on screen. */
  setActiveSubmit: (submit: (() => Promise<unknown>) | null) => void;
};

export const WizardContext = createContext<EnclosingWizard | null>(null);
