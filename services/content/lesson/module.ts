/*
 * Builds an introductory lesson as one nested record: four chapters of typed pages, an end page
 * and a page of pointers to other parts of the app. Small builders inside `vittaraEssentials` turn
 * short picture names and texts into page parts, and those with pictures share its `origin`
 * argument for their URLs. `chapter` then fills in the colour and breadcrumb that a page doesn't
 * set itself. The record is built afresh on each call and lacks only the award, which the route
 * adds.
 */
import type { LearningModule, LearningPage, QuizQuestionRecord } from '@/learning/lesson/records';
import { vittaraModuleId } from '../../learning/seed';
import { picturePath } from '../../media/pictures';
import { talkIdOf } from '../../video/clips';

/**
 * Each text gets its own `<p>`, and they are joined with nothing in between. The texts go in as
 * HTML without escaping, which is what lets `<strong>` work in them, so a literal `<` or `&` has
 * to be written as an entity.
 */
const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');

/**
 * The defaults stand before `...page`, so a page that sets `themeColor` or `pageBreadCrumbHeader`
 * itself wins; the other way round, its own values would be lost. In chapter 2, 'bonavit-b' comes
 * out 'oranges' while 'bonavit-a', which names no colour, stays 'blues'. The merge is shallow: a
 * page with its own breadcrumb replaces the whole object and has to give both `pageStep` and
 * `pageName`.
 */
const chapter = (
  id: number,
  pageStep: string,
  pageName: string,
  themeColor: string,
  pages: LearningPage[],
) => ({
  id,
  pages: pages.map((page) => ({ themeColor, pageBreadCrumbHeader: { pageStep, pageName }, ...page })),
});

