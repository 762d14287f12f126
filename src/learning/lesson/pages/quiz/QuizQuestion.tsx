/*
 * Asks one question with a button for true and one for false, and reports the choice as a boolean.
 * It keeps no state: the parent stores the answer and sends back `disabled`, which stops a second
 * press from changing it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { TextButton } from '@/ui/buttons/TextButton';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { QuizQuestionRecord } from '../../records';

const { baseStyle, colors, metrics } = appTheme;

type Props = {
  questionData: QuizQuestionRecord;
  color: string;
  /**
   * A callback, not the current answer: it receives the value of the pressed button.
   */
  selectedAnswer: (answer: boolean) => void;
  disabled: boolean;
};

/**
 * The label's key is built from the boolean itself, so `true` reads 'stepsToSuccess.quiz.true'.
 * The catalogue needs a message for both values.
 */
export const QuizQuestion = ({ questionData, color, selectedAnswer, disabled }: Props) => (
  <View style={styles.panel}>
    <Text style={styles.question}>{questionData.questionText}</Text>
    <View style={styles.answers}>
      {([true, false] as const).map((answer) => (
        <TextButton
          key={String(answer)}
          type="ghost"
          text={getMessage(`stepsToSuccess.quiz.${answer}`)}
          disabled={disabled}
          onPress={() => selectedAnswer(answer)}
          style={styles.answer}
          backgroundStyle={[styles.outline, { borderColor: color }]}
          textStyle={styles.label}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: { gap: size(4), paddingHorizontal: size(4) },
  question: { ...baseStyle.formalOriginalBold, fontSize: 18, textAlign: 'center' },
  answers: { flexDirection: 'row', gap: size(3) },
  answer: { flex: 1 },
  outline: { borderWidth: 1, paddingHorizontal: size(2) },
  label: {
    ...baseStyle.formalMedium,
    fontSize: metrics.isCompactDevice ? size(4) : 18,
    color: colors.brandRed,
  },
});
