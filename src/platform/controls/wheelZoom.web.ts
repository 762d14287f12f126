import type { ViewProps } from 'react-native';
import type { wheelZoomProps as Props } from './wheelZoom';

/** Pixels of scrolling that double the size. */
const DOUBLING = 400;

export const wheelZoomProps: typeof Props = (onZoom) =>
  ({
    onWheel: ({ deltaY }: WheelEvent) => onZoom(2 ** (-deltaY / DOUBLING)),
    style: { touchAction: 'none', userSelect: 'none', cursor: 'grab' },
  }) as unknown as ViewProps;
