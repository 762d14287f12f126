import { Pressable, StyleSheet, View } from 'react-native';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { getMessage } from '@/messages/catalogue';
import { Avatar } from '@/ui/pictures/Avatar';
import { TileImage } from '@/ui/pictures/TileImage';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { TileBookmark } from '../TileBookmark';
import { TileFrame, TileTitle, tileStyles } from '../TileFrame';
import { CommunityGroupSubtitle } from './CommunityGroupSubtitle';
import type { CommunityGroup, CommunityPost } from './records';

export type TrendingPostTileProps = {
  data: CommunityPost;
  communityGroup?: CommunityGroup;
  goToPage: () => void;
  testID?: string;
};

export const TrendingPostTile = ({
  data: { id, title, author, media },
  communityGroup,
  goToPage,
  testID,
}: TrendingPostTileProps) => {
  const { recipeTileImageSize } = useMetrics();
  return (
    <TileFrame trending bookmark={<TileBookmark id={id} kind={RelatedEntityKind.POST} title={title} />}>
      <Pressable accessible={false} testID={testID} onPress={() => goToPage()} style={tileStyles.body}>
        <View
          accessible
          accessibilityLabel={getMessage('appHome.trendingNow.user', { AUTHOR: author?.userName ?? '' })}
          style={styles.header}
        >
          <Avatar
            id={author?.id}
            userName={author?.userName ?? ''}
            avatar={author?.avatar}
            iconSize={size(8)}
            trending
            linkToProfilePage
            details={<CommunityGroupSubtitle trending communityGroupName={communityGroup?.name} />}
          />
        </View>
        <TileTitle title={title} lines={4} />
        {media && (
          <TileImage image={media.content} width={recipeTileImageSize} height={recipeTileImageSize} />
        )}
      </Pressable>
    </TileFrame>
  );
};

const styles = StyleSheet.create({ header: { paddingTop: size(3), paddingHorizontal: size(3) } });
