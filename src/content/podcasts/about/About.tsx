import { ScrollView, StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Loaded } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { RichText } from '@/ui/richText/RichText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { PodcastCard } from '../PodcastCard';
import { PodcastMasthead } from '../PodcastMasthead';
import type { PodcastAboutPage, PodcastPresenter } from '../records';

type AboutProps = {
  about?: PodcastAboutPage | null;
  load: Load;
  onOpenPresenter: (presenter: PodcastPresenter) => void;
};

export const About = ({ about, load, onOpenPresenter }: AboutProps) => (
  <View style={appTheme.baseStyle.pageContainer}>
    <PageHeader
      type={PageHeaderType.SUB_PAGE}
      text={getMessage('podcast.aboutPageHeader')}
      leftButtonType={PageHeaderButtonType.BACK}
    />
    <ScrollView tabIndex={0} testID={testIds.ABOUT_PODCAST_SCROLL} contentContainerStyle={styles.content}>
      <PodcastMasthead />
      {about ? (
        <RichText text={about.description} addLineBreaks={false} containerStyle={styles.description} />
      ) : (
        <Loaded load={load} />
      )}
      {about?.presenters?.map((presenter) => (
        <PodcastCard
          key={presenter.presenterName}
          title={presenter.presenterName}
          releasedDate={presenter.presenterPodcast?.[0]?.releasedDate}
          duration={presenter.presenterPodcast?.[0]?.duration}
          description={presenter.description}
          image={presenter.image?.src}
          onPressCard={() => onOpenPresenter(presenter)}
          testID={testIds.FEATURED_PODCAST}
        />
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: size(25) },
  description: { marginBottom: size(4) },
});
