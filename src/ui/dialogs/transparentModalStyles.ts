import { StyleSheet } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { modalDimensions } from './modalDimensions';

const { colors, metrics } = appTheme;

export const transparentModalStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.primaryDark, opacity: 0.95 },
  closeButton: { alignSelf: 'flex-end', marginBottom: size(3) },
  modal: { flex: 1, marginTop: modalDimensions.MODAL_MARGIN_TOP + metrics.iOSStatusBarHeight },
  modalContent: { overflow: 'visible', borderRadius: size(1) },
  gestureHandler: { flex: 1, justifyContent: 'center' },
});
