import { userIdSelector } from '@/auth/account/accountSelectors';
import { PrivacyType } from '@/auth/profile/privacy';
import { getPrivacySettings, getProfile, updatePrivacySettings } from '@/auth/profile/profileActions';
import { getPrivacySelector } from '@/auth/profile/profileSelectors';
import type { PlainMessageKey } from '@/messages/catalogue';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { tellFailure } from '@/ui/banner/bannerActions';
import { PrivacyToggle, type PrivacyToggleProps } from './PrivacyToggle';

type Props = { privacyType: PrivacyType } & Omit<
  PrivacyToggleProps,
  'privacySettingForType' | 'subject' | 'onChange'
>;

const subjects: Partial<Record<PrivacyType, PlainMessageKey>> = {
  [PrivacyType.TOTAL_WEIGHT_LOSS]: 'settings.myProfile.progressToggle',
  [PrivacyType.AWARDS]: 'settings.myProfile.awardsToggle',
  [PrivacyType.FOLLOWS]: 'settings.myProfile.followToggle',
};

/** Always the signed-in member's setting, which the screen around it loads. */
export const PrivacyToggleContainer = ({ privacyType, ...toggle }: Props) => {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const setting = useAppSelector((state) => getPrivacySelector(state)?.[privacyType]);

  const change = async (accessLevel: number) => {
    const isTaken = await dispatch(updatePrivacySettings({ privacySetting: privacyType, accessLevel }));
    // Nobody may leave believing that something is private which isn't.
    if (!isTaken && userIdSelector(store.getState())) dispatch(tellFailure());
    await dispatch(getProfile(true));
    await dispatch(getPrivacySettings(true));
  };

  return (
    <PrivacyToggle
      {...toggle}
      privacySettingForType={setting}
      subject={subjects[privacyType]}
      onChange={(accessLevel) => change(accessLevel).catch(reportAs('Error changing a privacy setting'))}
    />
  );
};
