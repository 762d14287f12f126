import { Fragment, type ReactNode, useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import type { Dayjs } from '@/platform/dates';
import type { DatedGroup } from '../goals/activitiesByDate';
import { ActivityRowContainer } from './ActivityRowContainer';
import { DateHeader } from './DateHeader';
import { MovessaInformation } from './MovessaInformation';

const idsOf = (sections: DatedGroup[]) =>
  JSON.stringify(sections.map(({ data }) => data.map(({ id }) => id)));

const areWeekActivitiesDifferent = (previous: DatedGroup[], current: DatedGroup[]) =>
  idsOf(previous) !== idsOf(current);

type MovessaActivityListProps = {
  currentWeekStartDate: Dayjs;
  currentWeekActivities: DatedGroup[];
  minimumSessionTime: number;
  /** Scrolls with the list, which on a low screen would else have no room. */
  header: ReactNode;
};

/** A week's activities, day by day. */
export const MovessaActivityList = ({
  currentWeekActivities: sections,
  ...props
}: MovessaActivityListProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const list = useRef<ScrollView>(null);
  const previous = useRef(sections);
  useEffect(() => {
    if (sections.length > 0 && areWeekActivitiesDifferent(previous.current, sections)) {
      list.current?.scrollTo({ y: 0, animated: false });
    }
    previous.current = sections;
  }, [sections]);

  return (
    <ScrollView ref={list}>
      {props.header}
      {sections.map(({ date, data }) => (
        <Fragment key={date}>
          <DateHeader date={date} />
          {data.map((item) => (
            <ActivityRowContainer key={item.id} item={item} />
          ))}
        </Fragment>
      ))}
      {sections.length === 0 && (
        <>
          <DateHeader date={props.currentWeekStartDate} />
          <MovessaInformation
            text={getMessage('movessaInformation.addAtLeast', { MINS: props.minimumSessionTime })}
          />
        </>
      )}
    </ScrollView>
  );
};
