import { StyleSheet, Text } from 'react-native';
import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import { ActivitySource } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { entityTypes } from '@/store/entities/entityTypes';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { isStrengthening } from '../activities/records';
import type { SearchItem } from './searchItems';

const { baseStyle, colors, metrics } = appTheme;

type ActivitySearchItemProps = {
  item: SearchItem;
  /** Its screen then offers to edit and remove the type. */
  isCustomActivity?: boolean;
  navigateBack?: boolean;
};

export const ActivitySearchItem = ({
  item,
  isCustomActivity = false,
  navigateBack,
}: ActivitySearchItemProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const isLoggedVideo = item.activitySource === ActivitySource.VIDEO;
  const text = isLoggedVideo
    ? getMessage('activitySearchItem.video', { VIDEO_TITLE: item.activityMetadata?.title ?? '' })
    : item.title;

  const open = () => {
    const name = item.activityTypeTitle || item.title || '';
    const props = {
      itemToDisplay: item,
      recordingScreenName: `${AppRecordingScreenNames.ACTIVITY_DETAIL} - ${name}`,
    };
    if (isLoggedVideo || item._type === entityTypes.VIDEO_BOOKMARK_TILE) {
      goToPage(screenIds.ACTIVITY_VIDEO_DETAIL, { passProps: { ...props, navigateBack } });
    } else {
      goToPage(screenIds.ACTIVITY_DETAIL, { passProps: { ...props, isCustomActivity } });
    }
  };

  return (
    <Button
      testID={testIds.ACTIVITY_SEARCH_ITEM}
      accessibilityLabel={text}
      breadcrumbMessage={item.title}
      onPress={open}
      backgroundStyle={styles.row}
    >
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      {isStrengthening(item) && (
        <Icon name={iconNames.MUSCLE} size={metrics.iconSize} color={colors.primaryDark} />
      )}
    </Button>
  );
};

const styles = StyleSheet.create({
  row: {
    minHeight: size(14),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(3),
    marginHorizontal: size(4),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
  },
  text: { ...baseStyle.body, flex: 1 },
});
