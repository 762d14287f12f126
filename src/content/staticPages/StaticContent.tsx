import { useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { readBlocks } from '@/common/tiles/blocks/records';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { isiOS } from '@/platform/system/platformFlags';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import type { PageRecord } from '@/ui/inspiration/dailyInspiration';
import { LoadFailure } from '@/ui/loading/LoadFailure';
import { RichText } from '@/ui/richText/RichText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { FloatingButtonScrollView } from './FloatingButtonScrollView';
import { ANCHOR_BLOCK, joinedText } from './records';

const { baseStyle, colors, htmlStyle, metrics } = appTheme;

const pagesWithSections = ['privacy-policy', 'terms-of-use'];
const look = { parseUbb: false, addLineBreaks: false, customHtmlStyle: htmlStyle.staticContent };

type StaticContentProps = {
  title: PlainMessageKey;
  page?: PageRecord;
  isOffline?: boolean;
  isModal?: boolean;
  /** The section to open at. */
  sectionId?: string;
  onLeave: () => void;
};

export const StaticContent = ({
  title,
  page,
  isOffline,
  isModal,
  sectionId,
  onLeave,
}: StaticContentProps) => {
  const cover = Math.max(useTabBarCover(), useSafeAreaInsets().bottom);
  const scrollView = useRef<ScrollView>(null);
  const hasJumped = useRef(false);
  // Once only: later layouts must not take the page from its reader.
  const jumpTo = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!hasJumped.current) scrollView.current?.scrollTo({ y: nativeEvent.layout.y, animated: true });
    hasJumped.current = true;
  };

  const blocks = readBlocks(page?.nestedContent);
  const text = joinedText(blocks);
  const sections = blocks.map((block, index) => {
    const key = `${block._type}${index}`;
    if (block._type !== ANCHOR_BLOCK)
      return <RichText key={key} {...look} title={block.title} text={block.text} />;
    return (
      !!sectionId && block.title === sectionId && <View key={key} collapsable={false} onLayout={jumpTo} />
    );
  });
  const header = { text: getMessage(title), onLeftButtonPress: onLeave };

  return (
    <View style={styles.screen}>
      {isModal && (
        <PageHeader
          {...header}
          type={PageHeaderType.MODAL}
          leftButtonType={PageHeaderButtonType.CROSS}
          leftButtonTestID={testIds.STATIC_CONTENT_CLOSE_BUTTON}
        />
      )}
      <FloatingButtonScrollView
        showBackButton={false}
        scrollViewRef={scrollView}
        style={!isModal && styles.behindHeader}
        contentContainerStyle={[styles.content, { paddingBottom: cover + size(10) }]}
      >
        {!isModal && (
          <PageHeader {...header} type={PageHeaderType.SUB_PAGE} leftButtonType={PageHeaderButtonType.BACK} />
        )}
        {!page && (
          <View style={styles.waiting}>
            {isOffline ? <LoadFailure isOffline /> : <ActivityIndicator color={colors.midTone} />}
          </View>
        )}
        {!!text && !!page?.description && <Text style={styles.description}>{page.description}</Text>}
        {!!text &&
          (pagesWithSections.includes(page?.slug ?? '') ? sections : <RichText {...look} text={text} />)}
        {isiOS && <View style={styles.belowContent} />}
      </FloatingButtonScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.warmTone },
  behindHeader: { backgroundColor: colors.brandRed },
  content: { backgroundColor: colors.warmTone },
  waiting: { flexGrow: 1, justifyContent: 'center' },
  description: {
    ...baseStyle.primaryElegant,
    marginTop: size(6),
    marginBottom: size(2),
    marginHorizontal: size(4),
  },
  // Seen when the page is pulled up past its end.
  belowContent: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -metrics.screenHeight,
    height: metrics.screenHeight,
    backgroundColor: colors.warmTone,
  },
});
