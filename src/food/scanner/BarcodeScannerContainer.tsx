/*
 * Connects the scanner to the store: each request is dispatched as getFoodByBarcode, whose result
 * goes back to the screen.
 */
import { useAppDispatch } from '@/store/hooks';
import { BarcodeScanner } from './BarcodeScanner';
import { getFoodByBarcode } from './getFoodByBarcode';

export const BarcodeScannerContainer = () => {
  const dispatch = useAppDispatch();
  return <BarcodeScanner getScannedFood={(request) => dispatch(getFoodByBarcode(request))} />;
};
