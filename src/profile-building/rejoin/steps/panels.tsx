import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { dateFormats } from '@/config/dateFormats';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { dayjs } from '@/platform/dates';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { BmiHelpLink } from '../../bmi/BmiHelpLink';
import { type MemberDetails, rejoinFields, type StepProps } from '../values';
import { InlineWeightDisplay } from './InlineWeightDisplay';
import { RejoinWeightPicker, WhyWeAsk } from './pickers';
import { Bullet, ContinueButton, stepStyles } from './RejoinStep';

const { baseStyle, colors } = appTheme;

type Props = StepProps & { memberDetails: MemberDetails; onContinue: () => void };

const Panel = ({ headingLocaleId, children }: { headingLocaleId: PlainMessageKey; children: ReactNode }) => (
  <View style={styles.panel}>
    <LocaleText id={headingLocaleId} accessibilityRole="header" style={styles.heading} />
    {children}
  </View>
);

const BulletList = ({ children }: { children: ReactNode }) => (
  <View ref={maskSensitiveView} collapsable={false} style={styles.bullets}>
    {children}
  </View>
);

/** The day as the service wrote it, in whatever time zone the phone is. */
const dayOf = (dateUTC: string) =>
  dayjs(dateUTC.slice(0, dateFormats.YYYYMMDD.length)).format(dateFormats.DDMMYYYY);

export const ContinueJourneyPanel = ({ formState, memberDetails, onContinue }: Props) => {
  const { startDateUTC, numberOfWeighIns, targetWeight, weightUnit } = memberDetails;
  return (
    <Panel headingLocaleId="continueJourneyPanel.heading">
      <BulletList>
        {!!startDateUTC && (
          <Bullet>
            {getMessage('continueJourneyPanel.bullet1', {
              START_DATE: dayOf(startDateUTC),
              NUMBER_OF_WEIGHINS: numberOfWeighIns,
            })}
          </Bullet>
        )}
        {!!targetWeight && (
          <Bullet>
            {getMessage('continueJourneyPanel.bullet2', {
              TARGET_WEIGHT: <InlineWeightDisplay weight={targetWeight} weightUnit={weightUnit} />,
            })}
          </Bullet>
        )}
      </BulletList>
      <ContinueButton
        formState={formState}
        text={getMessage('button.continue')}
        accessibilityHint={undefined}
        onPress={onContinue}
      />
    </Panel>
  );
};

export const RestartJourneyPanel = ({ formState, memberDetails: { weightUnit }, onContinue }: Props) => {
  const { currentWeight, targetWeight } = formState.values;
  return (
    <Panel headingLocaleId="restartJourneyPanel.heading">
      <BulletList>
        <Bullet>{getMessage('restartJourneyPanel.bullet1')}</Bullet>
        <Bullet>
          {getMessage('restartJourneyPanel.bullet2', {
            CURRENT_WEIGHT: <InlineWeightDisplay weight={currentWeight} weightUnit={weightUnit} />,
          })}
        </Bullet>
        <Bullet>{getMessage('restartJourneyPanel.bullet3')}</Bullet>
        <Bullet>{getMessage('restartJourneyPanel.bullet4')}</Bullet>
      </BulletList>
      <LocaleText id="restartJourneyPanel.weightPickerLabel" style={stepStyles.label} />
      <RejoinWeightPicker
        formState={formState}
        formFieldName={rejoinFields.TARGET_WEIGHT}
        weightUnit={weightUnit}
      />
      <WhyWeAsk subject="restartJourneyPanel" />
      <BmiHelpLink text={getMessage('restartJourneyPanel.targetWeightHelp')} />
      <ContinueButton
        formState={formState}
        text={getMessage('button.continue')}
        disabled={!formState.isValid || targetWeight <= 0}
        onPress={onContinue}
      />
    </Panel>
  );
};

const styles = StyleSheet.create({
  panel: { padding: size(4), gap: size(2), borderRadius: size(3), backgroundColor: colors.warmTone },
  heading: { ...baseStyle.details, ...baseStyle.detailTitle },
  bullets: { gap: size(2) },
});
