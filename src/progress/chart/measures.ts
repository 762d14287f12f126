import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

/** The width of a week's column, and of the weight labels beside the first. */
export const xSpacing = size(15);
export const lineXPadding = size(17);
export const pointRadius = size(1);
export const startPointRadius = 6;
export const yLabelHeight = appTheme.baseStyle.formalLight.lineHeight ?? size(4);

export const Y_NUM = 7;
/** Empty columns before the first week and after the last. */
export const FADED_DATES = 4;
/** The columns of a small phone that lies on its side. */
export const MIN_POINTS_IN_VIEWPORT = 10;
export const TEN_PERCENT_RATIO = 0.9;

const TALLEST_BAR = size(22);
/** Upright, as a browser's window may stay, the top bar needs two rows. */
const UPRIGHT_TOP_BAR = size(34);

export const getCanvasWidth = (columns: number) => columns * xSpacing;

/** Shares out the room that the chart has. A larger screen gives more to the plot, not to the bars. */
export const measureChart = (width: number, viewHeight: number) => {
  const isUpright = viewHeight > width;
  const xAxisHeight = Math.min(viewHeight * 0.2, TALLEST_BAR);
  const topBarHeight = isUpright ? UPRIGHT_TOP_BAR : xAxisHeight;
  const canvasPaddingTop = xAxisHeight / 2;
  return {
    width,
    isUpright,
    /** The axis is fitted to all the weeks that can be seen. */
    columns: Math.max(Math.round((width - lineXPadding) / xSpacing), 2),
    topBarHeight,
    canvasPaddingTop,
    canvasHeight: viewHeight - topBarHeight - canvasPaddingTop - xAxisHeight,
    xAxisHeight,
    circleRadius: xAxisHeight / 3,
  };
};

export type Measures = ReturnType<typeof measureChart>;
