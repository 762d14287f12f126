import { type BarcodeType, CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

const productCodes: BarcodeType[] = ['ean13', 'ean8', 'upc_a', 'upc_e', 'itf14'];

type BarcodeCameraProps = {
  /** Gets a code's text each time it is read: many times for one barcode. */
  onRead: (code: string) => void;
  onMissing: () => void;
};

/** What the back camera sees, filling its parent. */
export const BarcodeCamera = ({ onRead, onMissing }: BarcodeCameraProps) => (
  <CameraView
    style={StyleSheet.absoluteFill}
    facing="back"
    barcodeScannerSettings={{ barcodeTypes: productCodes }}
    onBarcodeScanned={({ data }) => onRead(data)}
    onMountError={onMissing}
  />
);
