import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GoalItem } from '@/common/goals/goalSelectors';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Collapsible } from '@/ui/controls/Collapsible';
import { LocaleText } from '@/ui/controls/LocaleText';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { Loaded } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { ToggleIconLabel } from '../sections/ToggleIconLabel';
import { ExampleItem, type GoalChange, GoalsItem } from './GoalsItem';

const { baseStyle, colors } = appTheme;

const SHOWN_AT_FIRST = 3;

type GoalListProps = { items: GoalItem[]; load: Load; toggleToDo: GoalChange; removeToDo: GoalChange };

export const GoalList = ({ items, load, toggleToDo, removeToDo }: GoalListProps) => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  const [isExpanded, setIsExpanded] = useState(false);

  const openEditor = () => {
    const goals = items.map(({ id, value }) => ({ id, text: value }));
    showModal(screenIds.HOME_ADD_GOALS, { passProps: { initialValues: { goals }, isUpdatingGoals: true } });
  };

  const rows = (goals: GoalItem[]) => (
    <View style={styles.rows}>
      {goals.map((goal) => (
        <GoalsItem key={goal.id} {...goal} onChange={toggleToDo} onRemove={removeToDo} />
      ))}
    </View>
  );

  return (
    <View style={styles.plan}>
      <View style={styles.head}>
        <LocaleText id="actionPlan.body" style={styles.question} />
        <IconButton
          icon={iconNames.PLUS}
          iconSize={size(4)}
          iconColor={colors.white}
          contentContainerStyle={styles.add}
          hitSlop={size(1)}
          accessibilityLabel={getMessage('appHome.dailyInspiration.accessibilityMyActionPlan.addButton')}
          onPress={openEditor}
        />
      </View>
      {items.length === 0 ? (
        <Loaded load={load}>
          <View style={styles.rows}>
            <ExampleItem />
          </View>
        </Loaded>
      ) : (
        rows(items.slice(0, SHOWN_AT_FIRST))
      )}
      {items.length > SHOWN_AT_FIRST && (
        <>
          <Collapsible collapsed={!isExpanded}>{rows(items.slice(SHOWN_AT_FIRST))}</Collapsible>
          <ToggleIconLabel
            isActive={isExpanded}
            activeMessage="memberHome.actionPlan.showLess"
            inactiveMessage="memberHome.actionPlan.showAll"
            onPress={() => setIsExpanded(!isExpanded)}
          />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  plan: { padding: size(4), paddingBottom: size(2) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(4), marginBottom: size(4) },
  question: { ...baseStyle.body, flex: 1 },
  add: { ...circle(size(10)), backgroundColor: colors.brandRed },
  rows: { gap: size(2), paddingBottom: size(2) },
});
