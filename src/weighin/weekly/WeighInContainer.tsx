/*
 * Runs the weekly weigh-in as a wizard over a table of routes, a full one for ordinary members and
 * a shorter one for pregnant members. The screen loads the current weigh-in first and mounts the
 * wizard only when that has succeeded. The wizard then hands the active step to the frame, which
 * combines it with the table and the store to tell the page around it what to show and whether
 * Next may be pressed. Leaving the screen, at whatever point, dispatches the forgetting of a
 * finished weigh-in.
 */
import { type ComponentType, useEffect } from 'react';
import { View } from 'react-native';
import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { currentWeightSelector, isAtTargetSelector } from '@/auth/profile/profileSelectors';
import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { formNames } from '@/forms/tables/formNames';
import { enhancedWizard, type WizardFrameProps } from '@/forms/wizard/enhancedWizard';
import { WizardRoutingAdapter } from '@/forms/wizard/WizardRoutingAdapter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PageHeader } from '@/ui/header/PageHeader';
import { Loaded } from '@/ui/loading/Loaded';
import { useLoad } from '@/ui/loading/useLoad';
import { appTheme } from '@/ui/theme/appTheme';
import { isNextStepDisabledSelector } from '../stepSelectors';
import { forgetFinishedWeighIn, getCurrentWeighInWithRoutes } from './openWeighIn';
import { useCloseWeighIn, type WeighInOrigin } from './useCloseWeighIn';
import { WeighIn } from './WeighIn';
import { pregnantRoutes, routes, type WeighInRoute } from './weighInRoutes';

type WizardProps = { table: WeighInRoute[]; onClose: () => void };

const Frame = ({
  table,
  onClose,
  activeStepIndex,
  activeStepNode,
  submitted,
  submitActiveStep,
}: WizardProps & WizardFrameProps) => {
  const dispatch = useAppDispatch();
  // Compared by identity, so the wizard has to be given the `routes` array itself. A copy would be
  // treated like the pregnant table, without the check on the connection and with another count of
  // bars.
  const isOrdinary = table === routes;
  const lastPage = table.length - 1;
  // When no step is active the last page stands in, so there is still a form and a bar to show.
  // Next is disabled separately in that case.
  const page = activeStepIndex ?? lastPage;
  const form = table[page]?.formName ?? '';
  // Ordinary members also need a connection before Next is enabled; for the pregnant table this
  // isn't asked here.
  const isHeldUp = useAppSelector(
    (state) =>
      isNextStepDisabledSelector(state, { activeStepIndex }) || (isOrdinary && !state.network.isConnected),
  );
  // The form may not be in the store yet, and the comparison with true makes that count as not
  // submitting.
  const childSubmitting = useAppSelector((state) => state.form[form]?.submitting === true);
  // Also when the member has finished the week on another device meanwhile.
  const hasNoStepLeft = useAppSelector(
    (state) => !childSubmitting && table.every(({ isDisabled }) => isDisabled(() => state)),
  );
  // What went wrong during an earlier visit isn't told again.
  useEffect(() => {
    dispatch(clearValidation(form));
  }, [dispatch, form]);

  // In the ordinary table pages 0 and 1 both give bar 0 and page 2 gives bar 1, so there is one
  // bar fewer than there are pages. The pregnant table has a bar for each page.
  return (
    <WeighIn
      activeStepIndex={activeStepIndex}
      isLastStep={page === lastPage}
      // Not every week has awards, so their page shares the weight's bar.
      bar={isOrdinary ? Math.max(0, page - 1) : page}
      bars={isOrdinary ? table.length - 1 : table.length}
      currentWeight={useAppSelector(currentWeightSelector)}
      weightUnit={useAppSelector(weightUnitSelector)}
      isAtTarget={useAppSelector(isAtTargetSelector)}
      isNextStepDisabled={isHeldUp || childSubmitting || activeStepIndex === null}
      childSubmitting={childSubmitting}
      isComplete={submitted || hasNoStepLeft}
      onNext={() => {
        // The old message goes before the new attempt starts; clearing afterwards could wipe out
        // the message that this attempt brings.
        dispatch(clearValidation(form));
        void submitActiveStep();
      }}
      onClose={onClose}
    >
      {/* No step can open any more; the last one stays to be seen behind the notice. */}
      {hasNoStepLeft && page < lastPage ? null : activeStepNode}
    </WeighIn>
  );
};

const wizardOver = (steps: WeighInRoute[], destroyOnUnmount: boolean) =>
  enhancedWizard({
    name: formNames.WI_WEIGH_IN,
    routingAdapter: new WizardRoutingAdapter({ steps }),
    destroyOnUnmount,
  })(Frame);

/**
 * Both wizards are made once, outside any component, because a new component type on each render
 * would remount the steps. The ordinary one keeps its state after unmounting, so a member can
 * leave and return to the same step; the pregnant one doesn't.
 */
const OrdinaryWeighIn = wizardOver(routes, false);
const PregnantWeighIn = wizardOver(pregnantRoutes, true);

type ScreenProps = WeighInOrigin & { table: WeighInRoute[]; Wizard: ComponentType<WizardProps> };

const WeighInScreen = ({ table, Wizard, ...origin }: ScreenProps) => {
  const dispatch = useAppDispatch();
  const close = useCloseWeighIn(origin);
  // Nothing is listed as a dependency, which is enough because each container passes a fixed
  // table.
  const load = useLoad(() => getCurrentWeighInWithRoutes(table), []);
  // The effect does nothing on opening. It returns the function that dispatches, and that one runs
  // when the screen goes.
  useEffect(() => () => dispatch(forgetFinishedWeighIn()), [dispatch]);

  if (load.status === 'loaded') return <Wizard table={table} onClose={close} />;
  // Shown while loading and also when loading failed, with a header of its own so that the member
  // can still go back.
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <PageHeader type="subPage" leftButtonType="back" onLeftButtonPress={close}>
        <View />
      </PageHeader>
      <Loaded load={load} />
    </View>
  );
};

export const WeighInContainer = (origin: WeighInOrigin) => (
  <WeighInScreen {...origin} table={routes} Wizard={OrdinaryWeighIn} />
);

/** The weight and a confirmation: no awards, mood, feedback or commitment. */
export const PregnantWeighInContainer = (origin: WeighInOrigin) => (
  <WeighInScreen {...origin} table={pregnantRoutes} Wizard={PregnantWeighIn} />
);
