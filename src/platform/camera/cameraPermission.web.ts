import type { askForCamera as Ask } from './cameraPermission';

/** The browser's file dialog asks for the camera by itself. */
export const askForCamera: typeof Ask = async () => true;
