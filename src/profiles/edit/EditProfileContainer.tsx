import { deleteAvatar, getAccount, updateAvatar } from '@/auth/account/accountActions';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { updateProfile } from '@/auth/profile/profileActions';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { biography as biographyRules } from '@/forms/rules/registrationValidationRules';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useLoad } from '@/ui/loading/useLoad';
import { userCoverPhotoSelector } from '../profile/profileView';
import { EditProfile } from './EditProfile';

const saveBiography =
  (biography: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (biography !== userProfileSelector(getState())?.biography)
      await dispatch(updateProfile({ biography }));
  };

const EditProfileForm = enhancedFormBinder<{ biography?: string }>(
  {
    form: formNames.EDIT_MEMBER_PROFILE,
    onSubmit: ({ biography = '' }, dispatch) => dispatch(saveBiography(biography)),
  },
  biographyRules,
)(EditProfile);

export const EditProfileContainer = () => {
  const dispatch = useAppDispatch();
  const biography = useAppSelector((state) => userProfileSelector(state)?.biography ?? '');
  return (
    <EditProfileForm
      initialValues={{ biography }}
      load={useLoad(() => getAccount(), [])}
      userAccount={useAppSelector(userAccountSelector)}
      userCoverPhoto={useAppSelector(userCoverPhotoSelector)}
      updateAvatar={(base64) => dispatch(updateAvatar(base64))}
      deleteAvatar={() => dispatch(deleteAvatar())}
    />
  );
};
