/*
 * Loads the lesson and then runs it, deciding where the member starts, what is saved and when they
 * may leave. The outer component covers waiting and failure, and hands over to `OpenLesson` once
 * there is data. Turning pages saves chapters in the background, while finishing saves the last
 * chapter, records the completion and then leaves. A member who has to finish gets a way out when
 * something fails, takes too long or the connection drops.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { reportAs } from '@/platform/reporting/reportAs';
import type { AppThunk } from '@/store/types';
import { Loaded } from '@/ui/loading/Loaded';
import { Spinner } from '@/ui/loading/Spinner';
import { useIsOverdue } from '@/ui/loading/useIsOverdue';
import { useLoad } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { useReachable } from '@/ui/network/useReachable';
import { appTheme } from '@/ui/theme/appTheme';
import { buildPageList, resumeIndex } from './pageList';
import { LessonHeader } from './pager/LessonHeader';
import { StepsToSuccess } from './pager/StepsToSuccess';
import { type Lesson, openLesson } from './progressKeeper';
import { VITTARA_ESSENTIALS } from './records';
import { type Completion, recordCompletion } from './stepsToSuccessActions';

type Props = {
  /** The member has to finish, for as long as the club's services let them. */
  isExitingFlowDisabled?: boolean;
  isRejoiningMember?: boolean;
  /** Called once the lesson has been completed for the first time. */
  updateStartScreen?: () => void;
};

const completeModule =
  ({ keeper }: Lesson, lastChapterId: number): AppThunk<Promise<Completion | false>> =>
  async (dispatch) => {
    // The service's answer decides, not the chapters counted here. The completion is recorded only
    // after a save that comes back complete.
    if ((await keeper.save(lastChapterId))?.isComplete) return dispatch(recordCompletion());
    captureErrorReport({ errorMessage: 'Error completing S2S progress' });
    // Resolving to false makes the write count as failed, so a 200 that lacks `isComplete` shows
    // the same error line as a refused save.
    return false;
  };

type OpenProps = Props & { lesson: Lesson; isReachable: boolean; leave: () => void };

const OpenLesson = ({ lesson, leave, isReachable, isExitingFlowDisabled, updateStartScreen }: OpenProps) => {
  const { module, progress, isEndPending, keeper } = lesson;
  const pages = buildPageList(module);
  const [hasFailed, setHasFailed] = useState(false);

  const completion = useWrite((chapterId: number) => completeModule(lesson, chapterId), {
    reportAs: 'Error posting HAS_COMPLETED_S2S userEvent',
    failure: 'shownByScreen',
    // This is not reset by a later attempt, so after one failure the member can leave even while a
    // retry is running.
    onFailed: () => setHasFailed(true),
    // Leaves after a repeated finish as well, but the start screen is told only of the first one.
    onDone: (result) => {
      leave();
      if (result === 'firstTime') updateStartScreen?.();
    },
  });

  const isOverdue = useIsOverdue(completion.isPending);
  const hasEnd = !!module.furtherInformation;
  // All five conditions must hold to keep the member in. Without further information there is no
  // closing page to finish on, so such a module must not hold anyone.
  const mustStay = isExitingFlowDisabled && hasEnd && isReachable && !hasFailed && !isOverdue;

  // A chapter whose save failed is tried again as the screen opens and closes, and when the connection returns.
  useEffect(() => {
    // Runs on mount and whenever the connection changes, and does nothing while offline.
    if (isReachable) keeper.catchUp();
  }, [keeper, isReachable]);
  // The effect returns `catchUp` as its cleanup, so this one runs when the screen closes, not when
  // it opens.
  useEffect(() => keeper.catchUp, [keeper]);

  // Who comes back with every chapter done lacks only the last press.
  const isOnlyUnrecorded = hasEnd && (isEndPending || (isExitingFlowDisabled && progress?.isComplete));
  // Otherwise the start is the first page of the first open chapter: with chapters of 4, 5 and 3
  // pages and only the first done, index 4. `void` drops the promise of a chapter save, so turning
  // the page doesn't wait for it.
  return (
    <StepsToSuccess
      pages={pages}
      startIndex={isOnlyUnrecorded ? pages.length - 1 : resumeIndex(progress, module)}
      saveChapter={(chapterId) => void keeper.save(chapterId)}
      complete={completion.run}
      completion={completion.status}
      leave={mustStay ? undefined : leave}
    />
  );
};

export const StepsToSuccessContainer = (props: Props) => {
  const { goBack, popToRoot } = useLocaleAndNavigation();
  const load = useLoad(() => openLesson(VITTARA_ESSENTIALS), []);
  const isReachable = useReachable(true);
  const isLoading = load.status === 'loading';
  const isOverdue = useIsOverdue(isLoading);
  const leave = () => {
    if (props.isRejoiningMember) popToRoot(screenIds.HOME).catch(reportAs('Error leaving the lesson'));
    else goBack();
  };

  // The data is checked before the load's status, so a lesson that is there is shown whatever the
  // status says.
  if (load.data) return <OpenLesson {...props} lesson={load.data} isReachable={isReachable} leave={leave} />;
  // The cross is withheld from a forced member only while the load is running in time. A failed or
  // overdue load brings it back, so nobody is held at the spinner.
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <LessonHeader leave={props.isExitingFlowDisabled && isLoading && !isOverdue ? undefined : leave} />
      <View style={styles.waiting}>
        <Loaded load={load} skeleton={<Spinner />} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
