import type { ViewStyle } from 'react-native';
import { colors } from '../theme/colors';

/** The grey place of a picture that is on its way, with its spinner in the middle. */
export const pictureBox: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  backgroundColor: colors.lightTone,
};
