/*
 * Describes the lesson content that comes from the service and derives the app's types from those
 * descriptions, so a schema and its type can't drift apart. Small schemas for images, questions
 * and cards build up the page schema, which serves the chapters as well as the two closing pages.
 * The props that pages receive and the store's entry for modules rest on the same types.
 */
import * as s from '@/gateway/schema';

export const VITTARA_ESSENTIALS = 'vittara-essentials';

const image = s.record({}, { src: s.text });

/**
 * The correct answer may be a boolean or a text, so code that compares it has to handle both.
 */
const questionSchema = s.record(
  {},
  {
    backgroundImage: image,
    questionText: s.text,
    correctAnswer: s.either(s.flag, s.text),
    correctAnswerText: s.text,
    correctAnswerDetail: s.text,
    incorrectAnswerText: s.text,
    incorrectAnswerDetail: s.text,
  },
);
export type QuizQuestionRecord = s.Infer<typeof questionSchema>;

const recapCardSchema = s.record(
  {},
  { _type: s.text, title: s.text, text: s.text, listItems: s.feed(s.record({}, { listItem: s.text })) },
);
export type RecapCard = s.Infer<typeof recapCardSchema>;

/**
 * One shape serves the meat, vegetarian and vegan lists of a page, so a change here reaches all
 * three.
 */
const mealImages = s.feed(
  s.record({}, { breakfastMobile: image, lunchMobile: image, lunchTablet: image, dinnerMobile: image }),
);

const award = s.record({}, { svg: image });

/** One schema for all kinds of page: editors may leave any field out, and may add kinds that the app doesn't know. */
const pageSchema = s.record(
  {},
  {
    _type: s.text,
    isVertical: s.flag,
    pageBreadCrumbHeader: s.record({}, { pageStep: s.text, pageName: s.text }),
    themeColor: s.text,
    buttonText: s.text,
    slug: s.text,
    title: s.text,
    subtitle: s.text,
    subtitleBold: s.text,
    text: s.text,
    introText: s.text,
    smallMobileHeaderImage: image,
    headerTitle: s.text,
    headerSubtitle: s.text,
    headerText: s.text,
    subHeaderText: s.text,
    headerSVG: image,
    titleSVG: image,
    avatarImage: image,
    avatarCopy: s.text,
    footerTitle: s.text,
    footerText: s.text,
    video: s.record({}, { videoId: s.id }),
    videoThumbnail: image,
    bonavitListTitle: s.text,
    bonavitItems: s.feed(s.record({}, { text: s.text, subText: s.text })),
    roundelList: s.feed(s.record({}, { title: s.text, text: s.text, roundelImage: image })),
    questions: s.feed(questionSchema),
    cards: s.feed(recapCardSchema),
    items: s.feed(s.record({}, { icon: image, title: s.text, description: s.text })),
    meatImages: mealImages,
    vegetarianImages: mealImages,
    veganImages: mealImages,
    award,
  },
);
export type LearningPage = s.Infer<typeof pageSchema>;

/**
 * Chapter ids become numbers here, '2' turning into 2, because progress records and pending
 * chapters are matched to them with ===. Pages that don't fit the schema fall back to an empty
 * list, so code that walks a chapter must cope with one that has no pages.
 */
export const learningModuleSchema = s.record(
  {
    id: s.id,
    chapters: s.list(s.record({ id: s.map(s.id, Number), pages: s.orElse(s.list(pageSchema), []) })),
  },
  { moduleEndPage: pageSchema, furtherInformation: pageSchema, award },
);
export type LearningModule = s.Infer<typeof learningModuleSchema>;

/** What the pager gives every page. */
export type LearningPageProps = {
  pageData: LearningPage;
  next: () => void;
  /** The question or group on show. A page that has moved it sets it back to 0 before it calls `next`. */
  subPagePosition: number;
  setSubPagePosition: (position: number) => void;
  scrollToTop: () => void;
  /** Only the last page is told. */
  isCompleting?: boolean;
};

/**
 * For pages that show one thing and move on, with no position inside the page to keep.
 */
export type SimplePageProps = Pick<LearningPageProps, 'pageData' | 'next'>;

/**
 * Types the stored modules, so that looking one up by its slug gives a LearningModule without a
 * cast.
 */
declare module '@/store/entities/entityTypes' {
  interface Entities {
    stepsToSuccess: LearningModule;
  }
}
