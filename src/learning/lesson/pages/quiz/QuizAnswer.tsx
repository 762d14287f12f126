/*
 * Shows whether the chosen answer was right, with the matching texts of the question's record, and
 * a button to move on. The outcome is a word that also forms the names of the fields to read.
 */
import { View } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { NavigationButton } from '../../parts/NavigationButton';
import { PageText } from '../../parts/PageText';
import type { QuizQuestionRecord } from '../../records';

const { baseStyle, colors, htmlStyle, metrics } = appTheme;

type Props = {
  answerData: QuizQuestionRecord;
  color: string;
  /** "true" or "false". */
  selectedAnswer: string;
  buttonText?: string;
  showNext: () => void;
};

export const QuizAnswer = ({ answerData, color, selectedAnswer, buttonText, showNext }: Props) => {
  // Lower-casing lets `true`, "True" and "true" all match a selected "true". A missing correct
  // answer becomes "undefined" and so counts as incorrect. The outcome 'correct' then reads
  // `correctAnswerText` and `correctAnswerDetail`.
  const outcome = String(answerData.correctAnswer).toLowerCase() === selectedAnswer ? 'correct' : 'incorrect';
  return (
    <>
      <View role="alert" aria-live="polite">
        <PageText text={answerData[`${outcome}AnswerText`]} customHtmlStyle={verdictSheet} />
        <PageText text={answerData[`${outcome}AnswerDetail`]} />
      </View>
      <NavigationButton isInset text={buttonText} color={color} onPress={showNext} />
    </>
  );
};

const verdict = {
  color: colors.green500,
  fontSize: metrics.isCompactDevice ? 16 : 18,
  textAlign: 'center',
} as const;
const verdictSheet = {
  p: { ...htmlStyle.medium.p, ...verdict },
  strong: { ...baseStyle.formalOriginalBold, ...verdict },
};
