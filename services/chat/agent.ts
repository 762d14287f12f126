export const agentName = 'Sam, member support';

export const greeting = (firstName?: string) =>
  `Hello${firstName ? ` ${firstName}` : ''}, you’re through to Halvora’s member support. How can I help?`;

/** The first subject that a message touches is answered. */
const answers: [RegExp, string][] = [
  [
    /password|log ?in|sign ?in|locked/i,
    'Let’s get you back in. Tap the forgotten password link on the log-in screen, and we’ll email you a way to choose a new one.',
  ],
  [
    /\bcard\b|\bpin\b/i,
    'Your card number and PIN are on the back of your group card. If it’s a new card, I can link it to the account you already have.',
  ],
  [
    /restart|fresh start|start again/i,
    'A fresh start is a few taps away: open More, then Settings, and choose Restart. You’ll keep your bookmarks.',
  ],
  [
    /weigh|target/i,
    'You can put a weight right yourself: open your profile from Home, and tap the weight that you’d like to change.',
  ],
  [
    /delete|my data/i,
    'I’m sorry to hear that. You’ll find “Delete my account” at the foot of Settings, and it explains what happens next.',
  ],
  [
    /pay|refund|cancel|price|membership/i,
    'Our accounts team looks after that. Send them a message from Contact us, under “Accounts and membership”, and they’ll reply by email.',
  ],
  [
    /food|recipe|planner|barcode|scan/i,
    'Try the search in your planner, by name or by barcode. If it isn’t there yet, the estimator will work it out from the packet.',
  ],
  [
    /thank|bye|that['’]s all/i,
    'You’re very welcome! When you’re ready, tap the cross on the chat bubble to end our chat.',
  ],
  [/^(hi|hello|hey)\b/i, 'Hello! What can I do for you today?'],
];

export const answerTo = (text: string) =>
  answers.find(([subject]) => subject.test(text))?.[1] ??
  'Thank you. Could you tell me a little more? Is it about logging in, your weigh-ins, the planner or your membership?';
