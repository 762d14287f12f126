// The outside video platform. It gets none of the member's tokens.
import { parse } from 'valibot';
import { CONFIG } from '@/config/buildConfig';
import { convertObjectToQueryString } from '@/config/queryString';
import * as s from '@/gateway/schema';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { messageOf } from '@/platform/reporting/messageOf';
import { isiOS } from '@/platform/system/platformFlags';

export type VideoId = string | number;

const videoRecordSchema = s.record(
  {},
  { sources: s.list(s.nullish(s.record({}, { src: s.text }))), duration: s.number },
);
/** The duration is in milliseconds. */
export type VideoRecord = s.Infer<typeof videoRecordSchema>;

const PLAYED_SOURCE = 5;
const TIME_LIMIT = 30_000;

export const playableAddressOf = (record?: VideoRecord) => record?.sources?.[PLAYED_SOURCE]?.src;

const settings = () => {
  if (!CONFIG.brightCove) throw new Error('This build has no video platform');
  return CONFIG.brightCove;
};

const request = async (method: 'GET' | 'POST', address: string) => {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), TIME_LIMIT);
  try {
    const response = await fetch(address, {
      method,
      headers: { Accept: `application/json;pk=${settings().policyKey}` },
      credentials: 'omit',
      signal: limit.signal,
    });
    if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
    return response;
  } finally {
    clearTimeout(timer);
  }
};

/** Only the failure's words: what it carries besides may hold the policy key. */
const report = (what: string, failure: unknown) =>
  captureErrorReport({
    errorMessage: `${what}, ${messageOf(failure)}`,
    errorObject: new Error(messageOf(failure)),
  });

/** Never rejects: a failure gives an empty record. */
export const fetchBrightcoveVideos = async (videoId: VideoId): Promise<VideoRecord> => {
  try {
    const { baseUrl, accountId } = settings();
    const response = await request('GET', `${baseUrl}${accountId}/videos/${encodeURIComponent(videoId)}`);
    return parse(videoRecordSchema, await response.json());
  } catch (failure) {
    report('Error with fetching Brightcove video source', failure);
    return {};
  }
};

/** All times are in seconds. Nothing waits for a beacon. */
export const sendVideoMetrics = (
  event: 'video_view' | 'video_engagement',
  videoId: VideoId,
  viewId: string,
  duration: number,
  secondsViewed?: number,
  rangeStart?: number,
  rangeEnd?: number,
): void => {
  const send = async () => {
    const { analyticsUrl, accountId, player } = settings();
    const query = convertObjectToQueryString({
      event,
      domain: 'videocloud',
      account: accountId,
      video: videoId,
      player,
      session: viewId,
      device_os: isiOS ? 'ios' : 'android',
      video_duration: Math.floor(duration),
      ...(!!secondsViewed && { video_seconds_viewed: secondsViewed, range: `${rangeStart}..${rangeEnd}` }),
    });
    await request('POST', `${analyticsUrl}?${query}`);
  };
  send().catch((failure) => report('Error with Post Brightcove video analytics', failure));
};
