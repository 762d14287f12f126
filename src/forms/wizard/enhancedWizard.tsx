import {
  type ComponentType,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { enterPageAnew } from '@/platform/accessibility/pageFocus';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { WizardContext } from './WizardContext';
import type { WizardRoutingAdapter } from './WizardRoutingAdapter';
import { destroyWizardForm, submitWizardForm } from './wizardFormActions';
import { registerWizardForm } from './wizardFormActionTypes';

type WizardOptions = {
  name: string;
  routingAdapter: WizardRoutingAdapter;
  /** False keeps the wizard and what was typed in its steps when the screen closes. */
  destroyOnUnmount?: boolean;
};

/** What a wizard's frame gets. */
export type WizardFrameProps = {
  /** Null until a step is chosen, and when no step applies. */
  activeStepIndex: number | null;
  stepPaths: unknown[];
  activeStepNode: ReactNode;
  /** The last step, and with it the whole wizard, has been submitted since the screen opened. */
  submitted: boolean;
  submitActiveStep: () => Promise<unknown> | undefined;
};

const noSteps: unknown[] = [];

/** Answers the last step's request to submit the wizard, once per request. */
const useWizardSubmission = ({ name, routingAdapter }: WizardOptions) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const requests = useAppSelector((state) => state.enhancedForm.wizard[name]?.submitRequests ?? 0);
  // A wizard that outlived its screen brings along requests that were answered back then.
  const [answered, setAnswered] = useState(
    () => store.getState().enhancedForm.wizard[name]?.submitRequests ?? 0,
  );
  const [submitted, setSubmitted] = useState(false);

  useEffect(() => {
    if (requests === answered) return;
    setAnswered(requests);
    // Another screen of the same wizard has ended it.
    if (requests < answered) return;
    dispatch(submitWizardForm(name, undefined, undefined, undefined, routingAdapter)).then(
      () => setSubmitted(true),
      reportAs(`Error submitting wizard ${name}`),
    );
  }, [dispatch, name, routingAdapter, requests, answered]);
  return submitted;
};

// Not inside the binder: the React Compiler lifts a selector out of reach of the binder's variables.
const useWizard = (options: WizardOptions, props: object) => {
  const { name, routingAdapter, destroyOnUnmount = true } = options;
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const steps = useAppSelector((state) => state.enhancedForm.wizard[name]?.steps);
  const activeStepIndex = useAppSelector((state) => state.enhancedForm.wizard[name]?.activeStepIndex ?? null);
  const submitted = useWizardSubmission(options);

  const open = useEffectEvent(() => {
    const initialSteps = dispatch(routingAdapter.initialize(props, name));
    if (!store.getState().enhancedForm.wizard[name]) dispatch(registerWizardForm(name, initialSteps));
    dispatch(routingAdapter.redirectToFirstStep());
  });
  useEffect(() => {
    open();
    return () => {
      if (destroyOnUnmount) dispatch(destroyWizardForm(name));
    };
  }, [dispatch, name, destroyOnUnmount]);

  // The last step's button may have had the focus.
  useEffect(() => {
    if (activeStepIndex !== null) enterPageAnew();
  }, [activeStepIndex]);

  const activeSubmit = useRef<(() => Promise<unknown>) | null>(null);
  const enclosing = useMemo(
    () => ({
      wizardName: name,
      routingAdapter,
      setActiveSubmit: (submit: (() => Promise<unknown>) | null) => {
        activeSubmit.current = submit;
      },
    }),
    [name, routingAdapter],
  );

  const Step =
    activeStepIndex === null
      ? undefined
      : (routingAdapter.steps[activeStepIndex]?.component as ComponentType<object> | undefined);
  const frame: WizardFrameProps = {
    activeStepIndex,
    stepPaths: useMemo(() => steps?.map((step) => step.path ?? null) ?? noSteps, [steps]),
    // Steps may share a component and must not share its state.
    activeStepNode: Step && <Step {...props} key={activeStepIndex} />,
    submitted,
    submitActiveStep: () => activeSubmit.current?.(),
  };
  return { enclosing, frame };
};

/** Binds a frame to a wizard: several forms that are shown and submitted one after the other. */
export const enhancedWizard =
  (options: WizardOptions) =>
  <Props extends Partial<WizardFrameProps>>(Frame: ComponentType<Props>) => {
    const Wizard = (props: Omit<Props, keyof WizardFrameProps>) => {
      const { enclosing, frame } = useWizard(options, props);
      return (
        <WizardContext value={enclosing}>
          <Frame {...(props as unknown as Props)} {...frame} />
        </WizardContext>
      );
    };
    return Wizard;
  };
