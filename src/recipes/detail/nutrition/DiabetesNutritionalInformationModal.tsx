import { StyleSheet, View } from 'react-native';
import type { NutritionRow } from '@/common/search/records';
import { Modal } from '@/platform/display/Modal';
import { LocaleText } from '@/ui/controls/LocaleText';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import {
  DiabetesNutritionalInformationGrid,
  DiabetesNutritionalInformationKey,
} from './DiabetesNutritionalInformationGrid';

const { baseStyle, colors, metrics } = appTheme;

type Props = {
  isGlycaraRecipe: boolean;
  diabetesNutritionalInformation: NutritionRow[];
  showModal: boolean;
  onCloseModalPressed: () => void;
};

export const DiabetesNutritionalInformationModal = ({
  isGlycaraRecipe,
  showModal,
  onCloseModalPressed,
  ...grid
}: Props) =>
  isGlycaraRecipe && (
    <Modal transparent statusBarTranslucent visible={showModal} onRequestClose={onCloseModalPressed}>
      <View style={styles.overlay}>
        <View style={styles.card}>
          <IconButton
            icon={iconNames.CROSS}
            iconSize={size(4)}
            hitSlop={0}
            accessibilityLabel="Close nutrition information modal"
            onPress={onCloseModalPressed}
            containerStyle={styles.close}
          />
          <LocaleText
            id="diabetesNutritionalInformationModal.title"
            accessibilityRole="header"
            style={styles.title}
          />
          <DiabetesNutritionalInformationGrid {...grid} />
          <DiabetesNutritionalInformationKey />
        </View>
      </View>
    </Modal>
  );

const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'center', padding: size(5), backgroundColor: colors.overlayDark },
  card: { borderRadius: metrics.borderRadius, backgroundColor: colors.white },
  close: {
    alignSelf: 'flex-end',
    width: size(12),
    height: size(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { ...baseStyle.secondaryHeader, marginHorizontal: size(4), marginBottom: size(2) },
});
