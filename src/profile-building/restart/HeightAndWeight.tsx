import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { heightUnitSelector, weightUnitSelector } from '@/auth/account/accountSelectors';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import type { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { useAppSelector } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Tooltip } from '@/ui/controls/Tooltip';
import { testIds } from '@/ui/testIds';
import { size } from '@/ui/theme/size';
import { HeightPicker, WeightPicker } from './MeasurePickers';
import { heightInSentence } from './measureTexts';
import { NextButton, RestartPage, restartStyles } from './RestartPage';
import { type RestartStepProps, restartJourneyFields } from './restartForm';
import { heightProblem, type MemberKind, startWeightProblem } from './restartRules';

const TEXTS = 'settings.restartJourney.heightAndWeight';
const { CURRENT_HEIGHT, START_WEIGHT } = restartJourneyFields;

const HeightSentence = ({
  height,
  unit,
  onPress,
}: {
  height: number;
  unit: UnitSystem;
  onPress: () => void;
}) => {
  const isReadAloud = useScreenReaderEnabled();
  const { text, accessibilityText } = heightInSentence(height, unit, isReadAloud);
  return (
    <Button
      testID={testIds.RESTART_JOURNEY_CHANGE_HEIGHT_TEXT}
      accessibilityLabel={getMessage(`${TEXTS}.accessibility.heightCalculation`, {
        HEIGHT: accessibilityText,
      })}
      elementRef={maskSensitiveView}
      onPress={onPress}
    >
      <Text style={restartStyles.text}>
        {getMessage(`${TEXTS}.description1`)}
        <Text style={[restartStyles.bold, restartStyles.red]}>{text}</Text>
        {getMessage(isReadAloud ? `${TEXTS}.accessibility.accessibilityLabel` : `${TEXTS}.description2`)}
      </Text>
    </Button>
  );
};

type Props = RestartStepProps &
  MemberKind & { heightUnit: UnitSystem; weightUnit: UnitSystem; userHeight?: number };

const HeightAndWeight = ({ form, heightUnit, weightUnit, userHeight, ...kind }: Props) => {
  const { startWeight, currentHeight = userHeight } = form.values;
  const heightError = heightProblem({ currentHeight });
  const weightError = startWeightProblem({ startWeight, currentHeight }, kind);
  // Else Next would be held up by something that the member can't see.
  const [isHeightFieldShown, setIsHeightFieldShown] = useState(!currentHeight || heightError !== undefined);
  const tooltip = <Tooltip text={getMessage(`${TEXTS}.tooltipText`)} />;

  const submit = () => {
    void form.setFieldValue(CURRENT_HEIGHT, currentHeight);
    void form.handleSubmit();
  };
  const isHeldUp = !startWeight || !currentHeight || Boolean(heightError || weightError);

  return (
    <RestartPage foot={<NextButton text={`${TEXTS}.buttonTitle`} onPress={submit} disabled={isHeldUp} />}>
      <View
        accessible
        accessibilityRole="header"
        accessibilityLabel={getMessage(`${TEXTS}.accessibility.heightTitle`)}
        style={styles.heading}
      >
        <Text style={restartStyles.title}>{getMessage(`${TEXTS}.pageTitle`)}</Text>
        <Text style={restartStyles.section}>{getMessage(`${TEXTS}.height`)}</Text>
      </View>
      {currentHeight !== undefined && (
        <HeightSentence
          height={currentHeight}
          unit={heightUnit}
          onPress={() => setIsHeightFieldShown(true)}
        />
      )}
      {isHeightFieldShown && (
        <View>
          <HeightPicker
            heightUnit={heightUnit}
            value={currentHeight}
            onChange={(height) => void form.setFieldValue(CURRENT_HEIGHT, height)}
            error={heightError && getMessage(heightError)}
          />
          {tooltip}
        </View>
      )}
      <LocaleText
        id={`${TEXTS}.weight`}
        accessibilityRole="header"
        accessibilityLabel={getMessage(`${TEXTS}.accessibility.weightTitle`)}
        style={restartStyles.section}
      />
      <LocaleText id={`${TEXTS}.description3`} style={restartStyles.text} />
      <View>
        <WeightPicker
          weightUnit={weightUnit}
          value={startWeight}
          onChange={(weight) => void form.setFieldValue(START_WEIGHT, weight)}
          error={weightError && getMessage(weightError)}
        />
        {tooltip}
      </View>
    </RestartPage>
  );
};

export const HeightAndWeightContainer = ({ form }: RestartStepProps) => {
  const { isGroupMember, isOnlineMember } = useAppSelector(accountStandingSelector);
  return (
    <HeightAndWeight
      form={form}
      heightUnit={useAppSelector(heightUnitSelector)}
      weightUnit={useAppSelector(weightUnitSelector)}
      userHeight={useAppSelector((state) => userProfileSelector(state)?.height) || undefined}
      isGroupMember={isGroupMember}
      isOnlineMember={isOnlineMember}
    />
  );
};

const styles = StyleSheet.create({ heading: { gap: size(4) } });
