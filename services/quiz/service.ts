/*
 * Serves small quizzes as single HTML pages that need no script. `asked` turns a question into a
 * group of radio buttons with both replies already in the markup, and the style sheet reveals the
 * one that fits the choice. Nothing is sent back to the server.
 */
import { Hono } from 'hono';
import { entryOf, notFound } from '../http';

/**
 * These texts go into the markup as they are, so a `<` or `&` has to be written as an entity.
 */
type Question = [question: string, right: string, wrong: string, why: string];

const quizzes: Record<string, { title: string; questions: Question[] }> = {
  1001: {
    title: 'Ready for week one?',
    questions: [
      [
        'Lunch didn’t go to plan. What now?',
        'Have my usual dinner',
        'Skip dinner',
        'There is nothing to make up for.',
      ],
      ['When is the best time to shop?', 'After a meal', 'On the way home, hungry', 'A list helps, too.'],
      ['How many new recipes do you need?', 'None yet', 'Seven', 'Start with dinners you already like.'],
    ],
  },
  1002: {
    title: 'PX days',
    questions: [
      [
        'Where do you choose the kind of day?',
        'In my planner',
        'At my weigh-in',
        'Each day is chosen on its own.',
      ],
      [
        'How do you spot a recipe that suits?',
        'By its PX mark',
        'By its picture',
        'The filter finds them all.',
      ],
    ],
  },
};

/**
 * The replies are hidden until `:has` finds a checked button in the same fieldset. The selectors
 * depend on the values `right` and `wrong` and on the class names that `asked` writes.
 */
const style = `body{font:1rem/1.5 system-ui;margin:1.5rem;color:#333}fieldset{border:0;margin:0 0 1.5rem;padding:0}
legend{font-weight:600;padding:0}label{display:block;margin-top:.5rem;padding:.75rem;border:1px solid #ccc;border-radius:.5rem}
p{display:none;margin:.5rem 0}fieldset:has([value=right]:checked) .right{display:block;color:#0d7912}
fieldset:has([value=wrong]:checked) .wrong{display:block;color:#b70624}`;

function asked([question, right, wrong, why]: Question, index: number) {
  const answers = Object.entries({ right, wrong }).map(
    ([value, answer]) => `<label><input type="radio" name="q${index}" value="${value}"> ${answer}</label>`,
  );
  // Questions 0, 2 and so on show the wrong answer first, so the right one isn't in the same place
  // throughout.
  if (index % 2 === 0) answers.reverse();
  return `<fieldset><legend>${question}</legend>${answers.join('')}
<p class="right">That’s it. ${why}</p><p class="wrong">Not quite. ${why}</p></fieldset>`;
}

/** The outside quiz service. */
export const quizService = new Hono().get('/a/:id', (c) => {
  const quiz = entryOf(quizzes, c.req.param('id'));
  if (!quiz) return notFound(c);
  return c.html(`<!doctype html><html lang="en"><meta name="viewport" content="width=device-width">
<title>${quiz.title}</title><style>${style}</style><h1>${quiz.title}</h1>${quiz.questions.map(asked).join('')}`);
});
