import { type ReactNode, useRef, useState } from 'react';
import { Keyboard, type ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import type { BoundFormProps } from '@/forms/state/enhancedFormBinder';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppStore } from '@/store/hooks';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { KeyboardWrapper } from '@/ui/inputs/KeyboardWrapper';
import { useIsOverdue } from '@/ui/loading/useIsOverdue';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import { EntriesContext } from './EntryField';
import { QuestionsContext } from './QuestionGroup';

export type StepProps = Pick<BoundFormProps, 'form' | 'handleSubmit' | 'submitting' | 'submitSucceeded'>;

type StepPageProps = {
  step: StepProps;
  testID?: string;
  next: { text: PlainMessageKey; testID: string; hint?: PlainMessageKey; disabled?: boolean };
  children: ReactNode;
};

/** Leaves the heading of a question in view. */
const ROOM_ABOVE = size(16);

/** A step's questions and its Next button, which leads to the first wrong answer if there is one. */
export const StepPage = ({ step, testID, next, children }: StepPageProps) => {
  const store = useAppStore();
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  const page = useRef<View>(null);
  const [questions] = useState(() => new Map<View, string[]>());
  const [entries] = useState(() => new Map<string, TextInput | null>());

  const showFirstError = () => {
    const errors = store.getState().enhancedForm.validation[step.form]?.errors ?? {};
    let highest = Number.POSITIVE_INFINITY;
    for (const [view, fields] of questions) {
      if (!page.current || !fields.some((field) => errors[field])) continue;
      view.measureLayout(page.current, (_x, y) => {
        highest = Math.min(highest, y);
        scroll.current?.scrollTo({ y: Math.max(0, highest - ROOM_ABOVE) });
      });
    }
  };
  const [tries, setTries] = useState(0);
  const isOverdue = useIsOverdue(step.submitting, tries);
  const submit = () => {
    Keyboard.dismiss();
    setTries(tries + 1);
    // What a service said of the last attempt is out of date.
    store.dispatch(clearValidation(step.form));
    step.handleSubmit().then(showFirstError).catch(reportAs('Error showing what is wrong in a form'));
  };

  return (
    <KeyboardWrapper ref={scroll} testID={testID}>
      <View ref={page} collapsable={false} style={[stepPageStyles.page, { paddingBottom: bottom + size(8) }]}>
        <QuestionsContext value={questions}>
          <EntriesContext value={entries}>{children}</EntriesContext>
        </QuestionsContext>
        <ActionButton
          type="primary"
          text={getMessage(next.text)}
          testID={next.testID}
          accessibilityHint={next.hint && getMessage(next.hint)}
          disabled={next.disabled}
          // A step that has succeeded stays on show while its wizard closes. One without an answer may be sent again:
          // the only other way on is the cross, which forgets all that was typed.
          isRunning={(step.submitting && !isOverdue) || step.submitSucceeded}
          onPress={submit}
          style={stepPageStyles.next}
        />
      </View>
    </KeyboardWrapper>
  );
};

export const stepPageStyles = StyleSheet.create({
  page: { ...column, paddingHorizontal: size(4) },
  next: { marginTop: size(6) },
});
