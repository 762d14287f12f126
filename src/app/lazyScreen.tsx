import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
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

/** A screen whose code is read when it is first shown. */
export const lazyScreen = (load: () => Promise<ComponentType<never>>): ComponentType<never> => {
  const Screen = lazy(async () => ({ default: (await load()) as ComponentType<object> }));
  return (props: object) => (
    <Suspense fallback={<Loading />}>
      <Screen {...props} />
    </Suspense>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primaryLight },
});
