/** What members keep writing about. A post is one of the subjects, put into one of the titles and texts at `*`. */
export type Theme = {
  /**
   * A theme may carry more than one number, as `[3, 2]` and `[2, 7]` do below, so a reader of this
   * list can't take the first for the whole. The two cooking themes share `[1]`, so a tag doesn't
   * identify a theme either.
   */
  tags: number[];
  /** Slugs of the groups in which such a post may stand. */
  groups: string[];
  /**
   * The words go into the sentence as they stand, so they bring their own article or possessive
   * where one is needed: 'a bike ride', 'my old jeans'. Nothing pairs a subject with particular
   * titles or texts, so a new one has to read well in all of its theme's. The second entry names a
   * picture that suits the words; 'fish pie' and 'a plateau' have none, so code that reads it must
   * cope with undefined.
   */
  subjects: [words: string, picture?: string][];
  /**
   * Each title holds the marker once, at its start, middle or end: 'First go at *' with 'paella'
   * gives 'First go at paella'. Where the marker comes first, as in '* before work', the title
   * begins with the subject's own first letter, which is mostly a small one in the lists below.
   */
  titles: string[];
  /**
   * Each text holds the marker once, though not always in its first sentence. The sentence around
   * it must suit singular and plural subjects alike: 'A perfect fit.' avoids a verb that would
   * have to agree with both 'my old jeans' and 'my wedding ring'.
   */
  texts: string[];
  /**
   * Endings carry no marker, so they must follow any text of the theme without naming the subject.
   * 'What would you serve with it?' works because 'it' can stand for every dish in the lists that
   * use it.
   */
  endings: string[];
  /**
   * Neither the comment nor its reply has a marker, so both must fit whichever subject was drawn.
   * The reply speaks for the post's author and answers that one comment, so the two have to stay
   * together in their pair. It may be left out, as after 'I should not read these before lunch.',
   * and then the second entry is undefined.
   */
  comments: [text: string, reply?: string][];
};

/**
 * The wording that both cooking themes share. The `Omit` makes the compiler insist on every other
 * field here, while each theme that spreads this in has to add its own groups and subjects. The
 * spread is shallow, so the two themes hold the very same arrays: changing one of these lists in
 * place while the program runs would change it for both.
 */
const cooking: Omit<Theme, 'groups' | 'subjects'> = {
  tags: [1],
  titles: [
    'Tonight it was *',
    'First go at *',
    '* for the whole week',
    'In praise of *',
    'They asked for * again',
    '*, the lighter way',
    'Rainy day, so *',
  ],
  texts: [
    'I made * with twice the vegetables and nobody noticed a thing.',
    'Came home tired and nearly rang for a takeaway. The * took less time than the delivery would have.',
    'My mum never measured anything, so it took four tries to get her * right.',
    'One pan, half an hour, and enough * for tomorrow as well.',
    'I thought * was off the menu for good. It only needed less oil and more patience.',
    'Cleared out the bottom of the fridge and somehow ended up with *.',
  ],
  endings: [
    'Clean plates all round.',
    'The rest is in the freezer, labelled for once.',
    'Next time, more garlic.',
    'What would you serve with it?',
    'The washing-up is somebody else’s problem.',
  ],
  comments: [
    ['That is tomorrow’s tea sorted.', 'Let me know how it goes!'],
    ['Does it freeze well?', 'Beautifully. Give it a good stir when you warm it up.'],
    ['A pinch of smoked paprika lifts it no end.', 'Adding that to the list, thank you.'],
    ['I should not read these before lunch.'],
    ['Made this at the weekend and it went down a treat.'],
    ['Would it work in a slow cooker?', 'I can’t see why not. Go easy on the water.'],
    ['Bookmarked for Sunday.'],
  ],
};

/**
 * The lists multiply: the first theme's 10 subjects, 7 titles, 6 texts and 5 endings allow 2,100
 * different posts, while the swimmers' 4, 4, 3 and 3 allow only 144, so a short theme repeats
 * itself sooner. A group can appear under several themes, as 'night-shift' does for cooking and
 * for questions, and then has posts of either kind. Slugs and picture names are plain strings
 * here, so the compiler won't notice a mistyped one.
 */
