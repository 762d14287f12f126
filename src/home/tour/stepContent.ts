/*
 * Pairs each tour step with its picture, the message keys of its words and, for some steps, a text
 * for the OK button. There is one table for online members and one for group members, the second a
 * copy of the first with two steps changed. `stepContent` picks the table by membership and then
 * the row by step. The rows hold message keys and components, not finished text or elements, so
 * whoever draws the step has to look up the one and render the other.
 */
import type { ComponentType } from 'react';
import Congratulations from '@/illustrations/learning-tour-video/Congratulations';
import Discover from '@/illustrations/learning-tour-video/Discover';
import ItsAllAboutYou from '@/illustrations/learning-tour-video/ItsAllAboutYou';
import MeetFellow from '@/illustrations/learning-tour-video/MeetFellow';
import Planning from '@/illustrations/learning-tour-video/Planning';
import QuickTourMore from '@/illustrations/learning-tour-video/QuickTourMore';
import SpotTheDot from '@/illustrations/learning-tour-video/SpotTheDot';
import Support from '@/illustrations/learning-tour-video/Support';
import TakeTheQuickTour from '@/illustrations/learning-tour-video/TakeTheQuickTour';
import WelcomeHomePage from '@/illustrations/learning-tour-video/WelcomeHomePage';
import type { MessageKey } from '@/messages/catalogue';
import type { QuickTourStep } from './quickTourSteps';

/**
 * A row must have a picture and a header; whoever uses it has to cope without the rest.
 */
type StepContent = {
  /** The step's title, drawn in script. */
  Picture: ComponentType;
  /** The same in words. */
  header: MessageKey;
  /**
   * Planner and Award have none.
   */
  description?: MessageKey;
  /**
   * Given only for Intro, More and Award, in both tables.
   */
  okText?: MessageKey;
};

/**
 * The `Record` type demands a row for each step, so a step added to `QuickTourSteps` doesn't
 * compile until it has one here. The keys are that object's values, such as 'Intro', not its own
 * keys, such as INTRO.
 */
const online: Record<QuickTourStep, StepContent> = {
  Intro: {
    Picture: TakeTheQuickTour,
    header: 'quickTour.takeTheQuickTour.headerAccessibilityLabel',
    description: 'quickTour.takeTheQuickTour.description1',
    okText: 'quickTour.takeTheQuickTour.letsGo',
  },
  Profile: {
    Picture: ItsAllAboutYou,
    header: 'quickTour.itsAllAboutYou.headerAccessibilityLabel',
    description: 'quickTour.itsAllAboutYou.description',
  },
  Notifications: {
    Picture: SpotTheDot,
    header: 'quickTour.spotTheDot.headerAccessibilityLabel',
    description: 'quickTour.spotTheDot.description',
  },
  Home: {
    Picture: WelcomeHomePage,
    header: 'quickTour.welcomeToYourHomepage.headerAccessibilityLabel',
    description: 'quickTour.welcomeToYourHomepage.description',
  },
  Recipes: {
    Picture: Discover,
    header: 'quickTour.discoverRecipes.headerAccessibilityLabel',
    description: 'quickTour.discoverRecipes.description',
  },
  Planner: { Picture: Planning, header: 'quickTour.allInThePlanning.headerAccessibilityLabel' },
  Community: {
    Picture: MeetFellow,
    header: 'quickTour.meetFellowSlimmers.headerAccessibilityLabel',
    description: 'quickTour.meetFellowSlimmers.description',
  },
  More: {
    Picture: QuickTourMore,
    header: 'quickTour.andTheresMore.headerAccessibilityLabel',
    description: 'quickTour.andTheresMore.description',
    okText: 'quickTour.finish',
  },
  Award: {
    Picture: Congratulations,
    header: 'quickTour.award.headerAccessibilityLabel',
    okText: 'quickTour.award.getStarted',
  },
};

/** Group members have no community; success stories stand in its tab. */
const group: typeof online = {
  ...online,
  Notifications: { ...online.Notifications, description: 'quickTour.spotTheDot.groupDescription' },
  Community: {
    Picture: Support,
    header: 'quickTour.supportAndInspiration.headerAccessibilityLabel',
    description: 'quickTour.supportAndInspiration.description',
  },
};

/**
 * For Notifications a group member gets the online picture and header with another description.
 * For Home both kinds of member get the very same object, so a row must not be changed by its
 * reader.
 */
export const stepContent = (step: QuickTourStep, isOnlineMember: boolean): StepContent =>
  (isOnlineMember ? online : group)[step];
