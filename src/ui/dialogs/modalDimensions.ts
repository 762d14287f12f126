import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { useMetrics } from '../theme/useMetrics';

const { isCompactDevice, screenHeight } = appTheme.metrics;
const MAX_CARD_HEIGHT = 534;

export const modalDimensions = {
  MAX_CARD_HEIGHT,
  CARD_HEIGHT: isCompactDevice ? 0.75 * screenHeight : MAX_CARD_HEIGHT,
  MODAL_MARGIN_TOP: isCompactDevice ? size(10) : size(18),
  MODAL_GUTTER: size(6),
};

/** Those that follow the window's width. */
export const useModalDimensions = () => {
  const { screenWidth } = useMetrics();
  return { CARD_WIDTH: 0.8 * screenWidth, LEFT_PADDING: 0.05 * screenWidth };
};

/** Who opens another screen after closing a modal waits this long and 200 ms more. */
export const ANIMATION_OUT_TIMEOUT = 500;
