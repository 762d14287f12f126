import { useEffect, useEffectEvent, useState } from 'react';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { promptForTrackingConsent } from '@/auth/landing/askForConsent';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { screenIds } from '@/config/screenIds';
import { goToPage } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppStore } from '@/store/hooks';
import { ConfirmEmailPromptContainer } from './ConfirmEmailPromptContainer';
import { shouldShowConfirmEmailModalToday } from './confirmEmailDates';
import { findLearningRoute } from './learningRoute';
import { SmartPromptContainer } from './SmartPromptContainer';
import { updateSmartPromptTriggers } from './smartPromptTriggers';

/** Lets a finished lesson's screen leave first. */
const AFTER_LESSON = 200;

type Check = 'rejoin' | 'learning' | 'consent' | 'emailCheck' | 'smartCheck';
/** While `waiting`, a lesson or a fading prompt moves the chain on, or nothing does. */
type Stage = Check | 'confirmEmail' | 'smartPrompt' | 'waiting';
/** Gives the stage that follows, if the chain goes on by itself. */
type Step = () => Promise<Stage | undefined>;

/**
 * What a member meets first, one thing at a time and once for each start. While `isHeld`, as the member is
 * elsewhere or on the tour, no step begins and no prompt shows.
 */
export const StartUpPrompts = ({ isHeld }: { isHeld: boolean }) => {
  const store = useAppStore();
  const [stage, setStage] = useState<Stage>('rejoin');

  const updateStartScreen = () => void setTimeout(() => setStage('emailCheck'), AFTER_LESSON);

  const redirectToStepsToSuccess: Step = async () => {
    const route = await store.dispatch(findLearningRoute());
    if (!route) return 'consent';
    // Past the screen's gate, which a tap just before would have closed.
    if (route.to === 'rejoining') {
      const { memberLapsedLessThan4Weeks } = route;
      await goToPage(screenIds.HOME, screenIds.REJOINING_MEMBER_FINALTHING, {
        passProps: { updateStartScreen, memberLapsedLessThan4Weeks },
      });
    } else {
      await goToPage(screenIds.HOME, screenIds.STEPS_TO_SUCCESS, {
        passProps: { updateStartScreen, isExitingFlowDisabled: true },
      });
    }
    return undefined;
  };

  const initConsent: Step = async () => ((await promptForTrackingConsent()) ? undefined : 'emailCheck');

  const showEmailCheck: Step = async () => {
    const account = userAccountSelector(store.getState());
    const isDue = account?.emailConfirmed === false && (await shouldShowConfirmEmailModalToday(account.id));
    return isDue ? 'confirmEmail' : 'smartCheck';
  };

  const showSmartPrompt: Step = async () => {
    const profile = userProfileSelector(store.getState());
    return profile && (await updateSmartPromptTriggers(profile)) ? 'smartPrompt' : undefined;
  };

  const checks: Record<Check, Step> = {
    rejoin: async () => {
      const state = store.getState();
      const hasLapsed = userAccountSelector(state) && accountStandingSelector(state).accountType === 'public';
      if (hasLapsed) await goToPage(screenIds.HOME, screenIds.REJOINING_MEMBER);
      return 'learning';
    },
    learning: redirectToStepsToSuccess,
    consent: initConsent,
    emailCheck: showEmailCheck,
    smartCheck: showSmartPrompt,
  };

  const run = useEffectEvent((due: Stage) => {
    if (!(due in checks)) return;
    setStage('waiting');
    checks[due as Check]()
      .then((next) => next && setStage(next))
      .catch(reportAs('Error in the start-up prompts @Home'));
  });
  useEffect(() => {
    if (!isHeld) run(stage);
  }, [stage, isHeld]);

  /** The answer to an e-mail sent again may come when the next prompt is up. */
  const close = (prompt: Stage) => () => setStage((now) => (now === prompt ? 'waiting' : now));
  return (
    <>
      <ConfirmEmailPromptContainer
        visible={stage === 'confirmEmail' && !isHeld}
        closeModal={close('confirmEmail')}
        onModalHide={() => setStage((now) => (now === 'waiting' ? 'smartCheck' : now))}
      />
      <SmartPromptContainer visible={stage === 'smartPrompt' && !isHeld} onClose={close('smartPrompt')} />
    </>
  );
};
