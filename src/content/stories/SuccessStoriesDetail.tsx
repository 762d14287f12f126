import { StyleSheet, Text, View } from 'react-native';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import type { SuccessStory } from '@/common/search/records';
import { BlockContent } from '@/common/tiles/blocks/BlockContent';
import { CardFlipper } from '@/common/tiles/content/CardFlipper';
import { storyWeight } from '@/common/tiles/content/storyWeight';
import { getMessage } from '@/messages/catalogue';
import { iconNames } from '@/ui/icons/iconNames';
import { RichText } from '@/ui/richText/RichText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { ArticlePage, ArticleSkeleton } from '../articles/ArticlePage';
import { RelatedContent } from './RelatedContent';
import { SuccessStoryData } from './SuccessStoryData';
import { getAccessibilityWeightValue } from './spokenMeasures';

const { baseStyle, colors } = appTheme;
const HEADER = 'appNavigationLinks.successStories';

export const SuccessStoriesSkeleton = ({ isOffline }: { isOffline?: boolean }) => (
  <ArticleSkeleton header={HEADER} isOffline={isOffline} />
);

export const SuccessStoriesDetail = ({ story, likesCount }: { story: SuccessStory; likesCount?: number }) => {
  const { screenWidth, successTrendingTileImageHeight } = useMetrics();
  const { person, lostWeight, age, height, startWeight, currentWeight, related = [] } = story;
  return (
    <ArticlePage
      header={HEADER}
      article={story}
      likesCount={likesCount}
      kind={RelatedEntityKind.SUCCESS_STORY}
    >
      <CardFlipper
        frontImage={story.image}
        backImage={story.oldImage}
        width={screenWidth}
        height={successTrendingTileImageHeight}
        useLargeIcon
        icon={iconNames.BEFORE_LARGE}
        iconSize={size(6)}
      />
      <View accessible style={styles.member}>
        <Text style={styles.person}>{person}</Text>
        {!!lostWeight && (
          <Text
            accessibilityLabel={getMessage('successStoriesDetails.a11y.Lost', {
              WEIGHT: getAccessibilityWeightValue(lostWeight),
            })}
            style={styles.lost}
          >
            {getMessage('successStoriesDetails.lostWeight', { WEIGHT: storyWeight(lostWeight) })}
          </Text>
        )}
      </View>
      <SuccessStoryData age={age} height={height} startWeight={startWeight} currentWeight={currentWeight} />
      <Text accessibilityRole="header" style={styles.title}>
        {story.title}
      </Text>
      <RichText text={story.description} addLineBreaks={false} containerStyle={styles.description} />
      <BlockContent blockContent={story.nestedContent} />
      {related.length > 0 && (
        <View style={styles.related}>
          <Text accessibilityRole="header" style={styles.relatedTitle}>
            {getMessage('successStoryDetail.related')}
          </Text>
          <RelatedContent content={related} />
        </View>
      )}
    </ArticlePage>
  );
};

const styles = StyleSheet.create({
  member: { marginTop: size(9), marginHorizontal: size(4), gap: size(1) },
  person: { ...baseStyle.strong, textAlign: 'center' },
  lost: { ...baseStyle.strong, ...baseStyle.normal, color: colors.brandRed, textAlign: 'center' },
  title: { ...baseStyle.confident, marginHorizontal: size(4) },
  description: { marginVertical: size(4) },
  related: { marginTop: size(4), backgroundColor: colors.warmTone },
  relatedTitle: {
    ...baseStyle.secondaryHeaderTiempos,
    fontSize: size(6),
    lineHeight: size(8),
    marginTop: size(4),
    paddingVertical: size(6),
    textAlign: 'center',
  },
});
