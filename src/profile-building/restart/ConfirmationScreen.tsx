import { StyleSheet } from 'react-native';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { screenIds } from '@/config/screenIds';
import { useOnLeave } from '@/navigation/leaving';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { AnimationPlayer } from '@/platform/media/AnimationPlayer';
import { useAppSelector } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { RestartPage, restartStyles } from './RestartPage';

const { title, text, centred } = restartStyles;

export const ConfirmationScreen = ({ onClose }: { onClose: () => void }) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const { isGroupMember } = useAppSelector(accountStandingSelector);
  useOnLeave(onClose);
  return (
    <RestartPage
      isCentred
      foot={
        <>
          <TextButton
            type="primary"
            text={getMessage('confirmationScreen.vittaraButton')}
            testID={testIds.VITTARA_ESSENTIALS_BUTTON}
            onPress={() => goToPage(screenIds.STEPS_TO_SUCCESS)}
          />
          {isGroupMember && <LocaleText id="confirmationScreen.consultantCopy" style={[text, centred]} />}
        </>
      }
    >
      <AnimationPlayer
        source={appTheme.animations.restartJourneyHeart}
        isPlaying
        loop={false}
        style={styles.heart}
      />
      <LocaleText
        id="confirmationScreen.descriptionHeader"
        accessibilityRole="header"
        style={[title, centred]}
      />
      <LocaleText id="confirmationScreen.titleDescription" style={[text, centred]} />
    </RestartPage>
  );
};

const styles = StyleSheet.create({ heart: { width: size(32), height: size(32) } });
