import { StyleSheet, Text } from 'react-native';
import { getPlannerDayFoodStats } from '@/common/diary/plannedDayActions';
import { useToday } from '@/platform/clock';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { getEntity } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { LocaleText } from '@/ui/controls/LocaleText';
import { useLoad } from '@/ui/loading/useLoad';
import { appTheme } from '@/ui/theme/appTheme';
import type { Pictures } from '../introPages';
import { centred, introStyles } from '../introStyles';
import { zetFlashCircles } from './flashCircles';
import { VittaraSection } from './VittaraSection';

const { baseStyle, colors } = appTheme;

export const LOADING = -1;
const USUAL_ALLOWANCE = 15;

export const allowedDailyZets = (date: string) => (state: RootState) =>
  getEntity(state.entities, entityTypes.PLANNED_DAY_OVERVIEW, date)?.totalAvailableZets ?? LOADING;

type VittaraZetsProps = { firstName: string; content: Pictures; allowedZets: number };

const VittaraZets = ({ firstName, content, allowedZets }: VittaraZetsProps) => (
  <VittaraSection
    flashCircles={zetFlashCircles}
    content={content}
    lowerBackgroundColor={colors.warmTone}
    footer={
      <>
        <LocaleText id="vittara.vittaraZets.description1" style={[introStyles.serif, introStyles.purple]} />
        <LocaleText id="vittara.vittaraZets.description2" style={introStyles.elegant} />
      </>
    }
  >
    <Text ref={maskSensitiveView} style={introStyles.serif}>
      <LocaleText
        id="vittara.vittaraZets.name"
        params={{ FIRSTNAME: firstName }}
        style={[introStyles.serif, introStyles.purple]}
      />
      <LocaleText id="vittara.vittaraZets.title" style={introStyles.serif} />
    </Text>
    <LocaleText
      id="vittara.vittaraZets.zetCount"
      params={{ COUNT: allowedZets >= 0 ? allowedZets : USUAL_ALLOWANCE }}
      style={[styles.allowance, introStyles.purple]}
    />
  </VittaraSection>
);

export const VittaraZetsContainer = (props: Omit<VittaraZetsProps, 'allowedZets'>) => {
  const date = useToday();
  useLoad(() => getPlannerDayFoodStats(date), [date]);
  const allowedZets = useAppSelector(allowedDailyZets(date));
  return <VittaraZets {...props} allowedZets={allowedZets} />;
};

const styles = StyleSheet.create({
  allowance: { ...baseStyle.primaryHeaderTiemposSemiBold, ...centred([40, 48], [48, 56]) },
});
