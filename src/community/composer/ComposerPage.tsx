import type { ReactNode, Ref } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { TextButton } from '@/ui/buttons/TextButton';
import { GeneralErrorMessages } from '@/ui/controls/GeneralErrorMessages';
import { AlertDialog, type AlertDialogProps } from '@/ui/dialogs/AlertDialog';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { KeyboardWrapper } from '@/ui/inputs/KeyboardWrapper';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import type { AlertKind, Composer } from './useComposer';

export type AlertTexts = Record<
  AlertKind,
  Pick<AlertDialogProps, 'title' | 'description' | 'okButtonText' | 'cancelButtonText'>
>;

export const CrossHeader = (props: {
  text: string;
  onLeftButtonPress: () => void;
  leftButtonTestID?: string;
}) => <PageHeader type={PageHeaderType.MODAL} leftButtonType={PageHeaderButtonType.CROSS} {...props} />;

type ComposerPageProps = {
  composer: Composer;
  title: string;
  alerts: AlertTexts;
  publishText: string;
  publishTestID: string;
  scrollRef: Ref<ScrollView>;
  keyboardShowing: boolean;
  children: ReactNode;
};

export const ComposerPage = ({
  composer,
  title,
  alerts,
  children,
  scrollRef,
  ...page
}: ComposerPageProps) => {
  const { bottom } = useSafeAreaInsets();
  const { alert, isSubmitting, isPublished, hasFailed } = composer;
  return (
    <View style={styles.page}>
      <CrossHeader text={title} onLeftButtonPress={composer.showCancelDialog} />
      <View style={styles.page}>
        <KeyboardWrapper ref={scrollRef}>
          <View style={styles.fields}>{children}</View>
        </KeyboardWrapper>
        {!page.keyboardShowing && (
          <View style={[styles.bar, { paddingBottom: bottom + size(3) }]}>
            {hasFailed && (
              <GeneralErrorMessages errorMessage={getMessage('general.forms.generalErrorMessage')} />
            )}
            <TextButton
              type="primary"
              text={page.publishText}
              disabled={isSubmitting || isPublished}
              useReachable
              testID={page.publishTestID}
              onPress={composer.publish}
            />
          </View>
        )}
        <LoadingOverlay visible={isSubmitting} />
      </View>
      <AlertDialog
        {...alerts[alert.kind]}
        visible={alert.isUp}
        onOkPress={composer.alertOnPress}
        onCancelPress={alert.kind === 'cancel' ? composer.hideCancelDialog : undefined}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primaryLight },
  fields: { padding: size(4), rowGap: size(3) },
  bar: {
    paddingHorizontal: size(4),
    paddingTop: size(3),
    borderTopWidth: 1,
    borderTopColor: colors.veryLightTone,
  },
});
