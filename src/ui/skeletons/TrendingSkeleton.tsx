import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { useMetrics } from '../theme/useMetrics';
import { TileShape } from './TileShape';

const { baseStyle } = appTheme;

export const TrendingSkeleton = () => {
  // One size serves as both width and height, so the picture is square.
  const { recipeTileImageSize } = useMetrics();
  return (
    <TileShape
      style={{ width: recipeTileImageSize, marginBottom: size(4) }}
      pictureHeight={recipeTileImageSize}
      titleStyle={baseStyle.primaryOriginal}
      inset={size(4)}
    />
  );
};
