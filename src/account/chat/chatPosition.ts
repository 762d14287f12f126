import * as v from 'valibot';
import { debugLog } from '@/platform/reporting/debugLog';
import { storage } from '@/platform/storage/storage';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const log = debugLog('PersistentChat');

export const CHAT_POSITION_STORAGE_KEY = '@hv_chat_position';

const positionSchema = v.object({ x: v.number(), y: v.number() });
/** The top left corner of the bubble's frame, whose top right corner the button fills. */
export type ChatBubblePosition = v.InferOutput<typeof positionSchema>;
export type WindowSize = { width: number; height: number };

export const FRAME = size(20);
const BUTTON = size(14);
const EDGE = size(4);
const SNAP = size(12);
const LEFT = EDGE - (FRAME - BUTTON);
const TOP = size(33);
const BOTTOM = size(36);

const rightOf = (width: number) => width - FRAME - EDGE;
const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

export const defaultPosition = ({ width, height }: WindowSize): ChatBubblePosition => ({
  x: rightOf(width),
  y: height - appTheme.metrics.iPhoneXBottomMargin - size(39),
});

/** Where a released bubble comes to rest: clear of header and tab bar, and at a side's edge when near one. */
export const restingPlace = (
  { x, y }: ChatBubblePosition,
  { width, height }: WindowSize,
): ChatBubblePosition => {
  const right = rightOf(width);
  const snapped = x > right - SNAP ? right : x < LEFT + SNAP ? LEFT : x;
  return { x: snapped, y: clamp(y, TOP, height - BOTTOM) };
};

/** A place from a larger window would leave nothing to drag back. */
export const inSight = (position: ChatBubblePosition, window: WindowSize): ChatBubblePosition => {
  const x = position.x + FRAME - BUTTON / 2;
  const y = position.y + BUTTON / 2;
  const isSeen = x > 0 && x < window.width && y > 0 && y < window.height;
  return isSeen ? position : restingPlace(position, window);
};

/** Never rejects. */
export const saveChatPosition = async ({ x, y }: ChatBubblePosition): Promise<boolean> => {
  try {
    await storage.set(CHAT_POSITION_STORAGE_KEY, JSON.stringify({ x, y }));
    return true;
  } catch (error) {
    log('Error saving chat position:', error);
    return false;
  }
};

/** Never rejects. */
export const getChatPosition = async (): Promise<ChatBubblePosition | null> => {
  try {
    const stored = await storage.get(CHAT_POSITION_STORAGE_KEY);
    return stored === null ? null : v.parse(positionSchema, JSON.parse(stored));
  } catch (error) {
    log('Error getting chat position:', error);
    return null;
  }
};
