import { StyleSheet, View } from 'react-native';
import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { LocaleText } from '@/ui/controls/LocaleText';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { VideoTileList } from '../tiles/VideoTileList';
import type { VideoList } from '../useVideoList';
import { openVideoDetail } from '../videoMoves';

const { baseStyle } = appTheme;
const pageToPopTo = screenIds.MOVESSA_COOL_DOWN_LIST;

export const MovessaCoolDownList = ({ list }: { list: VideoList }) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.TAB_PAGE}
        text={getMessage('movessaCoolDownList.title')}
        leftButtonType={PageHeaderButtonType.BACK}
      />
      <LocaleText id="movessaCoolDownList.count" params={{ COUNT: list.total ?? 0 }} style={styles.count} />
      <VideoTileList
        list={list}
        tileTestID={testIds.ACTIVITY_VIDEO_COOL_DOWN_TILE}
        pageToPopTo={pageToPopTo}
        onPress={(video) =>
          openVideoDetail(goToPage, video, { pageToPopTo }, AppRecordingScreenNames.MOVESSA_COOL_DOWN_VIDEO)
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  count: { ...baseStyle.formal, marginVertical: size(6), marginHorizontal: size(4) },
});
