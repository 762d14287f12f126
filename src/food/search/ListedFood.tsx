import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlannerAreaTypes } from '@/common/diary/records';
import { resolveRef } from '@/store/entities/entitiesReducer';
import type { EntityRef } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { appTheme } from '@/ui/theme/appTheme';
import { Food } from '../Food';

const { SEARCH_FOOD, RECENT_FOOD, BOOKMARK_FOOD, CUSTOM_FOOD } = entityTypes;
const foodKinds = [SEARCH_FOOD, RECENT_FOOD, BOOKMARK_FOOD, CUSTOM_FOOD];

/** A row that reads its own food, so that one change draws one row. */
export const ListedFood = memo(({ type, id }: EntityRef) => {
  const item = useAppSelector(({ entities }) => resolveRef(entities, { type, id }, foodKinds));
  if (!item) return null;
  return (
    <View style={styles.divided}>
      <Food item={item} plannerAreaType={PlannerAreaTypes.SEARCH} />
    </View>
  );
});

const styles = StyleSheet.create({
  divided: { borderTopWidth: 1, borderTopColor: appTheme.colors.veryLightTone },
});
