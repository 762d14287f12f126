/*
 * Runs a quiz one question at a time. The parent holds the position, and the given answer is held
 * here: setting it disables the choices and expands the box, whose button then leads to the next
 * question or off the page.
 */
import { useState } from 'react';
import { getColor } from '../../parts/getColor';
import { PagePicture } from '../../parts/PagePicture';
import type { LearningPageProps } from '../../records';
import { QuizAnswer } from './QuizAnswer';
import { QuizBox } from './QuizBox';
import { QuizQuestion } from './QuizQuestion';

const OneQuestion = ({
  pageData,
  next,
  subPagePosition,
  setSubPagePosition,
  scrollToTop,
}: LearningPageProps) => {
  const { questions = [], title, buttonText } = pageData;
  // An empty record stands in when the position has no question, so the children read undefined
  // fields instead of failing.
  const question = questions[subPagePosition] ?? {};
  const color = getColor(pageData.themeColor).color500;
  // Undefined means unanswered. Check against undefined, not for truthiness, because `false` is an
  // answer too.
  const [answer, setAnswer] = useState<boolean>();

  const showNextQuestion = () => {
    // With three questions, position 2 is the last, as 3 <= 3. An empty list counts as being at
    // its end too.
    const isLast = questions.length <= subPagePosition + 1;
    // The position returns to 0 before the page is left, so the quiz begins at its first question
    // when it is opened again.
    setSubPagePosition(isLast ? 0 : subPagePosition + 1);
    if (isLast) next();
    else scrollToTop();
  };

  return (
    <>
      <PagePicture image={question.backgroundImage} />
      <QuizBox
        title={title}
        expand={answer !== undefined}
        questionIndex={subPagePosition + 1}
        totalQuestions={questions.length}
        color={color}
        questionChildren={
          <QuizQuestion
            questionData={question}
            color={color}
            selectedAnswer={setAnswer}
            disabled={answer !== undefined}
          />
        }
        answerChildren={
          <QuizAnswer
            answerData={question}
            color={color}
            selectedAnswer={String(answer)}
            buttonText={buttonText}
            showNext={showNextQuestion}
          />
        }
      />
    </>
  );
};

/** Every question starts unanswered, also when it is reached by going back. */
export const QuizPage = (page: LearningPageProps) => <OneQuestion key={page.subPagePosition} {...page} />;
