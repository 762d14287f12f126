import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';

export const AVATAR_PREVIEW = 'profileActions/AVATAR_PREVIEW';

/** The cropped picture waiting to be uploaded, as Base64; empty when there is none. */
export type ImageUploadState = { avatarPreview?: string };

declare module '@/store/rootState' {
  interface RootState {
    imageUpload: ImageUploadState;
  }
}

export const imageUploadReducer = handleActionsAsync<ImageUploadState>(
  { [AVATAR_PREVIEW]: fieldHandlers<ImageUploadState>().set('avatarPreview') },
  { avatarPreview: '' },
);
