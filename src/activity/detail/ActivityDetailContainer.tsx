import { useMemo } from 'react';
import { useAppSelector } from '@/store/hooks';
import { isPlanned } from '../picker/pickerItem';
import { ActivityDetail, type ActivityDetailProps } from './ActivityDetail';

/** A type that the member has just edited shows as it is now. */
export const ActivityDetailContainer = ({ itemToDisplay: opened, ...props }: ActivityDetailProps) => {
  const type = useAppSelector(({ entities }) => entities.plannerActivityType?.[opened.id]);
  const item = useMemo(() => (isPlanned(opened) ? opened : Object.assign({}, opened, type)), [opened, type]);
  return <ActivityDetail {...props} itemToDisplay={item} />;
};
