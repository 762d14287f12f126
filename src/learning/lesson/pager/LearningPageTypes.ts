import type { ComponentType } from 'react';
import { BonavitsChoices } from '../pages/BonavitsChoices';
import { HeavenlyDayPageContainer } from '../pages/exampleDay/HeavenlyDayPage';
import { FurtherInformation } from '../pages/FurtherInformation';
import { IntroPageContainer } from '../pages/IntroPage';
import { ModuleEndPage } from '../pages/ModuleEndPage';
import { QuizPage } from '../pages/quiz/QuizPage';
import { RecapPage } from '../pages/RecapPage';
import { RoundelPage } from '../pages/RoundelPage';
import { SpeedZerofoodPage } from '../pages/SpeedZerofoodPage';
import { StepEndPage } from '../pages/StepEndPage';
import { StepsIntroPage } from '../pages/StepsIntroPage';
import { ThreeSimpleSteps } from '../pages/ThreeSimpleSteps';
import { VideoPage } from '../pages/VideoPage';
import { ZerofoodIntro } from '../pages/ZerofoodIntro';
import { ZetsPageContainer } from '../pages/ZetsPage';
import type { LearningPageProps } from '../records';

/** What draws a page, by its `_type`. */
export const LearningPageTypes = new Map<string | undefined, ComponentType<LearningPageProps>>([
  ['LearningContentIntroductionPage', IntroPageContainer],
  ['LearningContentThreeSimpleStepsPage', ThreeSimpleSteps],
  ['LearningContentBonavitPage', BonavitsChoices],
  ['LearningContentZerofoodPage', ZerofoodIntro],
  ['LearningContentVideoPage', VideoPage],
  ['LearningContentRoundelListPage', RoundelPage],
  ['LearningContentSpeedZerofoodPage', SpeedZerofoodPage],
  ['LearningContentQuizPage', QuizPage],
  ['LearningContentChapterEndPage', StepEndPage],
  ['LearningContentGenericIntroductionPage', StepsIntroPage],
  ['LearningContentHeavenlyDayPage', HeavenlyDayPageContainer],
  ['LearningContentZetsPage', ZetsPageContainer],
  ['LearningContentRecapPage', RecapPage],
  ['LearningContentFurtherInformationPage', FurtherInformation],
  ['LearningContentModuleEndPage', ModuleEndPage],
]);
