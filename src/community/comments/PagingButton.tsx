import { StyleSheet } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { NextPage } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { size } from '@/ui/theme/size';

type Props = { label: PlainMessageKey; load: Load; onPress: () => void };

/** Asks for a further page of comments or replies; when that has failed, it says so and offers it again. */
export const PagingButton = ({ label, load, onPress }: Props) =>
  load.nextPage === 'failed' || load.nextPage === 'offline' ? (
    <NextPage load={load} />
  ) : (
    <ActionButton
      type="secondary"
      text={getMessage(label)}
      disabled={load.status !== 'loaded'}
      isRunning={load.nextPage === 'loading'}
      onPress={onPress}
      style={styles.button}
    />
  );

const styles = StyleSheet.create({ button: { marginHorizontal: size(4), marginBottom: size(4) } });
