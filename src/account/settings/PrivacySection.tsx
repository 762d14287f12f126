import { View } from 'react-native';
import { PrivacyType } from '@/auth/profile/privacy';
import { getPrivacySettings } from '@/auth/profile/profileActions';
import { getPrivacySelector } from '@/auth/profile/profileSelectors';
import { PrivacyToggleContainer } from '@/common/awards/privacy/PrivacyToggleContainer';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/loading/Loaded';
import { useLoad } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { Paragraph, SubHeading } from '../pageTexts';

const choices = [
  {
    type: PrivacyType.TOTAL_WEIGHT_LOSS,
    subject: 'progress',
    toggle: 'progress',
    testID: testIds.TOTAL_LOSS_PRIVACY_TOGGLE,
  },
  { type: PrivacyType.AWARDS, subject: 'awards', toggle: 'awards', testID: testIds.AWARDS_PRIVACY_TOGGLE },
  {
    type: PrivacyType.FOLLOWS,
    subject: 'community',
    toggle: 'follow',
    testID: testIds.FOLLOWS_PRIVACY_TOGGLE,
  },
] as const;

export const PrivacySection = ({ userId, isOnlineMember }: { userId: string; isOnlineMember: boolean }) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const load = useLoad(() => getPrivacySettings(true), [], { failsIf: (answer) => !answer });
  const isStored = useAppSelector((state) => getPrivacySelector(state) !== null);
  const offered = choices.filter(({ type }) => isOnlineMember || type !== PrivacyType.FOLLOWS);
  return (
    <>
      <Paragraph id="settings.myProfile.titleDescription" />
      <Loaded load={isStored ? { ...load, status: 'loaded' } : load}>
        {offered.map(({ type, subject, toggle, testID }) => (
          <View key={type}>
            <SubHeading id={`settings.myProfile.${subject}Header`} />
            <Paragraph id={`settings.myProfile.${subject}Description`} />
            <PrivacyToggleContainer
              privacyType={type}
              switchTitle={getMessage(`settings.myProfile.${toggle}Toggle`)}
              testID={testID}
            />
          </View>
        ))}
      </Loaded>
      <Paragraph id="settings.myProfile.viewAsMemberText" />
      <TextButton
        type="primary"
        text={getMessage('settings.myProfile.viewAsMember')}
        accessibilityLabel={getMessage('settings.myProfile.viewAsMember')}
        testID={testIds.PROFILE_PREVIEW_BUTTON}
        onPress={() => goToPage(screenIds.PROFILE_PREVIEW, { passProps: { userId, isOnlineMember } })}
      />
    </>
  );
};
