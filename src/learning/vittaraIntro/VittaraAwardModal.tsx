/*
 * Shows the dialog that congratulates a member on the award, with drawn lettering above and the
 * award picture and two texts below. It holds no state: the parent decides when it is visible, and
 * the OK button hands control back through close.
 */
import { Image, StyleSheet, View } from 'react-native';
import VittaraHero from '@/illustrations/plan-introduction/VittaraHero';
import { getMessage } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { BaseModal } from '@/ui/dialogs/BaseModal';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { Drawing } from '../lesson/parts/Drawing';
import { byDevice } from './introStyles';

const { baseStyle, colors, images } = appTheme;
/**
 * Serves as both width and height, so the picture's box is square, and resizeMode contain fits the
 * image inside it uncropped.
 */
const AWARD = byDevice(size(24), size(40));

/**
 * The award image is hidden from screen readers because the Drawing around it speaks the label, so
 * it isn't announced twice.
 */
export const VittaraAwardModal = ({ visible, close }: { visible: boolean; close: () => void }) => (
  <TransparentModal visible={visible} enableWhiteBackground>
    <BaseModal
      HeaderComponent={
        <Drawing label="vittara.awardModal.hero" style={styles.header}>
          <VittaraHero />
        </Drawing>
      }
      okButton={close}
      okOnlyCloses
      okButtonText={getMessage('vittara.awardModal.continue')}
      okButtonTextColor={colors.brandRed}
    >
      <View style={styles.content}>
        <Drawing label="vittara.awardModal.heroAward">
          <Image aria-hidden source={images.vittaraHero} resizeMode="contain" style={styles.award} />
        </Drawing>
        <LocaleText id="vittara.awardModal.description1" accessibilityRole="header" style={styles.praise} />
        <LocaleText id="vittara.awardModal.description2" style={styles.text} />
      </View>
    </BaseModal>
  </TransparentModal>
);

/**
 * The shared text styles are spread first, so that the centring set after them wins.
 */
const styles = StyleSheet.create({
  header: { marginTop: size(6), marginBottom: size(4) },
  content: { alignItems: 'center', gap: size(3), paddingHorizontal: size(5) },
  award: { width: AWARD, height: AWARD },
  praise: { ...baseStyle.secondaryHeader, textAlign: 'center' },
  text: { ...baseStyle.body, textAlign: 'center' },
});
