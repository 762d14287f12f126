/*
 * Draws a member's success story as a tile: two pictures on a card that flips, the title and the
 * weight lost. The whole body is a button that opens the story, with the flip button nested in it;
 * a tap on the inner one turns the card and doesn't open the page.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { getMessage } from '@/messages/catalogue';
import { iconNames } from '@/ui/icons/iconNames';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import type { TiledStory } from '../contentTileTypes';
import { TileBookmark } from '../TileBookmark';
import { TileFrame, type TileProps, TileTitle, tileStyles } from '../TileFrame';
import { CardFlipper } from './CardFlipper';
import { storyWeight } from './storyWeight';

/**
 * `title` and `person` fall back to empty strings, since both are put into spoken messages.
 */
export const SuccessTile = ({
  data: { id, title = '', person = '', image, oldImage, lostWeight },
  index,
  trending,
  goToPage,
  testID,
}: TileProps<TiledStory>) => {
  const { successTileImageWidth, successTileImageHeight } = useMetrics();
  // `image` is the side shown first and `oldImage` the one behind it. `key={id}` gives another
  // story a fresh card, front side up, where the tile is reused. A `lostWeight` of 0 is treated
  // like a missing one and leaves out the facts.
  return (
    <TileFrame
      index={index}
      trending={trending}
      bookmark={
        <TileBookmark
          id={id}
          kind={RelatedEntityKind.SUCCESS_STORY}
          title={title}
          spokenTitle={getMessage('successTile.membersStory', { PERSON: person })}
        />
      }
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={getMessage('successTile.tileAccessibility', { PERSON: person, TITLE: title })}
        testID={testID}
        onPress={() => goToPage()}
        style={({ pressed }) => [tileStyles.body, pressed && styles.pressed]}
      >
        <CardFlipper
          key={id}
          isNested
          frontImage={image}
          backImage={oldImage}
          width={successTileImageWidth}
          height={successTileImageHeight}
          icon={iconNames.BEFORE}
          iconSize={size(4)}
        />
        <TileTitle title={title} />
        {!!lostWeight && (
          <View style={tileStyles.facts}>
            <Text style={tileStyles.fact}>{getMessage('successTile.lostWeight')}</Text>
            <Text style={tileStyles.fact}>{storyWeight(lostWeight)}</Text>
          </View>
        )}
      </Pressable>
    </TileFrame>
  );
};

/**
 * Dims the whole body, while the flip button has a pressed style of its own.
 */
const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
