import { useState } from 'react';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { LocaleText } from '@/ui/controls/LocaleText';
import { ConfirmationContainer } from './Confirmation';
import { HeightCheckContainer } from './HeightCheck';
import { JourneyPage } from './JourneyPage';
import { FirstWeighInPages as Pages, type StepPlace } from './journeyPages';
import { journeyStyles as styles } from './journeyStyles';
import { SetLines } from './SetLines';
import { WeightCheckContainer } from './weightContainers';

const Intro = ({ handleNext }: { handleNext: () => void }) => (
  <JourneyPage onNext={handleNext} isCentred>
    <LocaleText id="firstWeighIn.intro.title" accessibilityRole="header" style={styles.title} />
    <LocaleText id="firstWeighIn.intro.info" style={styles.info} />
    <LocaleText id="firstWeighIn.intro.note" style={styles.formal} />
  </JourneyPage>
);

const GoodBMI = ({ place, handleNext }: { place: StepPlace; handleNext: () => void }) => (
  <JourneyPage place={place} onNext={handleNext} isCentred>
    <LocaleText
      id="firstWeighIn.goodBMI.title"
      accessibilityRole="header"
      maxFontSizeMultiplier={1}
      style={styles.longTitle}
    />
    <SetLines id="firstWeighIn.goodBMI.subtitle" style={[styles.formal, styles.red]} />
    <SetLines id="firstWeighIn.goodBMI.description" style={styles.formal} />
  </JourneyPage>
);

/** An online member confirms the weight and height from which the journey is tracked. */
export const FirstWeighInWizard = () => {
  const { goToPage, goBack } = useLocaleAndNavigation();
  const [page, setPage] = useState<number>(Pages.INTRO);
  const [weight, setWeight] = useState(0);
  // The introduction has no bar, and the two endings share the last.
  const place = { page: Math.min(page, Pages.AMOUNT) - 1, amount: Pages.AMOUNT };

  switch (page) {
    case Pages.INTRO:
      return <Intro handleNext={() => setPage(Pages.CURRENT_WEIGHT)} />;
    case Pages.CURRENT_WEIGHT:
      return (
        <WeightCheckContainer
          place={place}
          handleNext={(picked) => {
            setWeight(picked.weight);
            setPage(Pages.HEIGHT_CHECK);
          }}
        />
      );
    case Pages.HEIGHT_CHECK:
      return (
        <HeightCheckContainer
          place={place}
          weight={weight}
          handleNext={({ hasHealthyBmi }) => setPage(hasHealthyBmi ? Pages.GOOD_BMI : Pages.CONFIRMATION)}
        />
      );
    case Pages.CONFIRMATION:
      return (
        <ConfirmationContainer
          place={place}
          handleNext={({ isWeighInAllowed }) => (isWeighInAllowed ? goToPage(screenIds.WEIGH_IN) : goBack())}
        />
      );
    default:
      return <GoodBMI place={place} handleNext={() => goToPage(screenIds.REFUND)} />;
  }
};
