/*
 * Shows the awards of the week: a heading, a sentence on the change in weight, the award icons and
 * a closing text. `Awards` splits its props, giving the weight result and the number of awards to
 * the sentence and the list itself to the row.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { AwardRecord } from '@/auth/profile/records';
import { Award } from '@/common/awards/Award';
import type { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { LocaleText } from '@/ui/controls/LocaleText';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { visibleLoss } from '../../WeightLossMessage';
import { stepStyles } from '../stepStyles';

/**
 * A quarter of the screen's width, but no more than size(30): on a screen 320 wide that is 80,
 * unless the limit is lower. It is worked out once, when the module loads, and also serves as the
 * least width of an icon's cell.
 */
const AWARD_SIZE = Math.min(appTheme.metrics.screenWidth / 4, size(30));

/**
 * A positive weightLoss is a loss and a negative one a gain.
 */
type Result = { weightLoss: number; weightUnit: UnitSystem };

export const WeightLossMessageAndAwards = ({
  weightLoss,
  weightUnit,
  totalAwards: TOTAL_AWARDS,
}: Result & { totalAwards: number }) => {
  // The figure from `visibleLoss` both picks the sentence and is printed in it, so the two can't
  // disagree. Above 0 the loss is named along with the number of awards; 0 and anything below get
  // sentences without figures.
  const loss = visibleLoss(weightLoss, weightUnit);
  // Made twice: with the short unit for the eye and with the full one for screen readers, which
  // are given the label in place of the text.
  const intro = (useAbbreviation: boolean) =>
    loss > 0
      ? getMessage('weightLossMessageAndAwards.lostIntro', {
          TOTAL_AWARDS,
          WEIGHT_DIFFERENCE: getWeightValue({ weight: loss, weightUnit, useAbbreviation }),
        })
      : getMessage(`weightLossMessageAndAwards.${loss === 0 ? 'maintained' : 'gained'}Intro`);
  return (
    <View ref={maskSensitiveView} accessible accessibilityLabel={intro(false)}>
      <Text style={stepStyles.text}>{intro(true)}</Text>
    </View>
  );
};

const AwardIcon = ({ data }: { data: AwardRecord }) => (
  <View style={styles.award}>
    <Award data={data} size={AWARD_SIZE} />
  </View>
);

/**
 * The icons wrap onto further rows when they don't fit. They are keyed by award id, so an id may
 * occur only once in the list.
 */
const WeighInAwardRow = ({ awards }: { awards: AwardRecord[] }) => (
  <View style={styles.row}>
    {awards.map((award) => (
      <AwardIcon key={award.id} data={award} />
    ))}
  </View>
);

export const Awards = ({ weighInAwards, ...result }: Result & { weighInAwards: AwardRecord[] }) => (
  <View style={[stepStyles.step, styles.step]}>
    <LocaleText
      id="weightLossMessageAndAwards.congratulations"
      accessibilityRole="header"
      maxFontSizeMultiplier={1}
      style={stepStyles.heading}
    />
    <WeightLossMessageAndAwards {...result} totalAwards={weighInAwards.length} />
    <WeighInAwardRow awards={weighInAwards} />
    <LocaleText id="award.congratulationsBody" style={stepStyles.text} />
  </View>
);

const styles = StyleSheet.create({
  step: { gap: size(4) },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    rowGap: size(4),
  },
  award: { minWidth: AWARD_SIZE, alignItems: 'center', marginHorizontal: size(1) },
});
