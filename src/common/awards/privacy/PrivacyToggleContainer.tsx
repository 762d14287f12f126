import type { PrivacyType } from '@/auth/profile/privacy';
import { getPrivacySettings, getProfile, updatePrivacySettings } from '@/auth/profile/profileActions';
import { getPrivacySelector } from '@/auth/profile/profileSelectors';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PrivacyToggle, type PrivacyToggleProps } from './PrivacyToggle';

type Props = { privacyType: PrivacyType } & Omit<PrivacyToggleProps, 'privacySettingForType' | 'onChange'>;

/** Always the signed-in member's setting, which the screen around it loads. */
export const PrivacyToggleContainer = ({ privacyType, ...toggle }: Props) => {
  const dispatch = useAppDispatch();
  const setting = useAppSelector((state) => getPrivacySelector(state)?.[privacyType]);

  const change = async (accessLevel: number) => {
    await dispatch(updatePrivacySettings({ privacySetting: privacyType, accessLevel }));
    await dispatch(getProfile(true));
    await dispatch(getPrivacySettings(true));
  };

  return (
    <PrivacyToggle
      {...toggle}
      privacySettingForType={setting}
      onChange={(accessLevel) => change(accessLevel).catch(reportAs('Error changing a privacy setting'))}
    />
  );
};
