import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { TileShape } from './TileShape';

const { baseStyle, metrics } = appTheme;

export const TrendingSkeleton = () => (
  <TileShape
    style={{ width: metrics.recipeTileImageSize, marginBottom: size(4) }}
    pictureHeight={metrics.recipeTileImageSize}
    titleStyle={baseStyle.primaryOriginal}
    inset={size(4)}
  />
);
