import { screenIds } from '@/config/screenIds';
import { columnStyle } from '../lists/columnStyle';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { useMetrics } from '../theme/useMetrics';
import { TileShape } from './TileShape';

const { baseStyle } = appTheme;

/**
 * Success stories get their own picture height; any other page id, or none, gets the recipe tile's
 * size.
 */
export const ColumnSkeleton = ({ index, pageId }: { index: number; pageId?: string }) => {
  const { successTileImageHeight, recipeTileImageSize } = useMetrics();
  return (
    <TileShape
      style={columnStyle(index)}
      pictureHeight={pageId === screenIds.SUCCESS_STORIES ? successTileImageHeight : recipeTileImageSize}
      titleStyle={baseStyle.formalLight}
      inset={size(3)}
    />
  );
};
