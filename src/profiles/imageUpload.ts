import * as v from 'valibot';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const AVATAR_PREVIEW = 'profileActions/AVATAR_PREVIEW';

/** The cropped picture waiting to be uploaded, as Base64; empty when there is none. */
const stateShape = v.object({ avatarPreview: v.optional(v.string()) });
type ImageUploadState = v.InferOutput<typeof stateShape>;
export const savedImageUpload = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [AVATAR_PREVIEW]: string | undefined;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    imageUpload: ImageUploadState;
  }
}

export const imageUploadReducer = handleActionsAsync<ImageUploadState>(
  { [AVATAR_PREVIEW]: fieldHandlers<ImageUploadState>().set('avatarPreview') },
  { avatarPreview: '' },
);
