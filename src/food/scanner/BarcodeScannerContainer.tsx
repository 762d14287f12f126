import { useDispatch } from 'react-redux';
import type { AppDispatch } from '../../store/types';
import { BarcodeScanner } from './BarcodeScanner';
import { getFoodByBarcode } from './getFoodByBarcode';

export const BarcodeScannerContainer = () => {
  const dispatch = useDispatch<AppDispatch>();
  return <BarcodeScanner getScannedFood={(request) => dispatch(getFoodByBarcode(request))} />;
};
