import type { ViewProps } from 'react-native';

/** What a view needs to be zoomed by a mouse wheel, and to keep pinches for itself. Phones need nothing. */
export const wheelZoomProps = (_onZoom: (factor: number) => void): ViewProps => ({});
