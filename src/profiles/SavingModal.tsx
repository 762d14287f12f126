import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import type { Write } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { WriteFailure } from './WriteFailure';

type Props = { title: string; saveText: string; save: Write; children: ReactNode };

/** A modal that saves from its header, and keeps the member's choice on show when that fails. */
export const SavingModal = ({ title, saveText, save, children }: Props) => (
  <View style={appTheme.baseStyle.pageContainer}>
    <PageHeader
      type={PageHeaderType.MODAL}
      leftButtonType={PageHeaderButtonType.CROSS}
      text={title}
      rightButtonText={saveText}
      onRightButtonPress={() => save.run()}
      isDisabled={save.isPending}
    />
    <View style={styles.body}>
      {save.status === 'failed' && <WriteFailure />}
      {children}
      <LoadingOverlay visible={save.isPending} />
    </View>
  </View>
);

const styles = StyleSheet.create({ body: { flex: 1 } });
