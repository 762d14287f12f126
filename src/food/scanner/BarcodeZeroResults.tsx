/*
 * Draws the page for a scan that found nothing: a message and three rows, each another way on. The
 * first returns to the search, while the other two open modals over this page. Only the upload row
 * reports an analytics event and hands the scanned barcodes on; the estimate starts without them.
 */
import { StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics/dataLayer';
import { Category, DataLayerKeys } from '@/analytics/dataLayerConstants';
import { screenIds } from '@/config/screenIds';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { useReturnToSearch } from '../useReturnToSearch';
import { ScanOutcomePage } from './ScanOutcomePage';

const { baseStyle, colors } = appTheme;

/**
 * Title and text are message keys, not finished texts; the row looks them up itself.
 */
type WayOnProps = { icon: IconName; title: PlainMessageKey; text: PlainMessageKey; onPress: () => void };

/**
 * One row of the page: an icon in a circle, two texts and a chevron, all inside a single button.
 * The texts are not accessible elements of their own, so a screen reader does not stop at them
 * separately.
 */
const WayOn = ({ icon, title, text, onPress }: WayOnProps) => {
  // Needed for the breadcrumb alone, which takes the translated title; LocaleText works from the
  // key.
  const { getMessage } = useLocaleAndNavigation();
  return (
    <Button onPress={onPress} breadcrumbMessage={getMessage(title)} backgroundStyle={styles.way}>
      <View style={styles.circle}>
        <Icon name={icon} size={size(5)} color={colors.brandRed} />
      </View>
      <View style={styles.words}>
        <LocaleText id={title} accessible={false} style={styles.title} />
        <LocaleText id={text} accessible={false} style={baseStyle.body} />
      </View>
      <Icon name={iconNames.CHEVRON_LARGE_RIGHT} size={24} color={colors.midTone} />
    </Button>
  );
};

/** No food carries the scanned code: other ways to get it into the diary. */
export const BarcodeZeroResults = ({ barcodes }: { barcodes: string }) => {
  const { showModal } = useLocaleAndNavigation();
  // The page header and the search row both use this, so they end in the same place.
  const returnToSearch = useReturnToSearch();
  const dispatch = useAppDispatch();
  const goToPackager = () => {
    // Reported on the press, before the modal opens, so it counts members who set out to upload,
    // whether or not they finish.
    dispatch(trackEvent(DataLayerKeys.PACKAGE_UPLOAD_PAGE, { category: Category.PACKAGE_UPLOAD }));
    // Passed on unchanged, so the member does not have to scan the package again.
    showModal(screenIds.PACKAGE_UPLOADER, { passProps: { barcodes } });
  };
  return (
    <ScanOutcomePage onBack={returnToSearch}>
      <LocaleText id="barcodeScanner.options" style={styles.sorry} />
      <WayOn
        icon={iconNames.MAGNIFY_GLASS}
        title="barcodeScanner.foodSearch"
        text="barcodeScanner.searchText"
        onPress={returnToSearch}
      />
      <WayOn
        icon={iconNames.CAMERA}
        title="barcodeScanner.packageUpload"
        text="barcodeScanner.packageText"
        onPress={goToPackager}
      />
      <WayOn
        icon={iconNames.ZETS_ALLOWANCE}
        title="barcodeScanner.kivosEstimator"
        text="barcodeScanner.estimatorText"
        onPress={() => showModal(screenIds.ZETS_ESTIMATE)}
      />
    </ScanOutcomePage>
  );
};

/**
 * Each row draws only its upper border, which separates the rows without a line under the last.
 * The words take all the width between circle and chevron, so long translations wrap instead of
 * pushing the chevron out.
 */
const styles = StyleSheet.create({
  sorry: {
    ...baseStyle.formalMedium,
    color: colors.brandRed,
    textAlign: 'center',
    marginHorizontal: size(6),
    marginVertical: size(8),
  },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    paddingHorizontal: size(4),
    paddingVertical: size(5),
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  circle: { ...circle(size(11)), backgroundColor: colors.red100 },
  words: { flex: 1, gap: size(1) },
  title: { ...baseStyle.formalStrongSmall },
});
