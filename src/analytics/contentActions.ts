import { createAction, creatorOf } from '@/store/actions';

export const PLAY_VIDEO = 'contentActions/PLAY_VIDEO';
export const DOWNLOAD_PDF = 'contentActions/DOWNLOAD_PDF';

declare module '@/store/actions' {
  interface Payloads {
    [PLAY_VIDEO]: { videoId: string };
    [DOWNLOAD_PDF]: undefined;
  }
}

export const playVideo = (videoId: string) => createAction(PLAY_VIDEO, { videoId });
export const downloadPdf = creatorOf(DOWNLOAD_PDF);
