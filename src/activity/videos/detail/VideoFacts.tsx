/*
 * Lays out the facts of one video in three ruled blocks: its category, title and description, then
 * level, time and equipment, then the disclaimer. Wording and levels come ready from
 * describeVideo, so this component mostly decides what is shown and how a screen reader hears it.
 * It keeps no state; the folding of the description lives in VideoDescription.
 */
import { StyleSheet, Text, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import DisclaimerScript from '@/illustrations/learning-tour-video/DisclaimerScript';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { describeVideo, spokenTitle } from '../describeVideo';
import type { MovessaVideo } from '../records';
import { LevelImage } from '../tiles/LevelImage';
import { UnderlinedLink } from '../UnderlinedLink';
import { isCoolDown } from '../videoFlags';
import { VideoDescription } from './VideoDescription';
import { VideoInfo } from './VideoInfo';

const { baseStyle, colors } = appTheme;

/** What a video is, whom it suits, and the way to the disclaimer. */
export const VideoFacts = ({ video }: { video: MovessaVideo }) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  // The category is written one way and spoken another, so both forms are needed; the title gets
  // its spoken form from spokenTitle. timeLocale is a message id with its params, which VideoInfo
  // turns into text.
  const { category, spokenCategory, levels, timeLocale } = describeVideo(video);
  // A cool-down loses its level heading and images, but keeps time and equipment. Level names
  // serve as keys, so they must differ within a video. Missing equipment becomes an empty string,
  // because the params hold strings. The disclaimer heading is a drawing with no text to read out,
  // so the View around it supplies the label and the header role.
  return (
    <>
      <View style={[styles.block, styles.texts]}>
        {category && (
          <Text accessibilityRole="header" accessibilityLabel={spokenCategory} style={baseStyle.formalMedium}>
            {category}
          </Text>
        )}
        <Text
          accessibilityRole="header"
          accessibilityLabel={spokenTitle(video.title)}
          style={baseStyle.strong}
        >
          {video.title}
        </Text>
        <VideoDescription text={video.longDescription} />
      </View>
      <View style={[styles.block, styles.facts]}>
        {!isCoolDown(video) && (
          <>
            <LocaleText id="movessaVideoDetail.level" style={baseStyle.smallTitles} />
            <View style={styles.levels}>
              {levels.map((level) => (
                <View key={level.name} style={styles.level}>
                  <LevelImage level={level} />
                  <Text style={baseStyle.body}>{level.name}</Text>
                </View>
              ))}
            </View>
          </>
        )}
        <VideoInfo infoId="movessaVideoDetail.time" infoDesc={timeLocale.id} params={timeLocale.params} />
        <VideoInfo
          infoId="movessaVideoDetail.equipment"
          infoDesc="movessaVideoDetail.equipmentParams"
          params={{ EQUIPMENT: video.equipmentRequired ?? '' }}
        />
      </View>
      <View style={styles.block}>
        <View
          accessible
          accessibilityRole="header"
          accessibilityLabel={getMessage('movessaVideoDetail.disclaimerHeader')}
          style={styles.lettering}
        >
          <DisclaimerScript />
        </View>
        <UnderlinedLink
          text={getMessage('movessaVideoDetail.keepingYouSafe')}
          accessibilityLabel={getMessage('movessaVideoDetail.disclaimerAccessibility')}
          testID={testIds.DISCLAIMER_BUTTON}
          onPress={() => goToPage(screenIds.DISCLAIMER)}
          style={styles.link}
        />
      </View>
    </>
  );
};

/**
 * The facts block has a smaller bottom padding because the VideoInfo row at its end already brings
 * a margin of size(2). The link is positioned absolutely inside the last block, so it adds no
 * height there: the lettering alone sets that, and the link's bottom offset equals the block's
 * padding. Changing the drawing's size or margin means checking the link's place again.
 */
const styles = StyleSheet.create({
  block: {
    marginHorizontal: size(6),
    paddingVertical: size(4),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
  },
  texts: { gap: size(1) },
  facts: { paddingBottom: size(2) },
  levels: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: size(4),
    rowGap: size(1),
    marginVertical: size(2),
  },
  level: { flexDirection: 'row', alignItems: 'center', gap: size(1) },
  // The drawing begins with a wide margin.
  lettering: { marginLeft: -size(7) },
  link: { position: 'absolute', left: size(30), bottom: size(4) },
});
