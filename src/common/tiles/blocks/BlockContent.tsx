import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { RichText } from '@/ui/richText/RichText';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { VideoBlock } from '../video/VideoBlock';
import { BlockHeading } from './BlockHeading';
import { BlockImage } from './BlockImage';
import { blockColours, contentBlockTypes as kinds } from './contentBlockTypes';
import { ImageCarousel } from './ImageCarousel';
import { ListBlock } from './ListBlock';
import { QuotationBlock } from './QuotationBlock';
import { type Block, readBlocks } from './records';
import { TableBlock } from './TableBlock';

const BlockView = ({ block }: { block: Block }) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const { screenWidth } = useMetrics();
  const titledText = { title: block.title, text: block.text, addLineBreaks: false };

  switch (block._type) {
    case kinds.RICH_TEXT_BLOCK:
      return <RichText {...titledText} />;
    case kinds.RICH_TEXT_WITH_IMAGE_BLOCK:
      return (
        <>
          <BlockImage image={block.image} style={styles.spaced} />
          <RichText {...titledText} />
        </>
      );
    case kinds.RICH_TEXT_WITH_BACKGROUND_BLOCK:
      return <RichText {...titledText} containerStyle={[styles.spaced, styles.tinted]} />;
    case kinds.TEXT_BLOCK:
      return <RichText text={block.text} containerStyle={styles.spaced} />;
    case kinds.TEXT_WITH_TITLE_BLOCK:
      return <RichText {...titledText} containerStyle={styles.spaced} />;
    case kinds.QUOTATION_BLOCK:
      return <QuotationBlock content={block} />;
    case kinds.TABLE_BLOCK:
      return <TableBlock content={block} />;
    case kinds.LIST_BLOCK:
      return <ListBlock content={block} />;
    case kinds.IMAGE_WITH_CAPTION_CAROUSEL_BLOCK:
      return <ImageCarousel content={block} containerStyle={styles.carousel} />;
    case kinds.VIDEO_WITH_THUMBNAIL_BLOCK:
      return (
        <View style={styles.video}>
          <BlockHeading title={block.title} />
          <VideoBlock video={block.video?.video} videoThumbnail={block.video?.videoThumbnail} />
          {!!block.videoCaption && <RichText text={block.videoCaption} addLineBreaks={false} />}
        </View>
      );
    case kinds.IMAGE_BLOCK:
      return (
        <>
          <BlockImage image={block.image} width={screenWidth - 2 * size(4)} style={styles.image} />
          {!!block.caption && <RichText text={block.caption} containerStyle={styles.caption} />}
        </>
      );
    case kinds.RIDDLE_BLOCK:
      return (
        <TextButton
          type="primary"
          text={getMessage('blockContent.quizLink')}
          onPress={() => goToPage(screenIds.QUIZ_BLOCK, { passProps: { content: block } })}
          style={styles.quiz}
        />
      );
    default:
      return null;
  }
};

/** The body of an article. */
export const BlockContent = memo(function BlockContent({
  blockContent,
}: {
  blockContent?: readonly unknown[];
}) {
  return (
    <View>
      {readBlocks(blockContent).map((block, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: blocks have no ids, and keep their places
        <BlockView key={`${block._type}${index}`} block={block} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  spaced: { marginVertical: size(4) },
  tinted: { paddingTop: size(5), paddingBottom: size(2), backgroundColor: blockColours.creme },
  carousel: { marginBottom: size(4) },
  video: { marginVertical: size(2), gap: size(2) },
  image: { margin: size(4) },
  caption: { marginTop: -size(2) },
  quiz: { marginVertical: size(5), marginHorizontal: size(4) },
});
