import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LateSpinner } from '@/ui/loading/LateSpinner';
import { LoadFailure } from '@/ui/loading/LoadFailure';
import { appTheme } from '@/ui/theme/appTheme';

type Chunk = { screens: Record<string, unknown> };

/**
 * The screens of one feature, by key. Its code is asked for when the first of them is shown; without a
 * connection a browser can't fetch it, and offers to retry.
 */
export const lazyScreens = (find: () => Chunk | Promise<Chunk>) => {
  let found: Chunk | Promise<Chunk> | undefined;
  const ask = () => {
    found ??= find();
    return found;
  };

  return (key: string): ComponentType<never> =>
    (props: object) => {
      const [chunk, setChunk] = useState<Chunk | Promise<Chunk> | 'failed'>(ask);
      useEffect(() => {
        if (chunk === 'failed' || 'screens' in chunk) return;
        chunk.then(
          (loaded) => {
            found = loaded;
            setChunk(loaded);
          },
          () => {
            found = undefined;
            setChunk('failed');
          },
        );
      }, [chunk]);

      if (chunk !== 'failed' && 'screens' in chunk) {
        const Screen = chunk.screens[key] as ComponentType<object>;
        return <Screen {...props} />;
      }
      return (
        <View style={styles.page}>
          {chunk === 'failed' ? <LoadFailure onRetry={() => setChunk(ask())} /> : <LateSpinner />}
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
