/*
 * Draws the scanner screen according to the state of the camera: a live image with a frame when it
 * is granted, an explanation when it is refused, and a notice leading to the food search when
 * there is none. Codes go from the camera to useBarcodeLookup, which searches with the function it
 * is given and tells when a search is running. The camera lies at the back, the bands and the
 * middle are drawn over it, and the spinner comes last.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { FoodRecord } from '@/common/diary/records';
import { LightStatusBar } from '@/navigation/LightStatusBar';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { BarcodeCamera } from '@/platform/camera/camera';
import { LocaleText } from '@/ui/controls/LocaleText';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { Spinner } from '@/ui/loading/Spinner';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useReturnToSearch } from '../useReturnToSearch';
import type { BarcodeRequest } from './getFoodByBarcode';
import { NotAuthorized } from './NotAuthorized';
import { ScanFrame } from './ScanFrame';
import { ScannerNotice } from './ScannerNotice';
import { useBarcodeLookup } from './useBarcodeLookup';
import { useCameraAccess } from './useCameraAccess';

const { baseStyle, colors } = appTheme;

/**
 * The search is handed in, so the screen needs to know only that a request is answered with a list
 * of foods.
 */
type BarcodeScannerProps = { getScannedFood: (request: BarcodeRequest) => Promise<FoodRecord[]> };

/** Finds a food by the barcode on its package. */
export const BarcodeScanner = ({ getScannedFood }: BarcodeScannerProps) => {
  const { getMessage } = useLocaleAndNavigation();
  // Added to the upper band's padding: the title clears the status bar while the band's colour
  // still runs up behind it.
  const { top } = useSafeAreaInsets();
  // The camera is drawn only once access is granted, so it is after that point that it can report
  // itself missing.
  const { access, reportMissing } = useCameraAccess();
  // The camera is taken off the screen while a search runs, so it delivers no more codes; the
  // frame and the instruction stay.
  const { isSearching, onBarCodeRead } = useBarcodeLookup(getScannedFood);
  // Shared by the back button and the notice shown when there is no camera.
  const returnToSearch = useReturnToSearch();

  return (
    <View style={styles.screen}>
      <LightStatusBar />
      {access === 'granted' && !isSearching && (
        <View style={StyleSheet.absoluteFill}>
          <BarcodeCamera onRead={onBarCodeRead} onMissing={reportMissing} />
        </View>
      )}
      <View style={[styles.band, styles.top, { paddingTop: top + size(4) }]}>
        <View style={styles.bar}>
          <IconButton
            icon={iconNames.CHEVRON_LARGE_LEFT}
            iconSize={24}
            iconColor={colors.primaryLight}
            hitSlop={15}
            onPress={returnToSearch}
            accessibilityLabel={getMessage('pageHeader.back')}
          />
          <LocaleText id="barcodeScanner.scan" accessibilityRole="header" style={styles.title} />
          <View style={styles.counterweight} />
        </View>
        {access === 'granted' && <LocaleText id="barcodeScanner.spaceBelow" style={styles.instruction} />}
      </View>
      <View style={styles.middle}>
        {access === 'granted' && <ScanFrame />}
        {access === 'refused' && <NotAuthorized />}
        {access === 'missing' && (
          <ScannerNotice
            title="barcodeScanner.noCamera.title"
            text="barcodeScanner.noCamera.desc"
            action={{ label: 'barcodeScanner.foodSearch', onPress: returnToSearch }}
          />
        )}
      </View>
      <View style={[styles.band, styles.bottom]} />
      {isSearching && (
        // A slow answer must not keep the member from going back.
        <View style={styles.wait}>
          <Spinner />
        </View>
      )}
    </View>
  );
};

/**
 * Some values depend on each other. The counterweight is as wide as the 24 point back icon, which
 * keeps the title centred. The middle clips its overflow because the frame's shade reaches far
 * beyond it and would darken the bands as well. The waiting layer covers the whole screen but
 * takes no touches, so the back button under it still works.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primaryDark },
  band: { backgroundColor: colors.darkTone56 },
  top: { gap: size(2), paddingHorizontal: size(4), paddingBottom: size(4) },
  bar: { flexDirection: 'row', alignItems: 'center' },
  title: { ...baseStyle.strong, flex: 1, color: colors.primaryLight, textAlign: 'center' },
  counterweight: { width: 24 },
  instruction: { ...baseStyle.body, color: colors.primaryLight, textAlign: 'center' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  bottom: { height: 80 },
  wait: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
