import type { ComponentType } from 'react';
import type { AppThunk, GetState } from '@/store/types';
import type { IsStepDisabled, RoutedStep, RoutingAdapter } from './wizardFormActions';
import { type WizardStep, wizardGotoStep } from './wizardFormActionTypes';
import type { WizardEntry } from './wizardReducer';

/** One row of a wizard's step table. */
export type WizardStepConfig = {
  // Each step's screen has properties of its own; the wizard hands on its frame's.
  component: ComponentType<never>;
  isDisabled?: IsStepDisabled | false;
  key?: string;
  hideInProgress?: boolean;
  [setting: string]: unknown;
};

/** Moves between a wizard's steps inside one screen. One instance belongs to one wizard. */
export class WizardRoutingAdapter implements RoutingAdapter {
  /** The frame is handed the active step's screen. */
  readonly provideStepNodeToProps = true;
  readonly steps: WizardStepConfig[];
  private wizardName = '';

  constructor({ steps }: { steps: WizardStepConfig[] }) {
    if (!steps) throw new ReferenceError('WizardRoutingAdapter expected a steps array in its constructor');
    if (!Array.isArray(steps) || !steps.every((step) => step?.component)) {
      throw new TypeError('The steps option must be a list of objects with a component');
    }
    this.steps = steps;
  }

  /** Gives the steps as the store keeps them: without what only this adapter uses. */
  initialize(_props: unknown, wizardName: string): AppThunk<WizardStep[]> {
    return () => {
      this.wizardName = wizardName;
      return this.steps.map(({ component: _component, isDisabled: _isDisabled, ...step }, stepIndex) => ({
        ...step,
        path: null,
        hideInProgress: Boolean(step.hideInProgress),
        stepIndex,
      }));
    };
  }

  /** Chooses the first step that applies, unless the wizard is already at a step. */
  redirectToFirstStep(): AppThunk<ReturnType<typeof wizardGotoStep> | null> {
    return (dispatch, getState) => {
      if (!this.wizardName) {
        throw new ReferenceError(
          'redirectToFirstStep was called while no wizardName was set. This should have been passed to the initialize() function',
        );
      }
      if (typeof this.entry(getState, this.wizardName).activeStepIndex === 'number') return null;
      const first = this.steps.findIndex(
        ({ isDisabled = false }) => isDisabled === false || !isDisabled(getState),
      );
      return first < 0 ? null : dispatch(wizardGotoStep(this.wizardName, first));
    };
  }

  getStepInfo(
    wizardName: string,
  ): AppThunk<{ activeStepIndex: number | null; steps: RoutedStep[]; allowStepSkipping: boolean }> {
    return (_dispatch, getState) => {
      const { activeStepIndex, steps } = this.entry(getState, wizardName);
      return {
        activeStepIndex,
        steps: steps.map((step, index) => ({ ...step, isDisabledCheck: this.steps[index]?.isDisabled })),
        allowStepSkipping: false,
      };
    };
  }

  gotoStep(stepIndex: number): AppThunk<ReturnType<typeof wizardGotoStep>> {
    return (dispatch) => dispatch(wizardGotoStep(this.wizardName, stepIndex));
  }

  private entry(getState: GetState, wizardName: string): WizardEntry {
    const entry = getState().enhancedForm.wizard[wizardName];
    if (!entry) throw new ReferenceError(`Could not find wizard "${wizardName}" in the state`);
    return entry;
  }
}
