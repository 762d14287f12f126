/*
 * Draws the video hub: an intro, two feature panels, a row of featured videos, the filters and a
 * list of content cards. MovessaHub keeps the header in place and chooses between the page and its
 * loading state, and HubContent lays out a page that is there. Cards pass the app filter before
 * they are placed, so positions and indexes count app cards only. Videos opened from here carry a
 * trail that leads back to the hub.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hasFlag } from '@/auth/account/accountState';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { LocaleText } from '@/ui/controls/LocaleText';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { HorizontalTileList } from '@/ui/lists/HorizontalTileList';
import { Loaded } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { RichText } from '@/ui/richText/RichText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ClientDisplayType, type ContentCard, type HubPage } from '../records';
import { ActivityVideoCarouselTile } from '../tiles/ActivityVideoCarouselTile';
import { openVideoDetail } from '../videoMoves';
import { ExploreVideos } from './ExploreVideos';
import { FeatureBlockTile } from './FeatureBlockTile';
import { HubFeatureTile } from './HubFeatureTile';

const { baseStyle, colors } = appTheme;

/**
 * A test for one flag and not for equality, since a card may be meant for other displays too.
 */
const isForApp = ({ clientDisplayType }: ContentCard) => hasFlag(clientDisplayType, ClientDisplayType.APP);

/**
 * Asks for a picture 160 high, joining the parameter to what the address already has: "a.png"
 * becomes "a.png?height=160", and "a.png?v=2" becomes "a.png?v=2&height=160". A missing or empty
 * src comes back as it is, and PanelPicture then draws nothing.
 */
const withHeight = (src?: string) => src && `${src}${src.includes('?') ? '&' : '?'}height=160`;

/**
 * The picture is decoration beside a titled text, so screen readers skip it.
 */
const PanelPicture = ({ uri }: { uri?: string }) =>
  uri ? <Image aria-hidden source={{ uri }} resizeMode="contain" style={styles.picture} /> : null;

const HubContent = ({ page }: { page: HubPage }) => {
  const { goToPage } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  // A list left undefined counts as empty, so the filters and lengths below need no checks of
  // their own.
  const { featureBlocks = [], featuredActivityVideos: videos = [], featuredContent = [] } = page;
  // Filtering comes before picking: with one block for another display followed by A and B for the
  // app, first is A and second is B. A third app block would not be shown.
  const [first, second] = featureBlocks.filter(isForApp);
  // Handed to the detail screen with the video. It names the hub as the page to pop back to, and
  // brings the way to the cool-downs along as a function.
  const trail = {
    pageToPopTo: screenIds.MOVESSA_HUB,
    navigateToCoolDowns: () => goToPage(screenIds.MOVESSA_COOL_DOWN_LIST),
  };

  // The bottom inset is added to the padding, so the end of the list can scroll clear of the
  // system's own area. With no featured videos the row is left out, but the filters below it stay.
  // The index given to a content card counts from zero within its own list, and goes into its test
  // id.
  return (
    <ScrollView
      testID={testIds.MOVESSA_ESSENTIALS_SCROLL_VIEW}
      contentContainerStyle={{ paddingBottom: bottom + size(8) }}
    >
      <RichText text={page.introText} addLineBreaks={false} containerStyle={styles.intro} />
      <FeatureBlockTile feature={first} index={0}>
        <PanelPicture uri={first?.image?.src} />
      </FeatureBlockTile>
      <FeatureBlockTile feature={second} index={1} alignChildrenLeft>
        <PanelPicture uri={withHeight(second?.image?.src)} />
      </FeatureBlockTile>
      <View style={styles.headings}>
        <LocaleText id="movessaHub.activityVideos" accessibilityRole="header" style={styles.heading} />
        <LocaleText id="movessaHub.exclusive" style={styles.subheading} />
      </View>
      <View style={styles.videos}>
        {videos.length > 0 && (
          <HorizontalTileList
            data={videos}
            renderItem={(video, index) => (
              <ActivityVideoCarouselTile
                data={video}
                carouselTileNumber={index}
                carouselTotalLength={videos.length}
                pageToPopTo={trail.pageToPopTo}
                testID={`${testIds.ACTIVITY_VIDEO_TILE}-${index}`}
                onPress={() => openVideoDetail(goToPage, video, trail)}
              />
            )}
          />
        )}
        <ExploreVideos />
      </View>
      {featuredContent.filter(isForApp).map((content, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: cards have no id, and keep their places
        <HubFeatureTile key={index} content={content} index={index} />
      ))}
    </ScrollView>
  );
};

/**
 * The page decides, not the state of the load: once the store has a page it is shown, even while a
 * load is running or after one has failed. Loaded appears only when there is no page to show.
 */
export const MovessaHub = ({ page, load }: { page?: HubPage; load: Load }) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.TAB_PAGE}
        text={getMessage('movessaHub.pageHeader')}
        leftButtonType={PageHeaderButtonType.BACK}
      />
      {page ? (
        <HubContent page={page} />
      ) : (
        <View style={styles.middle}>
          <Loaded load={load} />
        </View>
      )}
    </View>
  );
};

/**
 * The style for the videos has no side padding, so its background and the tile row reach the
 * screen's edges. The filters inside it bring their own padding.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  intro: { padding: size(4), paddingTop: size(6) },
  picture: { width: size(22), height: size(30), borderRadius: size(2) },
  headings: { gap: size(2), padding: size(4), paddingBottom: size(6) },
  heading: { ...baseStyle.lessLoud, textAlign: 'center' },
  subheading: { ...baseStyle.formalOriginalLarge, textAlign: 'center' },
  videos: { paddingTop: size(6), paddingBottom: size(4), backgroundColor: colors.warmTone },
});
