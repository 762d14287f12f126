export type CameraPermissionTexts = Record<
  | 'alertTitle'
  | 'okButton'
  | 'cameraRationale'
  | 'storageRationale'
  | 'cameraNeverAskAgain'
  | 'storageNeverAskAgain'
  | 'bothNeverAskAgain',
  string
>;

/** Whether the camera may open. Only Android has to be asked first; elsewhere the camera asks for itself. */
export async function askForCamera(_texts: CameraPermissionTexts): Promise<boolean> {
  return true;
}
