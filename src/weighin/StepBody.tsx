import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { size } from '@/ui/theme/size';

/** On a small phone, what a pick or a refusal adds would else appear below the screen's edge. */
export const StepBody = ({ followsGrowth, children }: { followsGrowth: boolean; children: ReactNode }) => {
  const scroll = useRef<ScrollView>(null);
  const lastHeight = useRef(0);
  const follow = (_width: number, height: number) => {
    if (followsGrowth && lastHeight.current > 0 && height > lastHeight.current) scroll.current?.scrollToEnd();
    lastHeight.current = height;
  };
  return (
    <ScrollView ref={scroll} onContentSizeChange={follow} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingTop: size(6) } });
