import { createContext, type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { maskSensitiveView } from '@/platform/sessionRecording';

/** The questions on a page, each with the fields that it asks for. */
export const QuestionsContext = createContext<Map<View, string[]> | null>(null);

type QuestionGroupProps = { validationFields: string[]; children: ReactNode };

/** One question: its page scrolls to it when its answer is wrong, and no recording shows it. */
export const QuestionGroup = ({ validationFields, children }: QuestionGroupProps) => {
  const questions = useContext(QuestionsContext);
  const enter = (view: View | null) => {
    if (!view) return;
    maskSensitiveView(view);
    questions?.set(view, validationFields);
    return () => void questions?.delete(view);
  };
  return (
    <View ref={enter} collapsable={false}>
      {children}
    </View>
  );
};
