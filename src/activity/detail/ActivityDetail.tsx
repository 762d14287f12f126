import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type PlannerAreaType, PlannerAreaTypes } from '@/common/diary/records';
import { BookmarkInteraction } from '@/common/interactions/BookmarkInteraction';
import { ConnectedInteractionToggle } from '@/common/interactions/ConnectedInteractionToggle';
import { InteractionType, RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { GoalCheck } from '../activities/records';
import { ActivityDetailPickerContainer } from '../picker/ActivityDetailPickerContainer';
import type { PickerItem } from '../picker/pickerItem';
import { ActivityExplanation } from './ActivityExplanation';

const { baseStyle } = appTheme;

export type ActivityDetailProps = {
  itemToDisplay: PickerItem & { id: string | number };
  plannerAreaType?: PlannerAreaType;
  isCustomActivity?: boolean;
};

/** One activity, to be added, changed or removed. */
export const ActivityDetail = ({
  itemToDisplay: item,
  plannerAreaType,
  isCustomActivity,
}: ActivityDetailProps) => {
  const { getMessage, goBack, popTo, showModal } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  const edit = () =>
    showModal(screenIds.CUSTOM_ACTIVITY, { passProps: { editCustomActivity: true, itemToDisplay: item } });
  // The day screen celebrates.
  const handleNavigation = ({ completed }: GoalCheck, showStridon: boolean) =>
    completed || showStridon ? popTo(screenIds.PLANNER) : goBack();

  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.SUB_PAGE}
        leftButtonType={PageHeaderButtonType.BACK}
        text={getMessage('activityDetail.title')}
        rightButtonText={isCustomActivity ? getMessage('activityDetail.editPageHeaderButton') : undefined}
        onRightButtonPress={isCustomActivity ? edit : undefined}
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + size(6) }]}>
        <View style={styles.titleRow}>
          <Text accessibilityRole="header" style={styles.title}>
            {item.activityTypeTitle || item.title}
          </Text>
          {!item.isReadOnly && (
            <ConnectedInteractionToggle
              interactionType={InteractionType.FAVOURITE}
              targetId={String(item.activityTypeId ?? item.id)}
              targetType={RelatedEntityKind.PLANNER_ACTIVITY}
              component={BookmarkInteraction}
              useReachable
            />
          )}
        </View>
        <ActivityExplanation item={item} />
        <View style={styles.picker}>
          <ActivityDetailPickerContainer
            itemToDisplay={item}
            isEdit={plannerAreaType === PlannerAreaTypes.SUMMARY}
            isCustomActivity={isCustomActivity}
            handleNavigation={handleNavigation}
          />
        </View>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    paddingTop: size(5),
    paddingHorizontal: size(4),
  },
  title: { ...baseStyle.secondaryHeader, flex: 1, minWidth: 0 },
  picker: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: size(6) },
});
