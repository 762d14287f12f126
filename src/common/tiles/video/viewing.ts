import type { VideoProgress } from '@/platform/media/VideoPlayer';
import { sendVideoMetrics, type VideoId, type VideoRecord } from './videoPlatform';

/** In seconds. */
const STRETCH = 5;

/** One showing of one video, as the platform's analytics are told of it. */
export const startViewing = (videoId: VideoId) => {
  const viewId = `${videoId}${Math.floor(100_000 + Math.random() * 900_000)}`;
  let isViewReported = false;
  let second = 0;
  let lastReported = -1;

  const reportStretch = (duration: number) =>
    sendVideoMetrics(
      'video_engagement',
      videoId,
      viewId,
      duration,
      second,
      Math.max(second - STRETCH, 0),
      second,
    );

  return {
    onRecord({ duration = 0 }: VideoRecord) {
      if (!isViewReported) sendVideoMetrics('video_view', videoId, viewId, duration / 1000);
      isViewReported = true;
    },
    onPosition({ position, duration }: VideoProgress) {
      second = Math.floor(position);
      if (second === 0 || second % STRETCH !== 0 || second === lastReported) return;
      lastReported = second;
      reportStretch(duration);
    },
    onEnd({ duration }: VideoProgress) {
      second = Math.floor(duration) || second;
      reportStretch(duration);
    },
  };
};
