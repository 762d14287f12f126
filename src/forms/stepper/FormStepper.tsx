import { Children, type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import type { GetMessage } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { enterPageAnew } from '@/platform/accessibility/pageFocus';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { messageOf } from '@/platform/reporting/messageOf';
import { startRecordingScreenWithDelay, stepperScreenNameFinder } from '@/platform/sessionRecording';
import type { FormValues } from '../rules/types';
import { FormStep, type FormStepProps, StepContext, type StepHeaderProps } from './FormStep';
import type { Schema } from './schema';
import { type SchemaForm, type SchemaFormActions, useSchemaForm } from './useSchemaForm';

export type StepSchemaOptions = {
  index: number;
  height?: number | null;
  isFemale?: boolean;
  getMessage: GetMessage;
};

type FormStepperProps<Values extends FormValues> = StepHeaderProps & {
  /** The step shown first, from 0. */
  index: number;
  initialValues: Values;
  /** Called with every submitted step. A failure that it reports later is its own. */
  updateProgress: (values: Values, actions: SchemaFormActions, isLast: boolean) => unknown;
  children: ReactElement<FormStepProps> | ReactElement<FormStepProps>[];
  /** Nothing lets every value of the step pass. */
  schema: (options: StepSchemaOptions) => Schema<Values> | null | undefined;
  height?: number | null;
  isFemale?: boolean;
  setCurrentIndex?: (index: number) => void;
  /** What each step is called in session recordings. */
  routes?: Record<number, string>;
};

const RECORDING_DELAY = 700;

/** One form whose steps are shown and tested one after the other. */
export const FormStepper = <Values extends FormValues>({
  index: firstIndex,
  initialValues,
  updateProgress,
  children,
  schema,
  height,
  isFemale,
  setCurrentIndex,
  routes,
  ...header
}: FormStepperProps<Values>) => {
  const { getMessage, goBack, dismissModal } = useLocaleAndNavigation();
  const [index, setIndex] = useState(firstIndex);
  const steps = Children.toArray(children);
  const isLast = index === steps.length - 1;

  const nextStep = () => {
    if (!isLast) setIndex(index + 1);
  };
  const prevStep = () => {
    if (index > 0) setIndex(index - 1);
    else if (header.usePageHeader) goBack();
    else dismissModal();
  };

  const form = useSchemaForm<Values>({
    initialValues,
    schema: schema({ index, height, isFemale, getMessage: getMessage as GetMessage }),
    onSubmit: (values, actions) => {
      let hasMovedOn = true;
      try {
        updateProgress(values, actions, isLast);
        nextStep();
      } catch (errorObject) {
        hasMovedOn = false;
        captureErrorReport({ errorMessage: `Submitting failed, ${messageOf(errorObject)}`, errorObject });
      }
      actions.setSubmitting(false);
      actions.setStatus(hasMovedOn);
      Keyboard.dismiss();
    },
  });

  const reportStep = useEffectEvent((current: number) => {
    setCurrentIndex?.(current);
    startRecordingScreenWithDelay(stepperScreenNameFinder(current, routes), RECORDING_DELAY);
  });
  useEffect(() => {
    reportStep(index);
    enterPageAnew();
  }, [index]);

  const step = {
    ...header,
    schemaFormProps: form as unknown as SchemaForm,
    currentIndex: index,
    stepLength: steps.length,
    isFirst: index === 0,
    isLast,
    nextStep,
    prevStep,
  };
  return <StepContext value={step}>{steps[index]}</StepContext>;
};

FormStepper.FormStep = FormStep;
