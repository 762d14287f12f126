/*
 * Holds the written feedback for each outcome of a weigh-in: a heading and a text, plus statements
 * that a member may recognise. Four statements are written once and shared between the outcomes,
 * so a change to one shows wherever it is listed. Their order in each list is the order in which
 * they are served.
 */
import type { PersonalFeedback } from '@/weighin/records';
import type { weightChangeBucket } from '../../community/weighIns/records';

/** `features` are slugs. */
type Statement = { mood: string; description: string; features: string[] };

/**
 * Listed for the two kinds of loss alone, as its wording assumes a good week. Descriptions carry
 * HTML tags, while the `textContent` of the feedback below is plain text.
 */
const keepGoing: Statement = {
  mood: 'I want to keep this going',
  description:
    '<p>Look back through your planner and pick the <strong>three meals</strong> you enjoyed most. Put them into next week first, then fill the gaps with something new.</p>',
  features: ['plan-your-week', 'walking-more'],
};

/**
 * Fits whatever the scales say, so all four outcomes end with it.
 */
const busy: Statement = {
  mood: 'I’ve got a busy week coming up',
  description:
    '<p>Choose your quietest evening and cook twice as much as you need. A portion waiting in the freezer makes the busiest day a good deal easier.</p>',
  features: ['batch-cooking', 'packed-lunches'],
};

/**
 * Left out after a great loss, where its opening would make no sense.
 */
const puzzled: Statement = {
  mood: 'I thought I’d done enough',
  description:
    '<p>One week says very little: the scales don’t always show your effort straight away. For the next few days, write everything into your planner <strong>as you eat it</strong>, drinks and nibbles too, and see what you notice.</p>',
  features: ['whats-in-your-glass'],
};

/**
 * Offered when the weight stayed the same or rose, and first after a gain.
 */
const offPlan: Statement = {
  mood: 'My week didn’t go to plan',
  description:
    '<p>It happens to every member, and you still came back to weigh in. There’s nothing to make up for. Begin with tomorrow’s breakfast and take it one meal at a time.</p>',
  features: ['after-a-gain', 'breakfasts'],
};

/**
 * The keys come from the return type of `weightChangeBucket`, so a bucket added there fails to
 * compile until its feedback is written here.
 */
export const feedback: Record<
  ReturnType<typeof weightChangeBucket>,
  PersonalFeedback & { statements: Statement[] }
> = {
  'great-loss': {
    heading: 'What a week!',
    textContent:
      'That’s a result to be proud of. Take a moment to think about what worked for you, and keep enjoying full, satisfying meals in the week ahead.',
    statements: [keepGoing, busy],
  },
  loss: {
    heading: 'Well done',
    textContent:
      'Every loss is a step towards your target, and small steps soon add up. Which one thing from this week would you like to do again?',
    statements: [keepGoing, puzzled, busy],
  },
  same: {
    heading: 'Holding steady',
    textContent:
      'Staying the same is part of every journey. Keep up your planner, try a recipe you’ve never made, and give yourself credit for weighing in.',
    statements: [puzzled, offPlan, busy],
  },
  gain: {
    heading: 'A fresh week',
    textContent:
      'Weight goes up and down for all sorts of reasons, and one week doesn’t undo what you’ve achieved. Be kind to yourself, and plan a few meals to look forward to.',
    statements: [offPlan, puzzled, busy],
  },
};
