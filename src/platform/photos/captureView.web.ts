import type { captureView as Capture } from './captureView';

export const captureView: typeof Capture = async (view) => {
  const { captureRef } = await import('react-native-view-shot');
  const uri = await captureRef(view, { format: 'jpg', quality: 0.92, result: 'data-uri' });
  return { base64: uri.slice(uri.indexOf(',') + 1), uri };
};
