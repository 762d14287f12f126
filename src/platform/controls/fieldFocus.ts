import type { ViewProps } from 'react-native';

/** What a view needs so that a press on it leaves the focus in the field. On phones every press does. */
export const fieldFocusProps: ViewProps = {};
