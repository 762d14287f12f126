import { Pressable, StyleSheet, Text, View } from 'react-native';
import { BookmarkTileType, type RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { maskSensitiveView } from '@/platform/sessionRecording';
import type { ActionConfig } from '@/ui/controls/RowAction';
import { SlidingActionRow } from '@/ui/controls/SlidingActionRow';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { TileImage } from '@/ui/pictures/TileImage';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { getBookmarkTileInfo } from './bookmarkTabs';
import { openBookmark } from './openBookmark';
import type { BookmarkArticle } from './vittaraBookmarks';

const { baseStyle, colors } = appTheme;

const HEIGHT = size(30);
const deleteAction: ActionConfig = { icon: iconNames.TRASH, text: 'bookmarksOverview.delete' };

export type RemoveBookmark = (id: string, kind: RelatedEntityKind) => Promise<void>;

export const Bookmark = ({
  article,
  removeItem,
}: {
  article: BookmarkArticle;
  removeItem: RemoveBookmark;
}) => {
  const { goToPage } = useLocaleAndNavigation();
  const info = getBookmarkTileInfo(article._type);
  if (!info) return null;

  const { id, title, author, media, image } = article;
  const { type, kind } = info;
  const hasLongTitle = type === BookmarkTileType.recipe || type === BookmarkTileType.post;
  const tile = (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={[author?.userName, title].filter(Boolean).join(', ')}
      onPress={() => openBookmark(goToPage, article, info)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon name={article.icon ?? info.icon} color={colors.brandRed} style={styles.icon} />
      <View style={styles.texts}>
        {!!author?.userName && (
          <Text ref={maskSensitiveView} numberOfLines={1} style={styles.author}>
            {author.userName}
          </Text>
        )}
        <Text numberOfLines={hasLongTitle ? 3 : 2} style={styles.title}>
          {title}
        </Text>
      </View>
      {[media?.content, image?.src].map(
        (picture) =>
          !!picture && (
            <TileImage
              key={picture}
              image={picture}
              width={size(20)}
              height={HEIGHT}
              multiplier={2}
              accessible={false}
            />
          ),
      )}
    </Pressable>
  );
  if (kind === undefined) return tile;
  return (
    <SlidingActionRow actionConfig={deleteAction} onRemove={() => removeItem(id, kind)}>
      {tile}
    </SlidingActionRow>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: HEIGHT,
    borderBottomWidth: 1,
    borderColor: colors.lightTone,
  },
  pressed: { backgroundColor: colors.warmTone },
  icon: { marginHorizontal: size(4) },
  texts: { flex: 1, paddingRight: size(4), paddingVertical: size(2) },
  author: { ...baseStyle.primaryFootnote, color: colors.brandRed, userSelect: 'none' },
  title: { ...baseStyle.formal, userSelect: 'none' },
});
