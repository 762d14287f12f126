import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LoadFailure } from '../ui/content/LoadFailure';
import { appTheme } from '../ui/theme/appTheme';

const { colors } = appTheme;

/** Phones have the screen within a frame: only a browser on a slow line gets to see the spinner. */
const SPINNER_WAIT = 300;

const Loading = () => {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SPINNER_WAIT);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.page}>{isSlow && <ActivityIndicator color={colors.darkTone} />}</View>;
};

/** A screen whose code is at hand, but not evaluated before it is first shown. */
export const readyScreen =
  <Props extends object>(find: () => ComponentType<Props>): ComponentType<Props> =>
  (props) => {
    const Screen = find();
    return <Screen {...props} />;
  };

/** A screen whose code is read when it is first shown. Without a connection a browser can't; it may retry. */
export const lazyScreen = (load: () => Promise<ComponentType<never>>): ComponentType<never> => {
  let loaded: ComponentType<object> | undefined;
  return (props: object) => {
    const [Screen, setScreen] = useState(() => loaded);
    const [hasFailed, setHasFailed] = useState(false);
    useEffect(() => {
      if (Screen || hasFailed) return;
      load().then(
        (screen) => {
          loaded = screen as ComponentType<object>;
          setScreen(() => loaded);
        },
        () => setHasFailed(true),
      );
    }, [Screen, hasFailed]);

    if (Screen) return <Screen {...props} />;
    if (!hasFailed) return <Loading />;
    return (
      <View style={styles.page}>
        <LoadFailure onRetry={() => setHasFailed(false)} />
      </View>
    );
  };
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primaryLight },
});
