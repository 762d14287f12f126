import { StyleSheet, Text, View } from 'react-native';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { BlockContent } from '@/common/tiles/blocks/BlockContent';
import { BlockImage } from '@/common/tiles/blocks/BlockImage';
import { RichText } from '@/ui/richText/RichText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ArticlePage, ArticleSkeleton } from '../articles/ArticlePage';
import type { Feature } from './records';

const HEADER = 'appNavigationLinks.features';

export const FeaturesSkeleton = ({ isOffline }: { isOffline?: boolean }) => (
  <ArticleSkeleton header={HEADER} isOffline={isOffline} />
);

export const FeaturesDetail = ({ feature, likesCount }: { feature: Feature; likesCount?: number }) => (
  <ArticlePage header={HEADER} article={feature} likesCount={likesCount} kind={RelatedEntityKind.FEATURE}>
    <Text accessibilityRole="header" style={styles.title}>
      {feature.title}
    </Text>
    <RichText text={feature.description} addLineBreaks={false} />
    <BlockImage image={feature.image} style={styles.picture} />
    <View style={styles.body}>
      <BlockContent blockContent={feature.nestedContent} />
    </View>
  </ArticlePage>
);

const styles = StyleSheet.create({
  title: { ...appTheme.baseStyle.confident, margin: size(4), marginTop: size(6) },
  picture: { marginTop: size(2) },
  body: { paddingVertical: size(6) },
});
