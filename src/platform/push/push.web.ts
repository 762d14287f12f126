/** The browser build gets no push messages. */
export const requestPermission = async (): Promise<boolean> => false;
export const getToken = async (): Promise<string | null> => null;
export const clearPushToken = async (): Promise<void> => {};
export const onTokenRefresh = (_listener: (token: string) => void): { remove: () => void } => ({
  remove: () => {},
});
