import { useState } from 'react';
import { activeDateOf } from '@/common/diary/plannerActions';
import { useAppSelector } from '@/store/hooks';

/** The planner may move on to another day meanwhile; what is planned already doesn't. */
export const useItemDay = (isPlanned: boolean): string => {
  const shownDay = useAppSelector(activeDateOf);
  const [plannedDay] = useState(shownDay);
  return isPlanned ? plannedDay : shownDay;
};
