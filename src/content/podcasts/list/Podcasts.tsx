import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { IconLabelButton } from '@/ui/buttons/IconLabelButton';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { iconNames } from '@/ui/icons/iconNames';
import { HorizontalTileList } from '@/ui/lists/HorizontalTileList';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { PodcastMasthead } from '../PodcastMasthead';
import { type PodcastCategory, podcastCategories } from '../records';
import { PodcastFilterButton } from './PodcastFilterButton';

const { baseStyle, colors, metrics } = appTheme;

type PodcastsProps = {
  category: PodcastCategory;
  onChooseCategory: (category: PodcastCategory) => void;
  onAbout: () => void;
  /** The episodes. */
  children: ReactNode;
};

export const Podcasts = ({ category, onChooseCategory, onAbout, children }: PodcastsProps) => (
  <View style={baseStyle.pageContainer}>
    <PageHeader
      type={PageHeaderType.SUB_PAGE}
      text={getMessage('podcast.podcastPageHeader')}
      leftButtonType={PageHeaderButtonType.BACK}
    />
    <PodcastMasthead>
      <IconLabelButton
        label={getMessage('podcast.aboutButtonTitle')}
        icon={iconNames.ARROW_RIGHT}
        iconSize={size(3)}
        iconColor={colors.primaryLight}
        onPress={onAbout}
        hitSlop={2}
        testID={testIds.ABOUT_PODCAST}
        labelStyle={baseStyle.smallButton}
        containerStyle={styles.about}
      />
    </PodcastMasthead>
    <HorizontalTileList
      data={podcastCategories}
      testID={testIds.COMMUNITY_GROUPS_HORIZONTAL_LIST}
      contentContainerStyle={styles.filters}
      renderItem={({ name, requestParam }) => (
        <PodcastFilterButton
          title={name}
          isCategorySelected={requestParam === category}
          onPress={() => onChooseCategory(requestParam)}
        />
      )}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({
  about: {
    flexDirection: 'row-reverse',
    columnGap: size(2),
    width: 'auto',
    height: size(10),
    paddingLeft: size(4),
    paddingRight: size(4),
    borderRadius: size(1),
    backgroundColor: colors.brandRed,
  },
  // Closer on the narrowest phones, where two would fill the row and hide that it goes on.
  filters: { gap: size(metrics.largerDevice ? 4 : 2), paddingBottom: size(4) },
});
