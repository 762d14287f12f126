/** What the cropper does with its result. A rejection keeps it open. */
export type AvatarOperations = {
  updateAvatar: (base64: string) => unknown;
  deleteAvatar: () => unknown;
};
