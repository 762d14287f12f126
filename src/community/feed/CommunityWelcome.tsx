import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { userEventTypes } from '@/auth/account/memberTables';
import { submitEvent } from '@/auth/profile/profileActions';
import { isGuidelinesShown } from '@/auth/session/communityGuidelinesPreference';
import { screenIds } from '@/config/screenIds';
import { useAppearance, useIsInView } from '@/navigation/appearance';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { useLoad } from '@/ui/loading/useLoad';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useUserEvent } from './useUserEvent';

const { baseStyle, images } = appTheme;
const { CLOSED_COMMUNITY_GROUPS_POPUP, AUTO_ENROLLED_INTO_COMMUNITY_GROUPS } = userEventTypes;

/** Opens the guidelines once per sign-in, and tells when they are out of the way. */
const useGuidelines = () => {
  const isInView = useIsInView();
  const { showModal } = useLocaleAndNavigation();
  const { status, data } = useLoad(async () => ({ isShown: await isGuidelinesShown() }), []);
  const [stage, setStage] = useState<'unopened' | 'open' | 'closed'>('unopened');
  useAppearance(() => setStage((last) => (last === 'open' ? 'closed' : last)));

  const isDue = data?.isShown === false && stage === 'unopened' && isInView;
  const open = useEffectEvent(() => {
    setStage('open');
    showModal(screenIds.COMMUNITY_GUIDELINES, { passProps: { isModal: true } });
  });
  useEffect(() => {
    if (isDue) open();
  }, [isDue]);
  return status === 'failed' || data?.isShown || stage === 'closed';
};

/** What a first visit is met with: the guidelines, and after them a word about groups. */
export const CommunityWelcome = () => {
  const { getMessage } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const areGuidelinesOver = useGuidelines();
  const isAutoEnrolled = useUserEvent(AUTO_ENROLLED_INTO_COMMUNITY_GROUPS);
  const wasClosedBefore = useUserEvent(CLOSED_COMMUNITY_GROUPS_POPUP);
  const [isClosed, setIsClosed] = useState(false);
  const submitGroupAlert = () => {
    setIsClosed(true);
    void dispatch(submitEvent(CLOSED_COMMUNITY_GROUPS_POPUP));
  };

  return (
    <AlertDialog
      visible={Boolean(areGuidelinesOver && wasClosedBefore === false && !isClosed)}
      icon={<Image source={images.exploreOurCommunity} resizeMode="contain" style={styles.picture} />}
      iconStyle={styles.title}
      description={getMessage('communityOverview.alert.description')}
      includesSecondDescription={isAutoEnrolled}
      secondDescription={
        <Text style={baseStyle.primaryOriginalBold}>
          {getMessage('communityOverview.alert.autoEnrolled')}
        </Text>
      }
      okButtonText={getMessage('communityOverview.alert.confirm')}
      onOkPress={submitGroupAlert}
    />
  );
};

const styles = StyleSheet.create({
  title: { alignItems: 'center', padding: size(4), paddingTop: size(6) },
  picture: { width: 270, maxWidth: '100%', height: 70 },
});
