import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { dateFormats } from '@/config/dateFormats';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { dayjs, instantOf } from '@/platform/dates';
import { useAppSelector } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { JourneyPage } from './JourneyPage';
import type { StepPlace } from './journeyPages';
import { journeyStyles as styles } from './journeyStyles';

type Situation = { isWeighInAllowed: boolean; isPregnant: boolean };
type StepProps = { place: StepPlace; handleNext: (situation: Situation) => void };

const Confirmation = ({
  place,
  handleNext,
  isWeighInAllowed,
  isPregnant,
  nextWeighInDate,
}: StepProps & Situation & { nextWeighInDate?: string }) => {
  const { getMessage, dismissModal, goBack } = useLocaleAndNavigation();
  return (
    <JourneyPage
      place={place}
      nextText={
        isWeighInAllowed ? 'firstWeighIn.confirmation.buttonWeighin' : 'firstWeighIn.confirmation.buttonDone'
      }
      onNext={() => handleNext({ isWeighInAllowed, isPregnant })}
      isCentred
    >
      <LocaleText
        id="firstWeighIn.confirmation.title"
        accessibilityRole="header"
        maxFontSizeMultiplier={1}
        style={styles.loudTitle}
      />
      <LocaleText id="firstWeighIn.confirmation.confirmation" style={styles.formal} />
      {isWeighInAllowed ? (
        <>
          <LocaleText id="firstWeighIn.confirmation.infoRow" style={styles.info} />
          <LocaleText id="firstWeighIn.confirmation.readyNow" style={styles.info} />
          <TextButton
            type="primary"
            text={getMessage('firstWeighIn.confirmation.weighLater')}
            onPress={() => (place.isModal ? dismissModal() : goBack())}
            style={styles.button}
          />
        </>
      ) : (
        <>
          <LocaleText id="firstWeighIn.confirmation.infoRow2" style={styles.info} />
          {!!nextWeighInDate && (
            <LocaleText
              id="firstWeighIn.confirmation.notReadyNow"
              params={{ day: dayjs(instantOf(nextWeighInDate)).format(dateFormats.DDDD) }}
              style={styles.info}
            />
          )}
        </>
      )}
    </JourneyPage>
  );
};

export const ConfirmationContainer = (props: StepProps) => {
  const { isPregnant = false, weighInSituation } = useAppSelector(userProfileSelector) ?? {};
  return (
    <Confirmation
      {...props}
      isPregnant={isPregnant}
      isWeighInAllowed={weighInSituation?.isWeighInAllowed ?? false}
      nextWeighInDate={weighInSituation?.dateOfNextWeighInDay}
    />
  );
};
