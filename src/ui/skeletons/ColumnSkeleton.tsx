import { screenIds } from '@/config/screenIds';
import { columnStyle } from '../lists/columnStyle';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { TileShape } from './TileShape';

const { baseStyle, metrics } = appTheme;

export const ColumnSkeleton = ({ index, pageId }: { index: number; pageId?: string }) => (
  <TileShape
    style={columnStyle(index)}
    pictureHeight={
      pageId === screenIds.SUCCESS_STORIES ? metrics.successTileImageHeight : metrics.recipeTileImageSize
    }
    titleStyle={baseStyle.formalLight}
    inset={size(3)}
  />
);
