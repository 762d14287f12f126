import { useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { size } from '@/ui/theme/size';

const ROOM_ABOVE = size(26);
/** Pictures and replies above the comment go on arriving for a moment, and push it down. */
const FOLLOW_MS = 1500;

/** Brings the view that is given `commentRef` into sight once it is there, unless the member is scrolling. */
export const useScrollToComment = (toEnd = false) => {
  const scrollRef = useRef<ScrollView>(null);
  const contentRef = useRef<View>(null);
  const commentRef = useRef<View>(null);
  const followUntil = useRef<number>(undefined);

  const onContentSizeChange = () => {
    if (!commentRef.current || !contentRef.current) return;
    followUntil.current = followUntil.current ?? Date.now() + FOLLOW_MS;
    if (Date.now() > followUntil.current) return;
    if (toEnd) scrollRef.current?.scrollToEnd();
    else {
      commentRef.current.measureLayout(contentRef.current, (_x, y) =>
        scrollRef.current?.scrollTo({ y: Math.max(0, y - ROOM_ABOVE) }),
      );
    }
  };
  const onScrollBeginDrag = () => {
    followUntil.current = 0;
  };
  return { scrollRef, contentRef, commentRef, onContentSizeChange, onScrollBeginDrag };
};
