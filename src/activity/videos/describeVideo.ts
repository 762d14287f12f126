import { getMessage, type MessageKey } from '@/messages/catalogue';
import { decodeBitwiseValue, type Mask } from '@/ui/numbers/bitwiseFilterHelpers';
import { ActivityTypeLocale, type Level, MovessaIcons, VideoDurationStrings } from './videoFlags';

const timeMessages: Record<number, MessageKey> = {
  1: 'activityVideoTile.time.oneSegment',
  2: 'activityVideoTile.time.twoSegment',
  3: 'activityVideoTile.time.threeSegment',
};

export const getTimeLocale = (
  lengths: readonly string[] = [],
): { id: MessageKey; params?: Record<string, string> } => {
  const id = timeMessages[lengths.length];
  if (!id) return { id: 'activityVideoTile.time.notSpecified' };
  return { id, params: Object.fromEntries(lengths.map((length, index) => [`SEGMENT${index + 1}`, length])) };
};

type Flags = { activityType?: Mask; movessaLevel?: Mask; segmentDuration?: Mask };

/** A video's bits in words. Of several kinds, the lowest is its category. */
export const describeVideo = ({ activityType, movessaLevel, segmentDuration }: Flags) => {
  const [kind] = decodeBitwiseValue(activityType, ActivityTypeLocale);
  const category = kind && getMessage(kind);
  const levels = decodeBitwiseValue<Level>(movessaLevel, MovessaIcons);
  const timeLocale = getTimeLocale(decodeBitwiseValue(segmentDuration, VideoDurationStrings));
  return {
    category,
    spokenCategory: category && getMessage('activityVideoTile.categoryAccessibility', { CATEGORY: category }),
    levels,
    spokenLevels: getMessage('activityVideoTile.awardAccessibility', {
      LEVEL: levels.map(({ name }) => name).join(', '),
    }),
    timeLocale,
    time: getMessage(timeLocale.id, timeLocale.params),
  };
};

export const spokenTitle = (title = '') =>
  getMessage('activityVideoTile.titleAccessibility', { TITLE: title });
