/*
 * Draws a feature as a tile: its picture, if there is one, over its title, both in one button that
 * opens the page. The bookmark goes to `TileFrame` as a prop of its own, outside that button, so
 * the two don't nest.
 */
import { Pressable } from 'react-native';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { TileImage } from '@/ui/pictures/TileImage';
import { useMetrics } from '@/ui/theme/useMetrics';
import type { TiledContent } from '../contentTileTypes';
import { TileBookmark } from '../TileBookmark';
import { TileFrame, type TileProps, TileTitle, tileStyles } from '../TileFrame';

export const FeatureTile = ({
  data: { id, title, image },
  index,
  trending,
  goToPage,
  testID,
}: TileProps<TiledContent>) => {
  const { recipeTileImageSize } = useMetrics();
  // The picture is square and not accessible by itself, as the button around it is what screen
  // readers meet.
  return (
    <TileFrame
      index={index}
      trending={trending}
      bookmark={<TileBookmark id={id} kind={RelatedEntityKind.FEATURE} title={title} />}
    >
      <Pressable
        accessibilityRole="button"
        testID={testID}
        onPress={() => goToPage()}
        style={tileStyles.body}
      >
        {!!image?.src && (
          <TileImage
            image={image.src}
            width={recipeTileImageSize}
            height={recipeTileImageSize}
            accessible={false}
          />
        )}
        <TileTitle title={title} />
      </Pressable>
    </TileFrame>
  );
};
