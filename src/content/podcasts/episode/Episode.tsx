import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { TabSelector } from '@/ui/controls/TabSelector';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Loaded } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { TileImage } from '@/ui/pictures/TileImage';
import { RichText } from '@/ui/richText/RichText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import type { PodcastEpisode } from '../records';
import { Player } from './Player';
import { PauseIconWhite, PlayIconWhite } from './playIcons';
import type { PodcastPlayer } from './podcastPlayer';

const { baseStyle, colors } = appTheme;
const TRANSCRIPT_TAB = 1;

type EpisodeProps = { episode?: PodcastEpisode; load: Load; player: PodcastPlayer };

export const Episode = ({ episode, load, player }: EpisodeProps) => {
  const { screenWidth } = useMetrics();
  const [selectedTab, setSelectedTab] = useState(0);
  const { track, isPlaying, isBarShown, toggle } = player;
  const { title, thumbnail, description, transcript } = episode ?? {};

  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader type={PageHeaderType.SUB_PAGE} leftButtonType={PageHeaderButtonType.BACK} />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <View>
          <TileImage
            image={episode ? thumbnail?.src : null}
            width={screenWidth}
            height={screenWidth}
            accessible={false}
            maskImage={false}
          />
          <Button
            onPress={toggle}
            isRepeatable
            disabled={!track}
            accessibilityLabel={getMessage(isPlaying ? 'podcast.pause' : 'podcast.play')}
            breadcrumbMessage={getMessage(
              isPlaying ? 'button.breadcrumbMessages.playing' : 'button.breadcrumbMessages.stopped',
            )}
            testID={testIds.PLAY_EPISODE_BUTTON}
            style={styles.play}
            backgroundStyle={styles.disc}
            backgroundDisabledStyle={styles.waiting}
          >
            {isPlaying ? <PauseIconWhite /> : <PlayIconWhite />}
          </Button>
        </View>
        {!!transcript && (
          <TabSelector
            tabNames={[
              { name: getMessage('podcast.aboutButtonTitle') },
              { name: getMessage('podcast.transcript') },
            ]}
            selectedTab={selectedTab}
            onChangeTab={setSelectedTab}
          />
        )}
        {episode && (
          <RichText
            title={title}
            text={(selectedTab === TRANSCRIPT_TAB && transcript) || description}
            containerStyle={styles.text}
          />
        )}
        {!track && <Loaded load={load} isEmpty empty={getMessage('content.notavailable')} />}
      </ScrollView>
      {isBarShown && <Player player={player} />}
    </View>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: size(25) },
  play: { position: 'absolute', left: size(4), bottom: size(3) },
  disc: { ...circle(size(16)), backgroundColor: colors.primaryLight },
  waiting: { opacity: 0.5 },
  text: { marginTop: size(6) },
});
