import { Keyboard, StyleSheet, View } from 'react-native';
import type { AccountRecord } from '@/auth/account/records';
import { screenIds } from '@/config/screenIds';
import { ConnectedFormErrorMessages } from '@/forms/fields/ConnectedFormErrorMessages';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { TextArea } from '@/forms/fields/TextArea';
import type { BoundFormProps } from '@/forms/state/enhancedFormBinder';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { KeyboardWrapper } from '@/ui/inputs/KeyboardWrapper';
import { Loaded } from '@/ui/loading/Loaded';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import type { Load } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { AvatarOperations } from '../avatar/avatarOperations';
import { BackHeader } from '../BackHeader';
import { BigAvatar } from '../head/BigAvatar';
import { CoverPhoto } from '../head/CoverPhoto';
import { EditPictureButton } from '../head/EditPictureButton';
import { WriteFailure } from '../WriteFailure';

export const EditProfileFormField = {
  BIOGRAPHY: 'biography',
  PRIVACY: 'privacy',
  USERNAME: 'username',
} as const;

const maxBiographyCharacterCount = 140;
const fields = [EditProfileFormField.BIOGRAPHY];

type Props = BoundFormProps &
  AvatarOperations & { userAccount: AccountRecord | null; userCoverPhoto: string; load: Load };

export const EditProfile = ({
  userAccount,
  userCoverPhoto,
  load,
  updateAvatar,
  deleteAvatar,
  handleSubmit,
  submitting,
  submitSucceeded,
  submitFailed,
}: Props) => {
  const { getMessage, goBack, showModal } = useLocaleAndNavigation();
  const { run: submit } = useWrite(handleSubmit, { failure: 'shownByScreen' });
  const save = () => {
    Keyboard.dismiss();
    submit();
  };

  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <BackHeader
        text={getMessage('editProfile.headerText')}
        rightButtonText={getMessage('editProfile.submit')}
        onRightButtonPress={save}
        isDisabled={submitting}
      />
      <View style={styles.body}>
        {submitFailed && !submitting && !submitSucceeded && <WriteFailure />}
        {userAccount ? (
          <KeyboardWrapper>
            <CoverPhoto uri={userCoverPhoto} />
            <EditPictureButton
              accessibilityLabel={getMessage('editProfile.a11y.editCoverPhoto')}
              style={styles.coverButton}
              onPress={() => showModal(screenIds.COVER_PHOTO_PICKER, { passProps: { userCoverPhoto } })}
            />
            <BigAvatar
              isEditable
              avatar={userAccount.avatar}
              updateAvatar={updateAvatar}
              deleteAvatar={deleteAvatar}
            />
            <View style={styles.form}>
              <EnhancedField
                name={EditProfileFormField.BIOGRAPHY}
                component={TextArea}
                multiline
                charLimit={maxBiographyCharacterCount}
                placeholder={getMessage('editProfile.biographyPlaceholder')}
                accessibilityLabel={getMessage('editProfile.a11y.biography')}
                accessibilityHint={getMessage('editProfile.a11y.biographyHint')}
                testID={testIds.EDIT_BIOGRAPHY_FIELD}
              />
              <ConnectedFormErrorMessages fields={fields} />
            </View>
          </KeyboardWrapper>
        ) : (
          <Loaded load={load} />
        )}
        <LoadingOverlay visible={submitting} />
      </View>
      <AlertDialog
        visible={submitSucceeded}
        title={getMessage('editProfile.dialog.success.title')}
        description={getMessage('editProfile.dialog.success.description')}
        okButtonText={getMessage('editProfile.dialog.success.ok')}
        onOkPress={() => goBack()}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1 },
  coverButton: { top: size(4), right: size(4) },
  form: { paddingHorizontal: size(4), paddingBottom: size(24) },
});
