import { Image, StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { StepProps } from '../values';
import { ContinueButton, RejoinStep, stepStyles } from './RejoinStep';
import { WelcomeBackIntroHeader } from './WelcomeBackHeader';

const { baseStyle, images, metrics } = appTheme;

export const RejoinIntro = ({
  formState,
  memberLapsedLessThan4Weeks,
}: StepProps & { memberLapsedLessThan4Weeks: boolean }) => (
  <RejoinStep
    header={
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={getMessage('rejoiningMember.welcomeBackHeaderA11y')}
      >
        <Image source={images.rejoinMemberIntro} style={styles.picture} aria-hidden />
        <WelcomeBackIntroHeader />
      </View>
    }
  >
    <Text style={stepStyles.centred}>
      <Text style={baseStyle.primaryOriginalBold}>
        {getMessage('rejoiningMember.rejoinIntro.lapsedBold')}
      </Text>
      {getMessage(
        memberLapsedLessThan4Weeks
          ? 'rejoiningMember.rejoinIntro.lapsedLessThan4Normal'
          : 'rejoiningMember.rejoinIntro.lapsedGreaterThan4Normal',
      )}
    </Text>
    <ContinueButton
      formState={formState}
      text={getMessage('rejoiningMember.rejoinIntro.continueButton')}
      // A submit touches every field, and the next step would miss its answers before they are given.
      onPress={() => void formState.handleSubmit().then(() => formState.resetForm(formState.values))}
    />
  </RejoinStep>
);

const styles = StyleSheet.create({
  // The heading lies over the picture's white foot.
  picture: {
    width: '100%',
    height: metrics.isCompactDevice ? size(85) : metrics.screenHeight * 0.45,
    marginBottom: -size(14),
  },
});
