import type { ViewProps } from 'react-native';

export const fieldFocusProps = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
} as ViewProps;
