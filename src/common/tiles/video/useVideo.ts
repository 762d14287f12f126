import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInView } from '@/navigation/appearance';
import type { VideoPlayerProps } from '@/platform/media/VideoPlayer';
import { reportAs } from '@/platform/reporting/reportAs';
import { testIds } from '@/ui/testIds';
import { fetchBrightcoveVideos, playableAddressOf, type VideoId, type VideoRecord } from './videoPlatform';
import { startViewing } from './viewing';

type Video = {
  /** For a `VideoPlayer`, once there is something to play. It pauses when its screen is left. */
  player?: VideoPlayerProps;
  hasFailed: boolean;
  retry: () => void;
};

/** Finds a video's stream and reports its viewing. Key the caller by the id. */
export const useVideo = (videoId: VideoId): Video => {
  const [viewing] = useState(() => startViewing(videoId));
  const [record, setRecord] = useState<VideoRecord>();
  const isInView = useIsInView();

  const load = () => {
    void fetchBrightcoveVideos(videoId).then((fetched) => {
      setRecord(fetched);
      viewing.onRecord(fetched);
    });
  };
  const loadAtFirst = useEffectEvent(load);
  useEffect(() => loadAtFirst(), []);

  const source = playableAddressOf(record);
  return {
    player: source
      ? {
          source,
          isPaused: !isInView,
          testID: testIds.VIDEO_PLAYER,
          onPosition: viewing.onPosition,
          onEnd: viewing.onEnd,
          onError: (error) => {
            reportAs('Error playing a video')(error);
            // A stream's address runs out: the next try asks for a new one.
            setRecord({});
          },
        }
      : undefined,
    hasFailed: record !== undefined && !source,
    retry: () => {
      setRecord(undefined);
      load();
    },
  };
};