export const themes: Theme[] = [
  {
    ...cooking,
    groups: ['batch-cooks', 'night-shift'],
    subjects: [
      ['chicken curry', 'chicken-curry'],
      ['cottage pie', 'cottage-pie'],
      ['beef stew', 'beef-stew'],
      ['lasagne', 'lasagne'],
      ['paella', 'paella'],
      ['chilli', 'chilli-con-carne'],
      ['prawn stir-fry', 'prawn-stir-fry'],
      ['spaghetti bolognese', 'spaghetti-bolognese'],
      ['roast chicken', 'roast-chicken'],
      ['fish pie'],
    ],
  },
  {
    ...cooking,
    groups: ['meat-free-monday'],
    subjects: [
      ['lentil dhal', 'lentil-dhal'],
      ['mushroom risotto', 'mushroom-risotto'],
      ['vegetable curry', 'vegetable-curry'],
      ['pea and mint soup', 'pea-mint-soup'],
      ['vegetable bake', 'vegetable-bake'],
      ['tomato pasta', 'tomato-pasta'],
      ['egg fried rice', 'egg-fried-rice'],
      ['macaroni cheese', 'macaroni-cheese'],
      ['minestrone soup', 'vegetable-soup'],
      ['bean hotpot'],
    ],
  },
  {
    tags: [3],
    groups: ['first-steps', 'over-sixty'],
    subjects: [
      ['a walk with the dog', 'post-dog-walk'],
      ['a bike ride', 'post-bike-ride'],
      ['a hill walk', 'post-hill-top'],
      ['a stroll along the front', 'post-seaside'],
      ['an hour of digging', 'post-allotment'],
      ['a very slow jog', 'story-new-running-shoes'],
      ['a dance class', 'video-dance'],
      ['a lap of the park'],
    ],
    titles: [
      '* before breakfast',
      'Swapped the sofa for *',
      '*, and I enjoyed it',
      'Talked myself into *',
      '* three weeks running',
      'Today’s effort: *',
    ],
    texts: [
      'A year ago * would have finished me for the weekend. Today I came home and did the ironing.',
      'I had every excuse lined up, then my neighbour knocked and it turned into *.',
      'Bad day at work. Instead of the biscuit tin I tried *, and it did the same job.',
      'Nothing heroic, just * at my own pace.',
    ],
    endings: [
      'My legs have written to complain.',
      'Slept like a log.',
      'Same again on Thursday.',
      'Who else got out today?',
    ],
    comments: [
      ['Well done for getting out of the door. That is the hard part.', 'It really is.'],
      ['You have shamed me into finding my trainers.', 'Report back!'],
      ['It gets easier, I promise.'],
      ['Do stretch afterwards. I speak from experience.', 'Too late, but noted.'],
      ['In this weather, too!'],
    ],
  },
  {
    tags: [3, 2],
    groups: ['early-swimmers'],
    subjects: [['ten lengths'], ['twenty lengths'], ['half a mile'], ['a dip in the sea', 'post-seaside']],
    titles: ['* before work', '* without stopping', 'Back in the water: *', 'Cold morning, *'],
    texts: [
      'I nearly turned round in the car park, but managed * in the end.',
      'Overtaken twice by a lady of eighty, and still proud of *.',
      'When I joined I would not be seen in a costume. This morning: *.',
    ],
    endings: ['Breakfast never tasted better.', 'My hair may be dry by Friday.', 'Same time tomorrow.'],
    comments: [
      ['The first minute is the worst.', 'And the second.'],
      ['Slow lane for ever.'],
      ['Brilliant going.'],
    ],
  },
  {
    tags: [5],
    groups: ['at-target', 'over-sixty'],
    subjects: [
      ['my old jeans', 'post-new-jeans'],
      ['the dress from the back of the wardrobe', 'post-new-dress'],
      ['my wedding ring'],
      ['my interview suit'],
      ['my good winter coat'],
      ['my walking trousers', 'story-target-reached'],
    ],
    titles: ['Back in *', 'Tried on *', 'News about *', 'I had given up on *'],
    texts: [
      'The scales have not moved for a fortnight, so I tried * instead. A perfect fit.',
      'I only kept * out of stubbornness. Stubbornness wins.',
      'Six years since I last wore *. I had to sit on the bed for a minute.',
    ],
    endings: ['Had to tell somebody.', 'Keep going, everyone.', 'There may have been a twirl.'],
    comments: [
      ['Better than any number on the scales.', 'It felt like it!'],
      ['This is just what I needed to read today.', 'Your turn next.'],
      ['Wear it with pride.'],
      ['Huge congratulations.'],
      ['Mine are still waiting, but they are getting nervous.'],
    ],
  },
  {
    tags: [6],
    groups: ['new-members', 'night-shift'],
    subjects: [
      ['evening snacking', 'post-tea-break'],
      ['eating out', 'article-eating-out'],
      ['the weekend'],
      ['the big shop', 'article-shopping'],
      ['a week away', 'article-holidays'],
      ['birthday season', 'article-celebrations'],
      ['lunch on the road', 'article-packed-lunch'],
      ['a plateau'],
      ['cooking for one', 'post-cat-helps'],
    ],
    titles: ['How do you handle *?', 'Tips for *, please', 'Struggling with *', 'A question about *'],
    texts: [
      'I do fine until it comes to *, and then the plan goes out of the window.',
      'Everything has clicked apart from *. I can’t be the only one.',
      'I would like to be ready for * this time instead of sorry afterwards.',
    ],
    endings: ['What works for you?', 'All ideas welcome.', 'Be gentle with me.'],
    comments: [
      [
        'Decide beforehand and write it in the planner. It takes the arguing out of it.',
        'I will try that this week.',
      ],
      ['You are definitely not the only one.', 'That helps more than you know.'],
      ['One wobble is not a week. Just carry on at the next meal.'],
      ['I keep fruit where I can see it and everything else where I need a chair.'],
      ['Tell somebody at home what you are aiming for. It made all the difference to me.'],
      ['No advice, only sympathy and a cup of tea.'],
    ],
  },
  {
    tags: [2, 7],
    groups: ['new-members', 'at-target'],
    subjects: [
      ['my daughter', 'post-flowers'],
      ['my other half', 'story-cooking-at-home'],
      ['my best friend', 'story-walking-together'],
      ['my brother'],
      ['everyone here', 'story-club-friends'],
      ['my neighbour', 'post-fruit-bowl'],
    ],
    titles: ['A thank-you to *', 'Couldn’t do it without *', 'Three cheers for *', 'Kept going, thanks to *'],
    texts: [
      'I was ready to pack it in last week, and * would not hear of it.',
      'Never a word about what is on my plate from *, only "how can I help?".',
      'It was * who noticed first that I laugh more these days.',
    ],
    endings: ['I am very lucky.', 'On to next week.', 'Who is in your corner?'],
    comments: [
      ['What a lovely thing to read.', 'I meant every word.'],
      ['We all need somebody like that.'],
      ['Something in my eye.'],
      ['And give yourself some of the credit, too.', 'Working on it!'],
    ],
  },
];
