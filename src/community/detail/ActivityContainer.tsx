import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { CommunityPost } from '@/common/tiles/posts/records';
import { useAppSelector } from '@/store/hooks';
import { DateTime } from '@/ui/controls/DateTime';
import { useLoad } from '@/ui/loading/useLoad';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { postTagsSelector } from '../api/communitySelectors';
import { getCommunityTags } from '../api/lookUpActions';

const { baseStyle, colors, fonts } = appTheme;

const ActivityDetail = ({ title, children }: { title: string; children: ReactNode }) => (
  <View accessible style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/** In the order of the member's tag list; a tag that isn't on it isn't shown. */
const TagList = ({ tags }: { tags: number[] }) => {
  useLoad(() => getCommunityTags(), []);
  const shown = useAppSelector(postTagsSelector).filter(({ id }) => tags.includes(id));
  return (
    shown.length > 0 && (
      <ActivityDetail title="Tags">
        {shown.map(({ id, title }) => (
          <Text key={id} style={styles.tag}>
            {title}
          </Text>
        ))}
      </ActivityDetail>
    )
  );
};

type Props = Pick<CommunityPost, 'createdDate' | 'latestActivityDate' | 'tags'>;

export const ActivityContainer = ({ createdDate, latestActivityDate, tags = [] }: Props) => (
  <View style={styles.rows}>
    {!!createdDate && (
      <>
        <ActivityDetail title="Posted">
          <DateTime value={createdDate} fromNow style={baseStyle.primaryFootnote} />
        </ActivityDetail>
        <ActivityDetail title="Latest Activity">
          <DateTime value={latestActivityDate || createdDate} fromNow style={baseStyle.primaryFootnote} />
        </ActivityDetail>
      </>
    )}
    {tags.length > 0 && <TagList tags={tags} />}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: size(1), padding: size(4) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: size(2), rowGap: size(1) },
  title: { ...baseStyle.primaryFootnote, fontFamily: fonts.SANS_SERIF_BOLD },
  tag: {
    ...baseStyle.primaryFootnote,
    paddingHorizontal: size(2),
    borderRadius: size(3),
    backgroundColor: colors.warmTone,
  },
});
