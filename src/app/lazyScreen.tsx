import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LateSpinner } from '@/ui/loading/LateSpinner';
import { LoadFailure } from '@/ui/loading/LoadFailure';
import { appTheme } from '@/ui/theme/appTheme';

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
    return (
      <View style={styles.page}>
        {hasFailed ? <LoadFailure onRetry={() => setHasFailed(false)} /> : <LateSpinner />}
      </View>
    );
  };
};

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appTheme.colors.primaryLight,
  },
});
