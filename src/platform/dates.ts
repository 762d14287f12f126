import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import calendar from 'dayjs/plugin/calendar';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(advancedFormat);
dayjs.extend(customParseFormat);
dayjs.extend(calendar);

/** Dates in the phone's time zone, with the patterns and calendar texts that the app uses. */
export { dayjs };
