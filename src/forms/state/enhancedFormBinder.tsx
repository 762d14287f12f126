import {
  type ComponentType,
  useContext,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
} from 'react';
import { shallowEqual } from 'react-redux';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { useIsShown } from '@/ui/dialogs/useIsShown';
import type { FieldMessage } from '@/ui/inputs/fieldProps';
import type { FormValidationConfig, FormValues } from '../rules/types';
import { WizardContext } from '../wizard/WizardContext';
import { wizardStepMount } from '../wizard/wizardFormActions';
import { type SubmitFormOptions, submitForm, validateForm } from './enhancedFormActions';
import { destroyEnhancedForm, registerForm } from './enhancedFormActionTypes';
import { FormContext } from './FormContext';
import { changeField, destroyForm, initializeForm, resetForm, stopSubmit } from './formState';

export type FormBinderOptions<Values, Props, Result> = {
  /**
   * Every opening has its own form by this name, unless what is typed is kept. Else the screen's `form` property
   * names one that other screens and actions share.
   */
  form?: string;
  onSubmit?: SubmitFormOptions<Values, Props, Result>['submitHandler'];
  onSubmitSuccess?: SubmitFormOptions<Values, Props, Result>['submitSuccessHandler'];
  generalErrorMessage?: FieldMessage;
  /** False keeps what was typed when the screen closes. A wizard's steps keep it as long as the wizard. */
  destroyOnUnmount?: boolean;
  initialValues?: FormValues;
  /** Takes the initial values again whenever they change. */
  enableReinitialize?: boolean;
  keepDirtyOnReinitialize?: boolean;
};

/** What a bound screen gets. */
export type BoundFormProps = {
  form: string;
  handleSubmit: () => Promise<unknown>;
  submitting: boolean;
  submitSucceeded: boolean;
  submitFailed: boolean;
  change: (field: string, value: unknown) => void;
  reset: () => void;
  initialize: (values: FormValues) => void;
};

type BinderProps = { form?: string; initialValues?: FormValues };

/** A form's key in the store: its name, unless that is what a screen below or a kept form goes by. */
const useFormKey = (name: string, isOwn: boolean) => {
  const store = useAppStore();
  const id = useId();
  const [isTaken] = useState(() => isOwn && store.getState().form[name]?.isInitialized === true);
  return isTaken ? name + id : name;
};

/** Runs the form's rules for the fields that an event has marked, without drawing the screen again. */
const MarkedFieldsValidator = ({ form, rules }: { form: string; rules: FormValidationConfig }) => {
  const dispatch = useAppDispatch();
  const marked = useAppSelector((state) => state.enhancedForm.validation[form]?.shouldValidate);
  useEffect(() => {
    if (!marked?.length) return;
    dispatch(validateForm(rules, form, marked)).catch(reportAs(`Error validating form ${form}`));
  }, [dispatch, form, rules, marked]);
  return null;
};

type ReinitializeOptions = { enableReinitialize?: boolean; keepDirtyOnReinitialize?: boolean };

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** Fills the form before its fields are drawn. */
const useInitialValues = (
  form: string,
  initialValues: FormValues = noValues,
  { enableReinitialize = false, keepDirtyOnReinitialize = false }: ReinitializeOptions,
) => {
  const store = useAppStore();
  const [isReady, setIsReady] = useState(false);
  const initialize = useEffectEvent(() => {
    const entry = store.getState().form[form];
    if (!entry?.isInitialized) {
      store.dispatch(initializeForm(form, initialValues, true));
    } else if (enableReinitialize && !(isReady && isSame(entry.initial, initialValues))) {
      store.dispatch(initializeForm(form, initialValues, keepDirtyOnReinitialize));
    }
    setIsReady(true);
  });
  const followed = enableReinitialize ? initialValues : undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again when what it follows changes
  useLayoutEffect(() => initialize(), [form, followed]);
  return isReady;
};

const noValues: FormValues = {};
const noRules: FormValidationConfig = {};

/** Binds a screen to a form kept in the store, with the rules of its fields. */
export const enhancedFormBinder =
  <Values = FormValues, Props extends object = object, Result = unknown>(
    options: FormBinderOptions<Values, Props, Result> = {},
    rules: FormValidationConfig = noRules,
  ) =>
  <ScreenProps extends Partial<BoundFormProps>>(Screen: ComponentType<ScreenProps>) => {
    type OuterProps = Omit<ScreenProps, keyof BoundFormProps> & BinderProps;

    const BoundForm = (props: OuterProps) => {
      const name = options.form ?? props.form;
      if (!name) throw new Error('A bound form needs a name');
      const dispatch = useAppDispatch();
      const wizard = useContext(WizardContext);
      const isKept = !(options.destroyOnUnmount ?? !wizard);
      const form = useFormKey(name, options.form !== undefined && !isKept);
      const isShown = useIsShown();
      const isReady = useInitialValues(form, props.initialValues ?? options.initialValues, options);
      const status = useAppSelector(({ form: forms }) => {
        const { submitting = false, submitSucceeded = false, submitFailed = false } = forms[form] ?? {};
        return { submitting, submitSucceeded, submitFailed };
      }, shallowEqual);

      const mount = useEffectEvent(() => {
        dispatch(registerForm(form, rules, wizard?.wizardName));
        if (wizard) dispatch(wizardStepMount(form, wizard.wizardName, wizard.routingAdapter));
      });
      useEffect(() => {
        mount();
        return () => {
          // A kept form is not to wait for what this opening sent.
          if (isKept) return void dispatch(stopSubmit(form));
          dispatch(destroyForm(form));
          dispatch(destroyEnhancedForm(form));
        };
      }, [dispatch, form, isKept]);

      const handleSubmit = () =>
        dispatch(
          submitForm({
            form,
            validation: rules,
            formProps: props as unknown as Props,
            submitHandler: options.onSubmit,
            submitSuccessHandler: options.onSubmitSuccess,
            generalErrorMessage: options.generalErrorMessage,
            wizardRoutingAdapter: wizard?.routingAdapter,
            isWizardStep: wizard !== null,
            isOpen: isShown,
          }),
        ).catch(reportAs(`Error submitting form ${form}`));
      const submitFromWizard = useEffectEvent(handleSubmit);
      const setActiveSubmit = wizard?.setActiveSubmit;
      useEffect(() => {
        setActiveSubmit?.(() => submitFromWizard());
        return () => setActiveSubmit?.(null);
      }, [setActiveSubmit]);

      if (!isReady) return null;
      const bound: BoundFormProps = {
        form,
        handleSubmit,
        ...status,
        change: (field, value) => dispatch(changeField(form, field, value)),
        reset: () => dispatch(resetForm(form)),
        initialize: (values) => dispatch(initializeForm(form, values)),
      };
      return (
        <FormContext value={{ form }}>
          <MarkedFieldsValidator form={form} rules={rules} />
          <Screen {...(props as unknown as ScreenProps)} {...bound} />
        </FormContext>
      );
    };
    return BoundForm;
  };
