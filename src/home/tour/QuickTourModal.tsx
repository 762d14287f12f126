import { Image, StyleSheet, Text, View } from 'react-native';
import { AwardMap } from '@/common/awards/awardCatalogue';
import { awardImageMap } from '@/common/awards/awardPictures';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { LocaleText } from '@/ui/controls/LocaleText';
import { BaseModal } from '@/ui/dialogs/BaseModal';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { QuickTourProgressBar } from './QuickTourProgressBar';
import { type QuickTourStep, QuickTourSteps, tourSteps } from './quickTourSteps';
import { stepContent } from './stepContent';

const { baseStyle, colors } = appTheme;

type QuickTourModalProps = {
  currentStep: QuickTourStep;
  isOnlineMember: boolean;
  handleNext: () => void;
  handleStop: () => void;
  onboarderComplete: () => void;
};

/** The card that explains a step of the tour. */
export const QuickTourModal = ({
  currentStep,
  isOnlineMember,
  handleNext,
  handleStop,
  onboarderComplete,
}: QuickTourModalProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const {
    Picture,
    header,
    description,
    okText = 'quickTour.next',
  } = stepContent(currentStep, isOnlineMember);
  const isFirstStep = currentStep === QuickTourSteps.INTRO;
  const isLastStep = currentStep === QuickTourSteps.AWARD;

  const checkCompleteOnBoarder = () => {
    if (currentStep === QuickTourSteps.MORE) onboarderComplete();
    handleNext();
  };

  return (
    <BaseModal
      HeaderComponent={
        isFirstStep || isLastStep ? (
          <View style={styles.headroom} />
        ) : (
          <QuickTourProgressBar
            currentScreen={tourSteps.indexOf(currentStep)}
            totalScreens={tourSteps.indexOf(QuickTourSteps.MORE)}
            onClose={handleStop}
          />
        )
      }
      cancelButton={isFirstStep ? handleStop : undefined}
      cancelButtonText={getMessage('quickTour.takeTheQuickTour.close')}
      okButton={isLastStep ? handleStop : checkCompleteOnBoarder}
      okButtonText={getMessage(okText)}
      okOnlyCloses={isLastStep}
      okButtonTextColor={colors.quickTourColors.red}
    >
      <View
        accessible
        accessibilityRole="header"
        accessibilityLabel={getMessage(header)}
        accessibilityLiveRegion="polite"
        style={styles.header}
      >
        <Picture />
        {isLastStep && (
          <Image
            source={awardImageMap[AwardMap.NAVIGATION_KNOW_HOW]?.src}
            resizeMode="contain"
            style={styles.award}
          />
        )}
      </View>
      {description && <LocaleText id={description} style={styles.text} />}
      {isFirstStep && <LocaleText id="quickTour.takeTheQuickTour.description2" style={styles.text} />}
      {currentStep === QuickTourSteps.PLANNER && (
        <Text style={styles.text}>
          {getMessage('quickTour.allInThePlanning.description')}
          <Icon name={iconNames.PLUS} size={size(3)} color={colors.primaryLight} style={styles.plus} />
          {getMessage('quickTour.allInThePlanning.description2')}
        </Text>
      )}
    </BaseModal>
  );
};

const styles = StyleSheet.create({
  headroom: { height: size(8) },
  header: { alignItems: 'center', gap: size(2) },
  award: { width: size(50), height: size(50) },
  text: { ...baseStyle.body, marginTop: size(3), marginHorizontal: size(5), textAlign: 'center' },
  plus: { ...circle(size(5)), backgroundColor: colors.brandRed },
});
