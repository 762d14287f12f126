import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { EmptySearchView } from '../lists/EmptySearchView';
import { colors } from '../theme/colors';
import { size } from '../theme/size';
import { LateSpinner } from './LateSpinner';
import { LoadFailure } from './LoadFailure';
import type { Load } from './useLoad';

type LoadedProps<Data> = {
  load: Pick<Load<Data>, 'status' | 'data' | 'retry'>;
  /** As a function, it is called only once the data is there. */
  children?: ReactNode | ((data: Data) => ReactNode);
  /** Stands in for the children while they load; without it a spinner does. */
  skeleton?: ReactNode;
  isEmpty?: boolean;
  /** A text or an element, for a load that has brought nothing. */
  empty?: ReactNode;
  /** In place of the plain "No internet connection." */
  offline?: ReactNode;
};

/** The one way to draw a load: waiting, failure with a retry, empty, or the children. */
export const Loaded = <Data,>({ load, children, skeleton, isEmpty, empty, offline }: LoadedProps<Data>) => {
  const { status, data, retry } = load;
  if (status === 'loading') {
    return (
      skeleton ?? (
        <View style={styles.place}>
          <LateSpinner />
        </View>
      )
    );
  }
  if (status === 'offline') return offline ?? <LoadFailure isOffline onRetry={retry} />;
  if (status === 'failed') return <LoadFailure onRetry={retry} />;
  if (!isEmpty) return typeof children === 'function' ? children(data as Data) : children;
  if (typeof empty !== 'string') return empty;
  return (
    <View style={styles.place}>
      <EmptySearchView title={empty} />
    </View>
  );
};

/** The foot of a paged list: its further page on the way, or to be tried again. */
export const NextPage = ({ load: { nextPage = 'loaded', retry } }: { load: Load }) => (
  <Loaded
    load={{ status: nextPage, retry }}
    skeleton={<ActivityIndicator color={colors.midTone} style={styles.foot} />}
  />
);

const styles = StyleSheet.create({
  place: { minHeight: size(28), paddingVertical: size(6), justifyContent: 'center' },
  foot: { paddingVertical: size(8) },
});
