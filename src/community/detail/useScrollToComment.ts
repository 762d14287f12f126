import { useEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { size } from '@/ui/theme/size';

const ROOM_ABOVE = size(26);
/** Pictures go on arriving for a moment after the last replies. */
const SETTLING_MS = 1500;

/**
 * Brings the view that is given `commentRef` into sight, and keeps it there while what arrives above pushes it
 * down, unless the member takes over.
 */
export const useScrollToComment = (isLoading: boolean, toEnd = false) => {
  const scrollRef = useRef<ScrollView>(null);
  const contentRef = useRef<View>(null);
  const commentRef = useRef<View>(null);
  const hasScrolled = useRef(false);

  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(() => {
      if (commentRef.current) hasScrolled.current = true;
    }, SETTLING_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);

  const onContentSizeChange = () => {
    if (hasScrolled.current || !commentRef.current || !contentRef.current) return;
    if (toEnd) scrollRef.current?.scrollToEnd();
    else {
      commentRef.current.measureLayout(contentRef.current, (_x, y) =>
        scrollRef.current?.scrollTo({ y: Math.max(0, y - ROOM_ABOVE) }),
      );
    }
  };
  const onScrollBeginDrag = () => {
    hasScrolled.current = true;
  };
  return { scrollRef, contentRef, commentRef, onContentSizeChange, onScrollBeginDrag };
};
