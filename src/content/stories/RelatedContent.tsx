import { StyleSheet, View } from 'react-native';
import type { SuccessStory } from '@/common/search/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { uniqueIdFor } from '@/navigation/uniqueMoves';
import { RelatedSuccessTile } from './RelatedSuccessTile';

export const RelatedContent = ({ content = [] }: { content?: readonly SuccessStory[] }) => {
  const { goToPage } = useLocaleAndNavigation();
  // Stories name each other, so one may lie on the stack already.
  const openSuccessStories = (article: SuccessStory) =>
    goToPage(screenIds.SUCCESS_STORY_DETAIL, {
      passProps: { article, uniqueId: uniqueIdFor(screenIds.SUCCESS_STORY_DETAIL, article.link) },
    });
  return (
    <View style={styles.column}>
      {content.map((story) => (
        <RelatedSuccessTile key={story.id} data={story} goToPage={openSuccessStories} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
