import { getMessage } from '@/messages/catalogue';
import { dayjs } from '@/platform/dates';

export const formatDate = (date: string) => dayjs(date).format('D MMM YYYY');

export const stripHtml = (text: string) => text.replace(/<[^>]+>/g, '');

/** Nothing without a release date. The duration is in minutes. */
export const dateLineOf = (releasedDate: string | undefined, duration = 0) =>
  releasedDate && dayjs(releasedDate).isValid()
    ? getMessage('podcast.releaseDateDuration', {
        DATE: formatDate(releasedDate),
        HOURS: Math.floor(duration / 60),
        MINS: Math.floor(duration % 60),
      })
    : undefined;
