import { screenIds } from '@/config/screenIds';
import { isInView, navigation } from '@/navigation/layer';
import type { ModalOptions, NavigationContextValue } from '@/navigation/localeAndNavigation';
import * as moves from '@/navigation/moves';
import type { OpenableId } from '@/navigation/screens';
import { spendTouch } from '@/platform/controls/secondTap';
import { addNavigationBreadcrumb } from '@/platform/reporting/crashReporter';
import { reportAs } from '@/platform/reporting/reportAs';
import { isTabPage, startTabNavigation } from './tabs';

const GATE_TIME = 2000;

type MemberSituation = { isConnected: boolean; isOnlineMember: boolean };

/**
 * The moves of one shown screen. Each screen has a gate of its own, which a second tap finds closed. They go by
 * `key`, as another screen of the same id may have come to lie over this one.
 */
export const createScreenNavigation = (
  componentId: string,
  getSituation: () => MemberSituation,
  key = componentId,
): { context: NavigationContextValue; reopen: () => void; follow: () => () => void } => {
  let isClosed = false;
  let gateTimer: ReturnType<typeof setTimeout> | undefined;
  /** For a screen that comes back into view: the member is done with what the last tap opened. */
  const reopen = () => {
    clearTimeout(gateTimer);
    gateTimer = undefined;
  };
  /** From the screen's first drawing to its end. An answer that comes later must not move the member on. */
  const follow = () => {
    isClosed = false;
    return () => {
      isClosed = true;
    };
  };

  type Move<Args extends unknown[]> = (...args: Args) => Promise<unknown>;
  const start = <Args extends unknown[]>(move: Move<Args>, args: Args) =>
    void move(...args).catch(reportAs('Error moving between screens'));

  const gated =
    <Args extends unknown[]>(move: Move<Args>) =>
    (...args: Args): void => {
      if (isClosed || gateTimer !== undefined) return;
      gateTimer = setTimeout(reopen, GATE_TIME);
      spendTouch();
      start(move, args);
    };

  /** No tap reaches a covered screen: an answer closes it, perhaps just after the tap that covered it. */
  const closing = <Args extends unknown[]>(move: Move<Args>) => {
    const byTap = gated(move);
    return (...args: Args): void => (isClosed || isInView(key) ? byTap(...args) : start(move, args));
  };

  const leaveBreadcrumb = (to?: string) =>
    addNavigationBreadcrumb(componentId || to, to || componentId || undefined);

  const showNoNetwork = () => moves.showModal(screenIds.NO_NETWORK);

  const context: NavigationContextValue = {
    goToPage: gated(async (screenId: OpenableId, props?: moves.AnyPageOptions, hideTabs?: boolean) => {
      if (!getSituation().isConnected && screenId !== screenIds.PUBLIC) return showNoNetwork();
      await navigation.push(key, moves.pushOptions(screenId, props, hideTabs));
      leaveBreadcrumb(screenId);
    }),
    showModal: gated(
      async (screenId: OpenableId, props?: moves.AnyPageOptions, options?: ModalOptions | false) => {
        if (!getSituation().isConnected) return showNoNetwork();
        await navigation.showModal(moves.modalOptions(screenId, props, options));
        leaveBreadcrumb(screenId);
      },
    ),
    switchToTab: gated((tabIndex: number) =>
      getSituation().isConnected ? moves.switchToTab(key, tabIndex) : showNoNetwork(),
    ),
    goBack: closing(async (toRoot = false) => {
      await (toRoot ? moves.popToRoot(key) : moves.pop(key));
      leaveBreadcrumb();
    }),
    popTo: closing(async (target: string, then?: () => void) => {
      await moves.popTo(target, key);
      then?.();
    }),
    dismissModal: closing(async (target?: string, then?: () => void) => {
      await moves.dismissModal(key);
      then?.();
      if (target) leaveBreadcrumb(target);
    }),
    dismissAllModals: gated(async (then?: () => void) => {
      await moves.dismissAllModals();
      then?.();
    }),
    pop: moves.pop,
    popToRoot: async (target) => {
      await moves.popToRoot(target);
      leaveBreadcrumb();
    },
    goToTabBarScreen: (isFirstTimeLoggingIn) =>
      startTabNavigation(getSituation().isOnlineMember, isFirstTimeLoggingIn),
    goToSingleScreen: moves.goToSingleScreen,
    isTabPage,
  };
  return { context, reopen, follow };
};
