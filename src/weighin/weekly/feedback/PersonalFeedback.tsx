import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Loaded } from '@/ui/loading/Loaded';
import { useIsOverdue } from '@/ui/loading/useIsOverdue';
import type { Load } from '@/ui/loading/useLoad';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { PersonalFeedback as Feedback } from '../../records';
import { stepStyles } from '../stepStyles';

export const PersonalFeedback = ({
  load,
  personalFeedback,
}: {
  load: Load;
  personalFeedback: Feedback | null;
}) => (
  <View style={[stepStyles.step, styles.texts]}>
    {personalFeedback ? (
      <>
        <Text accessibilityRole="header" maxFontSizeMultiplier={1} style={stepStyles.heading}>
          {personalFeedback.heading}
        </Text>
        <Text style={stepStyles.text}>{personalFeedback.textContent}</Text>
      </>
    ) : (
      <Loaded load={load} />
    )}
  </View>
);

/** An online member's way to the advice that a group gives in person. */
export const SupportBox = ({ load, onOpen }: { load: Load; onOpen: () => void }) => {
  const { bottom } = useSafeAreaInsets();
  const isOverdue = useIsOverdue(load.status === 'loading');
  return (
    <View style={[styles.box, { paddingBottom: size(6) + bottom }]}>
      <LocaleText
        id="virtualConsultant.personalisedSupport"
        accessibilityRole="header"
        style={stepStyles.question}
      />
      <LocaleText id="virtualConsultant.supportDescription" style={stepStyles.text} />
      {/* The support has its fixed texts even where no advice came. */}
      <TextButton
        type="primary"
        text={getMessage('virtualConsultant.buttonTitle')}
        disabled={load.status === 'loading' && !isOverdue}
        onPress={onOpen}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  texts: { gap: size(4) },
  box: { gap: size(2), paddingTop: size(5), backgroundColor: appTheme.colors.warmTone },
  button: { alignSelf: 'center', marginTop: size(3) },
});
