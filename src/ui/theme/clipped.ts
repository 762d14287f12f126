import { Platform, type ViewStyle } from 'react-native';

/** What only hides its overflow, such as closed menus and wide touch areas, a browser still scrolls to. */
export const clipped = { overflow: Platform.OS === 'web' ? 'clip' : 'hidden' } as ViewStyle;
