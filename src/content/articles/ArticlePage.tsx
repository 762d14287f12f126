import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BookmarkButton, InteractionBar, LikeButton } from '@/common/interactions/InteractionBar';
import type { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { isiOS } from '@/platform/system/platformFlags';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { LoadFailure } from '@/ui/loading/LoadFailure';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

type FrameProps = { header: PlainMessageKey; children: ReactNode };

const Scroll = ({ header, children }: FrameProps) => (
  <ScrollView>
    {isiOS && <View style={styles.backdrop} />}
    <PageHeader
      type={PageHeaderType.SUB_PAGE}
      text={getMessage(header)}
      leftButtonType={PageHeaderButtonType.BACK}
    />
    {children}
  </ScrollView>
);

type ArticlePageProps = FrameProps & {
  article: { id: string; title?: string };
  likesCount?: number;
  kind: RelatedEntityKind;
};

/** An article under its header, with its like and bookmark at the foot. */
export const ArticlePage = ({ article: { id, title }, likesCount, kind, ...frame }: ArticlePageProps) => {
  const button = { article: { id, title, likesCount }, type: kind, showText: true };
  return (
    <View style={baseStyle.pageContainer}>
      <Scroll {...frame} />
      <InteractionBar>
        <LikeButton {...button} testID={testIds.LIKE_INTERACTION} />
        <BookmarkButton {...button} testID={testIds.BOOKMARK_INTERACTION} />
      </InteractionBar>
    </View>
  );
};

/** It has the way back already: an answer may be long in coming. */
export const ArticleSkeleton = ({ header, isOffline }: { header: PlainMessageKey; isOffline?: boolean }) => (
  <View style={styles.skeleton}>
    <Scroll header={header}>
      <View style={styles.picture}>
        {isOffline ? <LoadFailure isOffline /> : <ActivityIndicator color={colors.primaryLight} />}
      </View>
    </Scroll>
    <View style={styles.bar}>
      <View style={styles.button} />
      <View style={styles.button} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  // Seen when the page is pulled down past its top.
  backdrop: {
    height: metrics.screenHeight,
    marginTop: -metrics.screenHeight,
    backgroundColor: colors.brandRed,
  },
  skeleton: { flex: 1, backgroundColor: colors.warmTone },
  picture: {
    aspectRatio: 1 / 1.33,
    justifyContent: 'center',
    backgroundColor: colors.lightTone,
  },
  bar: {
    flexDirection: 'row',
    paddingTop: size(4),
    paddingBottom: size(4) + metrics.iPhoneXBottomMargin,
    backgroundColor: colors.primaryLight,
  },
  button: { flex: 1, height: size(6), marginHorizontal: size(12), backgroundColor: colors.lightTone },
});
