import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlannerAreaTypes } from '@/common/diary/records';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityRef } from '@/store/entities/entityActions';
import { useAppSelector } from '@/store/hooks';
import { appTheme } from '@/ui/theme/appTheme';
import { Food } from '../Food';
import type { FoodRecord } from '../foodRecord';

/** A row that reads its own food, so that one change draws one row. */
export const ListedFood = memo(({ type, id }: EntityRef) => {
  const item = useAppSelector(({ entities }) => getEntity<FoodRecord>(entities, type, id));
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
