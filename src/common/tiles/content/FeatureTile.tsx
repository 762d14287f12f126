import { Pressable } from 'react-native';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { TileImage } from '@/ui/pictures/TileImage';
import type { TiledContent } from '../contentTileTypes';
import { TileBookmark } from '../TileBookmark';
import { TILE_WIDTH, TileFrame, type TileProps, TileTitle, tileStyles } from '../TileFrame';

export const FeatureTile = ({
  data: { id, title, image },
  index,
  trending,
  goToPage,
  testID,
}: TileProps<TiledContent>) => (
  <TileFrame
    index={index}
    trending={trending}
    bookmark={<TileBookmark id={id} kind={RelatedEntityKind.FEATURE} title={title} />}
  >
    <Pressable accessibilityRole="button" testID={testID} onPress={() => goToPage()} style={tileStyles.body}>
      {!!image?.src && (
        <TileImage image={image.src} width={TILE_WIDTH} height={TILE_WIDTH} accessible={false} />
      )}
      <TileTitle title={title} />
    </Pressable>
  </TileFrame>
);
