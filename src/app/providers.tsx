import { type ComponentType, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { changeLocation, returnFromBanner } from '@/analytics/pageTracking';
import { pageRenderComplete } from '@/analytics/tracking';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { getMessage, hasMessage } from '@/messages/catalogue';
import { RouteKeyContext, useAppearance } from '@/navigation/appearance';
import { LocaleAndNavigationContext } from '@/navigation/localeAndNavigation';
import { startRecordingScreenWithDelay } from '@/platform/sessionRecording';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { useHasMemberGone } from '@/store/member';
import { appTheme } from '@/ui/theme/appTheme';
import { GeneralErrorCatcher } from './error/GeneralErrorCatcher';
import { createScreenNavigation } from './screenNavigation';

type ShownScreenProps = {
  componentId: string;
  /** Draws nothing of the screen until it first comes into view: the roots of the tabs. */
  unmountWhenDisappeared?: boolean;
  recordingScreenName?: string;
};

const RECORDING_DELAY = 700;

/**
 * What stands around every screen. The screen finds the texts and its moves among its properties, too;
 * there they win over equally named ones of whoever opened it.
 */
export const providersHOC = (Screen: ComponentType<never>, isOverlay = false) => {
  const AnyScreen = Screen as ComponentType<Record<string, unknown>>;

  const ProvidersWrappedComponent = (props: ShownScreenProps) => {
    const { componentId, unmountWhenDisappeared = false, recordingScreenName } = props;
    const store = useAppStore();
    const routeKey = useContext(RouteKeyContext);
    const [isVisible, setIsVisible] = useState(!unmountWhenDisappeared);
    const [{ context, reopen, follow }] = useState(() => {
      const getSituation = () => {
        const state = store.getState();
        const { isOnlineMember } = accountStandingSelector(state);
        return { isConnected: state.network.isConnected, isOnlineMember };
      };
      const navigation = createScreenNavigation(componentId, getSituation, routeKey);
      return { ...navigation, context: { getMessage, hasMessage, ...navigation.context } };
    });

    useAppearance(() => {
      reopen();
      setIsVisible(true);
      startRecordingScreenWithDelay(recordingScreenName || componentId || 'No ID', RECORDING_DELAY);
      store.dispatch(changeLocation(props));
      store.dispatch(pageRenderComplete());
    });

    useEffect(follow, [follow]);

    useEffect(() => (isOverlay ? () => store.dispatch(returnFromBanner()) : undefined), [store]);

    // A member's screen goes with the member, before it can draw or load anything from the emptied store.
    const hasMemberGone = useAppSelector(useHasMemberGone());

    if (!isVisible || (hasMemberGone && !isOverlay)) return <View style={styles.blank} />;
    return (
      <LocaleAndNavigationContext.Provider value={context}>
        <GeneralErrorCatcher isSilent={isOverlay}>
          <AnyScreen {...props} {...context} />
        </GeneralErrorCatcher>
      </LocaleAndNavigationContext.Provider>
    );
  };
  return ProvidersWrappedComponent;
};

const styles = StyleSheet.create({
  blank: { flex: 1, backgroundColor: appTheme.colors.primaryLight },
});
