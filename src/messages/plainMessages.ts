/** Texts for the phone's own prompts, read as they are: no lookup, no parameters. */
export const messagesEn = {
  pushChannelName: 'Club news and community',
  permissionsAndroid: {
    alertTitle: 'Halvora',
    okButton: 'OK',
    cameraRationale:
      'We need permission to use your camera, so that you can take photos and use them on the app.',
    storageRationale:
      'We need storage permission, so that any photos you take on the app will be saved to your photos on your phone.',
    cameraNeverAskAgain:
      'We need permission to use your camera. You can re-enable this in your phone’s settings.',
    storageNeverAskAgain:
      'We need to permission to use your storage. You can re-enable this in your phone’s settings.',
    bothNeverAskAgain:
      'We need permission to use your camera and storage. You can re-enable these permissions in your phone’s settings.',
  },
};
