import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

const SMALLEST_SCALE = 0.5;

const fit = (node: HTMLElement) => {
  node.style.fontSize = '';
  node.style.lineHeight = '';
  // A word too long for its line must count as cut, not break in two.
  node.style.overflowWrap = 'normal';
  const { fontSize, lineHeight, paddingLeft, paddingRight, width: box } = getComputedStyle(node);
  // Unrounded: a fraction of a point too much already costs the last letters.
  const width =
    (Number.parseFloat(box) || node.clientWidth) -
    Number.parseFloat(paddingLeft) -
    Number.parseFloat(paddingRight);
  const letters = document.createRange();
  letters.selectNodeContents(node);
  const isCut = () => {
    // Script faces reach a little out of their lines; only a whole hidden line counts.
    const hiddenLines =
      (node.scrollHeight - node.clientHeight) / Number.parseFloat(getComputedStyle(node).lineHeight);
    return letters.getBoundingClientRect().width > width + 0.05 || hiddenLines > 0.5;
  };
  for (let scale = 0.95; isCut() && scale >= SMALLEST_SCALE; scale -= 0.05) {
    node.style.fontSize = `${Number.parseFloat(fontSize) * scale}px`;
    node.style.lineHeight = `${Number.parseFloat(lineHeight) * scale}px`;
  }
};

/** Browsers don't shrink a text by themselves. */
export const FittedText = (props: TextProps) => {
  const text = useRef<Text>(null);
  useLayoutEffect(() => {
    const node = text.current as unknown as HTMLElement;
    const observer = new ResizeObserver(() => fit(node));
    observer.observe(node.parentElement ?? node);
    fit(node);
    return () => observer.disconnect();
  });
  return <Text maxFontSizeMultiplier={1} {...props} ref={text} />;
};
