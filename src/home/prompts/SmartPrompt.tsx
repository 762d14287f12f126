/*
 * Asks members how they find the app and acts on the answer. A pleased member is led to the store
 * review, while a disappointed one sees the same modal change to an offer of contact. Each way out
 * runs through `close`, which tells the parent at once and leaves the follow-up to a timer.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { requestReview } from '@/platform/system/storeReview';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { ANIMATION_OUT_TIMEOUT } from '@/ui/dialogs/modalDimensions';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { promptStyles } from './promptStyles';

const { baseStyle, colors } = appTheme;

/** Nothing can be presented while the prompt is still fading. */
const FOLLOW_UP_DELAY = ANIMATION_OUT_TIMEOUT + 200;

/**
 * The parent owns `visible`: the component never hides itself, so `onClose` has to turn it off.
 */
export type SmartPromptProps = {
  visible: boolean;
  /**
   * Without a name its line is left out and the rest of the card stays.
   */
  name?: string;
  onClose: () => void;
  hadGoodExperience: () => void;
  hadBadExperience: () => void;
};

export const SmartPrompt = ({
  visible,
  name,
  onClose,
  hadGoodExperience,
  hadBadExperience,
}: SmartPromptProps) => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  // Chooses between the question and the offer of contact. It outlives a closed modal as long as
  // the component stays mounted, hence the reset in `close`.
  const [isNegative, setIsNegative] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Unmounting drops a waiting follow-up, so no review or contact screen opens after the prompt's
  // host has gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  // The face is reset in the timer, not at once, or the card would flip back to the question while
  // fading. Closing without a follow-up, as the modal's own `onClose` does, just resets it.
  const close = (followUp?: () => void) => {
    onClose();
    timer.current = setTimeout(() => {
      setIsNegative(false);
      followUp?.();
    }, FOLLOW_UP_DELAY);
  };
  // The answer is reported at the tap, while the review request waits for the timer.
  const bePleased = () => {
    hadGoodExperience();
    close(() => void requestReview());
  };
  // Leaves the modal open and doesn't call `onClose`, so the parent still sees the prompt as
  // showing.
  const beDisappointed = () => {
    hadBadExperience();
    setIsNegative(true);
  };
  const contactUs = () => close(() => showModal(screenIds.CONTACT_US, { passProps: { isModal: true } }));
  // Common to both mood buttons. It is spread first, so that each can add its own icon, label and
  // handler.
  const mood = { iconSize: 30, iconColor: colors.brandRed, contentContainerStyle: styles.mood, hitSlop: 0 };

  return (
    <TransparentModal visible={visible} enableWhiteBackground onClose={() => close()}>
      <View style={promptStyles.card}>
        <Icon name={iconNames.LOGO_MODERN_MOBILE} size={21} color={colors.white} style={styles.badge} />
        <LocaleText
          id={isNegative ? 'smartPrompt.negative.title' : 'smartPrompt.title'}
          accessibilityRole="header"
          style={promptStyles.title}
        />
        {!!name && (
          <Text ref={maskSensitiveView} maxFontSizeMultiplier={1} style={styles.name}>
            {name}
          </Text>
        )}
        <LocaleText
          id={isNegative ? 'smartPrompt.negative.description' : 'smartPrompt.description'}
          style={promptStyles.text}
        />
        {isNegative ? (
          <TextButton type="primary" text={getMessage('smartPrompt.contactButton')} onPress={contactUs} />
        ) : (
          <>
            <LocaleText id="smartPrompt.experienceTitle" style={styles.question} />
            <View style={styles.moods}>
              <IconButton
                {...mood}
                icon={iconNames.EMOTION_PLEASED}
                accessibilityLabel={getMessage('smartPrompt.pleased')}
                onPress={bePleased}
              />
              <IconButton
                {...mood}
                icon={iconNames.EMOTION_DISAPOINTED}
                accessibilityLabel={getMessage('smartPrompt.disappointed')}
                onPress={beDisappointed}
              />
            </View>
          </>
        )}
      </View>
    </TransparentModal>
  );
};

const styles = StyleSheet.create({
  badge: { ...circle(size(11)), alignSelf: 'center', backgroundColor: colors.brandRed },
  name: { ...baseStyle.normal, textAlign: 'center' },
  question: { ...baseStyle.formal, textAlign: 'center' },
  moods: { flexDirection: 'row', justifyContent: 'space-evenly' },
  mood: { ...circle(size(14)), backgroundColor: colors.red100 },
});