/** The first lesson, with its pictures at `origin`. Its amounts and values are those of the club's foods. */
export function vittaraEssentials(origin: string): Omit<LearningModule, 'award'> {
  // The two are joined with no separator, so the slash between them has to come from
  // `picturePath`. `drawing` adds that slash itself, which means `origin` is expected without one
  // at its end.
  const image = (name: string) => ({ src: origin + picturePath(name) });
  // Drawings don't go through `picturePath`, so folder and extension are spelled out here:
  // 'lesson-bonavit-a' becomes `origin` followed by '/pictures/lesson-bonavit-a.svg'.
  const drawing = (name: string) => ({ src: `${origin}/pictures/${name}.svg` });
  // Returns two fields to be spread into a page, not a page of its own. The one name finds both
  // the clip and its still: 'lesson-zerofood' goes to `talkIdOf` as it is and to `image` as
  // 'video-lesson-zerofood', so a new clip needs a thumbnail named to match. The parameter type is
  // borrowed from `talkIdOf`, so a name which that function doesn't accept fails to compile here.
  const film = (name: Parameters<typeof talkIdOf>[0]) => ({
    video: { videoId: talkIdOf(name) },
    videoThumbnail: image(`video-${name}`),
  });
  // `title` stays plain text while `text` becomes HTML, so markup such as `<strong>` belongs in
  // `text` alone. The 'plan-' prefix is added here: '10-fruit' asks for the picture
  // 'plan-10-fruit'.
  const roundel = (picture: string, title: string, text: string) => ({
    title,
    text: paragraphs(text),
    roundelImage: image(`plan-${picture}`),
  });
  // `correctAnswer` is the truth of the statement, not the member's reply, and its value is
  // printed into both verdicts. For the pasta question it is false, so a right reply reads “That’s
  // right, it’s false.” and a wrong one “Not quite, it’s false.” The same `why` follows either
  // verdict, so it has to make sense after both and shouldn't open with praise or correction.
  const question = (
    picture: string,
    questionText: string,
    correctAnswer: boolean,
    why: string,
  ): QuizQuestionRecord => ({
    backgroundImage: image(`lesson-quiz-${picture}`),
    questionText,
    correctAnswer,
    correctAnswerText: paragraphs(`<strong>That’s right</strong>, it’s ${correctAnswer}.`),
    correctAnswerDetail: paragraphs(why),
    incorrectAnswerText: paragraphs(`<strong>Not quite</strong>, it’s ${correctAnswer}.`),
    incorrectAnswerDetail: paragraphs(why),
  });
  // Unlike in `roundel`, the title is wrapped as a bold paragraph here, so callers pass it without
  // markup. A card holds text only; the recap writes its list entry out by hand and repeats this
  // title format to match.
  const card = (title: string, text: string) => ({
    _type: 'LearningContentCardListItem',
    title: paragraphs(`<strong>${title}</strong>`),
    text: paragraphs(text),
  });
  // Gives a list with a single day in it, as the page's image fields take lists. Lunch is the one
  // meal that also has a tablet field, and it uses the same picture for both sizes. With 'tofu',
  // 'pepper-soup' and 'rigatoni' the result is one object whose four fields draw on three
  // pictures.
  const meals = (breakfast: string, lunch: string, dinner: string) => [
    {
      breakfastMobile: image(`lesson-meal-${breakfast}`),
      lunchMobile: image(`lesson-meal-${lunch}`),
      lunchTablet: image(`lesson-meal-${lunch}`),
      dinnerMobile: image(`lesson-meal-${dinner}`),
    },
  ];
  // Title and description are both passed on as plain strings, with no paragraph tags, so markup
  // has no place in them. 'planner' asks for the picture 'lesson-icon-planner'.
  const pointer = (icon: string, title: string, description: string) => ({
    icon: image(`lesson-icon-${icon}`),
    title,
    description,
  });
  // The breadcrumb for pages that belong to no step: the first two pages, which come before step 1
  // proper although they sit in its chapter, and the two closing pages. The closing pages aren't
  // passed through `chapter`, so they get no defaults and have to name this themselves.
  const welcome = { pageStep: 'Vittara', pageName: 'essentials' };

  // The first two pages introduce the whole lesson, so they replace this chapter's breadcrumb and
  // its 'greens' with `welcome` and 'reds'; from the third page on the defaults apply. Their words
  // depend on the structure below: “four short chapters” has to agree with the `chapters` list at
  // the end, and the last button, “On to step 2”, with the chapter that follows. Markers such as
  // ::speed:: leave here as plain text, so whatever displays the page has to replace them.
  const zerofood = chapter(1, 'Step 1', 'Zerofood', 'greens', [
    {
      _type: 'LearningContentIntroductionPage',
      pageBreadCrumbHeader: welcome,
      themeColor: 'reds',
      smallMobileHeaderImage: image('lesson-header-welcome'),
      headerText: 'Your new way of eating',
      headerSVG: drawing('lesson-starts-right-here'),
      avatarImage: image('member-joy'),
      avatarCopy: paragraphs(
        'I’m Joy, and I’ll show you how Vittara works. Put the kettle on: it takes about ten minutes.',
      ),
      introText: paragraphs('Full plates, everyday food and a treat every day.'),
      text: paragraphs('There are four short chapters. We keep your place at the end of each one.'),
      buttonText: 'Let’s begin',
    },
    {
      _type: 'LearningContentThreeSimpleStepsPage',
      pageBreadCrumbHeader: welcome,
      themeColor: 'reds',
      headerTitle: 'Three steps',
      headerSubtitle: 'and that’s the whole plan',
      text: paragraphs('Every food belongs to one of the three. Let’s start with the biggest.'),
      buttonText: 'Show me step 1',
    },
    {
      _type: 'LearningContentZerofoodPage',
      isVertical: true,
      smallMobileHeaderImage: image('lesson-header-zerofood'),
      text: paragraphs(
        '<strong>Zerofood is where every meal begins.</strong> These foods are filling for the energy they hold, so you can let your appetite decide how much to have.',
      ),
    },
    {
      _type: 'LearningContentVideoPage',
      headerSubtitle: 'Joy’s guide to',
      headerTitle: 'filling up',
      ...film('lesson-zerofood'),
      text: paragraphs(
        'Cook Zerofood without fat and have as much as you need to feel satisfied.',
        'Hungry between meals? <strong>Start here too.</strong>',
      ),
    },
    {
      _type: 'LearningContentRoundelListPage',
      headerTitle: paragraphs(
        '<strong>What counts as Zerofood?</strong> Much of it is in your kitchen already.',
      ),
      roundelList: [
        roundel('09-vegetables', 'Vegetables', 'Raw, roasted or straight from the freezer.'),
        roundel('10-fruit', 'Fruit', 'Whole pieces, fresh or frozen.'),
        roundel('06-pasta-rice-grains', 'Pasta and rice', 'The plain, dried kinds.'),
        roundel('07-potatoes', 'Potatoes', 'Boiled, baked or mashed without butter.'),
        roundel('01-meat-and-poultry', 'Lean meat', 'With the fat and skin taken off.'),
        roundel('02-fish', 'Fish', 'Anything that isn’t battered or in oil.'),
        roundel('03-eggs', 'Eggs', 'A meal in five minutes.'),
        roundel('08-beans-peas-lentils', 'Beans and lentils', 'They make a stew go twice as far.'),
      ],
      text: paragraphs('Not sure about a food? <strong>The food search</strong> will tell you.'),
    },
    {
      _type: 'LearningContentSpeedZerofoodPage',
      smallMobileHeaderImage: image('lesson-band-pacefood'),
      headerText: 'Speed',
      subHeaderText: 'Zerofoods',
      text: paragraphs(
        'Most vegetables and many fruits are lighter still. Give them <strong>a third of your plate</strong> and the rest takes care of itself.',
      ),
      footerTitle: paragraphs('<strong>Spot the signs</strong>'),
      footerText: paragraphs(
        'In the food search, ::speed:: marks a Speed food and ::protein:: a food rich in protein.',
      ),
    },
    {
      _type: 'LearningContentQuizPage',
      title: 'Quick quiz',
      questions: [
        question(
          'pasta',
          'Dried pasta has to be weighed before you cook it.',
          false,
          'Plain dried pasta is Zerofood. Cook as much as you need, and add plenty of vegetables.',
        ),
        question(
          'potatoes',
          'A jacket potato is Zerofood, but the butter on it isn’t.',
          true,
          'Fats have a Kivo value. Baked beans make a topping that needs no counting.',
        ),
        question(
          'juice',
          'Orange juice is Zerofood, just like an orange.',
          false,
          'Juice goes down in seconds and doesn’t fill you up as whole fruit does, so it has a Kivo value.',
        ),
      ],
    },
    {
      _type: 'LearningContentChapterEndPage',
      isVertical: true,
      title: 'One down',
      text: paragraphs('You know what to fill up on. Next come the few foods that we measure.'),
      buttonText: 'On to step 2',
    },
  ]);

  // One page for each kind of choice follows the introduction and the film. The first keeps the
  // chapter's 'blues', while the other two set 'oranges' and 'yellows'. Some facts are told more
  // than once and have to change together: “three each day” with “at least one for calcium”
  // returns in the recap of chapter 4, and “2 slices of wholemeal bread” returns in the quiz as
  // “Two slices make one fibre choice”. Subtexts are optional, and the last of the three pages has
  // a footer title without a footer text.
  const bonavits = chapter(2, 'Step 2', 'Bonavits', 'blues', [
    {
      _type: 'LearningContentGenericIntroductionPage',
      smallMobileHeaderImage: image('lesson-header-bonavits'),
      title: 'Step 2',
      subtitle: 'three measured',
      subtitleBold: 'Bonavits',
      text: paragraphs(
        'Your body needs calcium, fibre and healthy fats while you lose weight, and Bonavits see to that.',
        'Choose <strong>three each day</strong>, with <strong>at least one for calcium</strong>.',
      ),
    },
    {
      _type: 'LearningContentVideoPage',
      headerSubtitle: 'Joy’s guide to',
      headerTitle: 'measuring',
      ...film('lesson-bonavits'),
      text: paragraphs(
        'Keep a jug and your kitchen scales within reach. Measuring takes a moment, and guesses tend to grow.',
      ),
    },
    {
      _type: 'LearningContentBonavitPage',
      slug: 'bonavit-a',
      smallMobileHeaderImage: image('lesson-band-calcium'),
      titleSVG: drawing('lesson-bonavit-a'),
      text: paragraphs(
        'These bring you <strong>calcium</strong>. Have one every day, and another if you like.',
      ),
      bonavitListTitle: 'Each of these is one choice',
      bonavitItems: [
        { text: '250ml semi-skimmed milk', subText: 'or 300ml skimmed' },
        { text: '30g Cheddar' },
        { text: '45g feta' },
        { text: '400ml soya drink', subText: 'without sugar, with added calcium' },
      ],
      footerTitle: paragraphs('<strong>Good for bones</strong>'),
      footerText: paragraphs('Look for ::calcium:: beside a food to find more.'),
    },
    {
      _type: 'LearningContentBonavitPage',
      slug: 'bonavit-b',
      themeColor: 'oranges',
      smallMobileHeaderImage: image('lesson-band-fibre'),
      titleSVG: drawing('lesson-bonavit-b'),
      text: paragraphs('These bring you <strong>fibre</strong>, which keeps you going until the next meal.'),
      bonavitListTitle: 'Each of these is one choice',
      bonavitItems: [
        { text: '2 slices of wholemeal bread', subText: '60g in all' },
        { text: '40g porridge oats', subText: 'weighed dry' },
        { text: '1 wholemeal pitta' },
      ],
      footerTitle: paragraphs('<strong>Fuller for longer</strong>'),
      footerText: paragraphs('Look for ::fibre:: and ::wholegrain:: beside a food to find more.'),
    },
    {
      _type: 'LearningContentBonavitPage',
      slug: 'bonavit-c',
      themeColor: 'yellows',
      smallMobileHeaderImage: image('lesson-band-healthy-fats'),
      titleSVG: drawing('lesson-bonavit-c'),
      text: paragraphs('These bring you <strong>healthy fats</strong>. A little does a lot, so weigh them.'),
      bonavitListTitle: 'Each of these is one choice',
      bonavitItems: [
        { text: '25g almonds', subText: 'or any other plain nuts' },
        { text: 'half an avocado' },
        { text: '1 tablespoon of olive oil' },
      ],
      footerTitle: paragraphs('<strong>Small but mighty</strong>'),
    },
    {
      _type: 'LearningContentQuizPage',
      title: 'Quick quiz',
      questions: [
        question(
          'milk',
          'The milk in your tea can come out of a calcium choice.',
          true,
          'Measure it into a jug in the morning and use it through the day.',
        ),
        question(
          'bread',
          'Wholemeal bread is unlimited.',
          false,
          'Two slices make one fibre choice. If you’d like more than your choices hold, count it in Kivos.',
        ),
      ],
    },
    {
      _type: 'LearningContentChapterEndPage',
      isVertical: true,
      title: 'Two down',
      text: paragraphs('That’s your three choices sorted. Now for the treats.'),
      buttonText: 'On to step 3',
    },
  ]);

  // The film sits on a page of another `_type` than in the first two chapters, but takes the same
  // fields from `film`. The advice to have at least five Kivos a day stands in the quiz and again
  // in the recap of chapter 4, so both need the same number. The examples fit it: a cookie and a
  // spoonful of honey make 2½ + 2½ = 5, and the chocolate alone is 6½. These values are written
  // into the text, so a change to a food's value doesn't reach them.
  const kivos = chapter(3, 'Step 3', 'Kivos', 'purples', [
    {
      _type: 'LearningContentGenericIntroductionPage',
      smallMobileHeaderImage: image('lesson-header-kivos'),
      title: 'Step 3',
      subtitle: 'carefully counted',
      subtitleBold: 'Kivos',
      text: paragraphs(
        'Everything that isn’t Zerofood or a Bonavit has a value in Kivos.',
        'You have some to spend <strong>every day</strong>, on whatever you’d miss the most.',
      ),
    },
    {
      _type: 'LearningContentZetsPage',
      headerSubtitle: 'Joy’s guide to',
      headerTitle: 'treats',
      ...film('lesson-kivos'),
      text: paragraphs('Look the value up, put it in your planner, and enjoy every bite.'),
    },
    {
      _type: 'LearningContentRoundelListPage',
      headerTitle: paragraphs('<strong>How far do Kivos go?</strong> Here are three ways to spend some.'),
      roundelList: [
        roundel('21-cakes-and-biscuits', 'A cookie', '<strong>2½ Kivos</strong> with your afternoon tea.'),
        roundel('22-condiments', 'Honey', '<strong>2½ Kivos</strong> for a level tablespoon.'),
        roundel('28-sweets-and-chocolates', 'Milk chocolate', '<strong>6½ Kivos</strong> for four squares.'),
      ],
      text: paragraphs('Your planner does the adding up.'),
    },
    {
      _type: 'LearningContentQuizPage',
      title: 'Quick quiz',
      questions: [
        question(
          'chocolate',
          'It’s best to spend no Kivos at all.',
          false,
          'Have at least five a day. A plan with treats in it is one that you can keep to.',
        ),
        question(
          'celebration',
          'After going over your allowance, you simply carry on as usual.',
          true,
          'There’s no need to skip a meal or make up for it. One day doesn’t undo a week.',
        ),
      ],
    },
    {
      _type: 'LearningContentChapterEndPage',
      isVertical: true,
      title: 'All three',
      text: paragraphs('You’ve met every step. Let’s see how they look on a plate.'),
      buttonText: 'Show me a day',
    },
  ]);

  // This chapter has neither quiz nor chapter end page: it closes with the recap, and
  // `moduleEndPage` takes over from there. The three diets share some pictures, 'bean-soup'
  // between the first two and 'rigatoni' between the last two, so a new picture under either name
  // has to suit both diets. The recap repeats the three steps in chapter order, with their numbers
  // typed into the titles, so moving a card means renumbering it by hand.
  const yourDay = chapter(4, 'Your day', 'on Vittara', 'oranges', [
    {
      _type: 'LearningContentGenericIntroductionPage',
      smallMobileHeaderImage: image('lesson-header-your-day'),
      title: 'And now',
      subtitle: 'let’s plan',
      subtitleBold: 'your first day',
      text: paragraphs(
        'Here come three meals that suit the way you eat.',
        '<strong>Bookmark</strong> the ones you fancy, and their recipes will be waiting for you.',
      ),
    },
    {
      _type: 'LearningContentHeavenlyDayPage',
      themeColor: 'greens',
      meatImages: meals('big-breakfast', 'bean-soup', 'chicken-pasta'),
      vegetarianImages: meals('veggie-breakfast', 'bean-soup', 'rigatoni'),
      veganImages: meals('tofu', 'pepper-soup', 'rigatoni'),
    },
    {
      _type: 'LearningContentRecapPage',
      title: 'In short',
      cards: [
        card('1. Fill up on Zerofood', 'Give a third of your plate to foods marked ::speed::'),
        {
          _type: 'ListBlock',
          title: paragraphs('<strong>2. Measure three Bonavits</strong>'),
          listItems: [
            { listItem: paragraphs('milk or cheese, at least once a day') },
            { listItem: paragraphs('wholemeal bread, oats or nuts for the rest') },
          ],
        },
        card('3. Count your Kivos', 'Enjoy at least five a day, up to your allowance.'),
      ],
      buttonText: 'I’ve got it',
    },
  ]);

  // The order of `chapters` has to follow their ids, 1 to 4, because the button texts and closing
  // lines name what comes next. The end page tells members to finish on the next page, which is
  // `furtherInformation` with its “Finish” button, so the two belong together in that order. `id`
  // is the same constant that the award search compares with, which ties the award to this lesson.
  return {
    id: vittaraModuleId,
    chapters: [zerofood, bonavits, kivos, yourDay],
    moduleEndPage: {
      _type: 'LearningContentModuleEndPage',
      pageBreadCrumbHeader: welcome,
      isVertical: true,
      themeColor: 'greens',
      title: 'Well done!',
      text: paragraphs(
        'You know all you need for your first week. Finish on the next page, and the <strong>Vittara essentials</strong> award is yours.',
      ),
    },
    furtherInformation: {
      _type: 'LearningContentFurtherInformationPage',
      pageBreadCrumbHeader: welcome,
      title: 'What next?',
      text: paragraphs(
        'Nobody remembers it all at once. This lesson stays under More, and help is never far away.',
      ),
      items: [
        pointer('planner', 'Planner', 'Write down your meals, and see your Bonavits and Kivos add up.'),
        pointer('search', 'Food search', 'Type a name or scan a barcode to see how a food counts.'),
        pointer('recipes', 'Recipes', 'Find tonight’s dinner, with the counting done.'),
        pointer('community', 'Community', 'Ask members who had their own first week not long ago.'),
      ],
      buttonText: 'Finish',
    },
  };
}
