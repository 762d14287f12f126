import { StyleSheet, Text, View } from 'react-native';
import { BonavitIndicators } from '@/common/diary/indicators/BonavitIndicators';
import { FoodglyphsIndicators } from '@/common/diary/indicators/FoodglyphsIndicators';
import type { PlannedFood } from '@/common/diary/records';
import type { GetMessage } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { type VittaraViewFlag, vittaraViewFlags } from './buildItemsByCategory';

const { baseStyle, colors } = appTheme;
const { ZEROFOOD, SPEED_ZEROFOOD, BONAVIT_A, BONAVIT_B, BONAVIT_C, ZETS } = vittaraViewFlags;

const nameOf = (item: PlannedFood & { name?: string }) => item.name || item.displayName || '';

export const itemAccessibilityLabel = (
  item: PlannedFood,
  category: VittaraViewFlag,
  getMessage: GetMessage,
): string => {
  const isOneKivo = item.zetString === '1' || item.zetValue === 0.5;
  const kivos = getMessage('vittaraView.kivoAccessibility', {
    KIVO: item.zetString ?? '',
    STRING: getMessage(isOneKivo ? 'vittaraView.zetAccess' : 'vittaraView.zetsAccess'),
  });
  return getMessage('vittaraView.itemAccessibility', {
    AMOUNT: item.multiplePortionOrFractionOfZetValue ?? 1,
    NAME: nameOf(item),
    C: item.isC ? getMessage('vittaraView.calcium') : '',
    F: item.isF ? getMessage('vittaraView.fibre') : '',
    P: item.isP ? getMessage('vittaraView.protein') : '',
    S: item.isS ? getMessage('vittaraView.speed') : '',
    W: item.isW ? getMessage('vittaraView.wholegrain') : '',
    ZF: category === ZEROFOOD ? getMessage('vittaraView.zerofood') : '',
    PZ: category === SPEED_ZEROFOOD ? getMessage('vittaraView.speedZerofood') : '',
    BXA: category === BONAVIT_A ? getMessage('vittaraView.extraA') : '',
    BXB: category === BONAVIT_B ? getMessage('vittaraView.extraB') : '',
    BXC: category === BONAVIT_C ? getMessage('vittaraView.extraC') : '',
    ZETS: category === ZETS ? kivos : '',
  });
};

type VittaraViewItemsProps = { item: PlannedFood; vittaraCategory: VittaraViewFlag };

/** One food of the day. */
export const VittaraViewItems = ({ item, vittaraCategory }: VittaraViewItemsProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const NAME = nameOf(item);
  const isZerofood = vittaraCategory === ZEROFOOD || vittaraCategory === SPEED_ZEROFOOD;
  return (
    <View
      accessible
      role="listitem"
      aria-label={itemAccessibilityLabel(item, vittaraCategory, getMessage)}
      style={styles.row}
    >
      <Text aria-hidden style={styles.name}>
        {isZerofood
          ? getMessage('vittaraView.name', { NAME })
          : getMessage('vittaraView.portionAndName', {
              AMOUNT: item.multiplePortionOrFractionOfZetValue ?? 1,
              NAME,
            })}
      </Text>
      <View aria-hidden style={styles.marks}>
        <FoodglyphsIndicators isP={item.isP} isS={item.isS} isF={item.isF} isC={item.isC} isW={item.isW} />
        <BonavitIndicators
          vittaraCategory={item.vittaraCategory}
          isBonavitA={item.isBonavitA}
          isBonavitB={item.isBonavitB}
          isBonavitC={item.isBonavitC}
        />
        {vittaraCategory === ZETS && (
          <Text style={styles.zets}>
            {getMessage('vittaraView.kivoString', { KIVO: item.zetString ?? '' })}
          </Text>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(3), minHeight: size(8) },
  name: { ...baseStyle.formalOriginal, flex: 1, minWidth: 0 },
  marks: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 2 },
  zets: { ...baseStyle.dataValue, color: colors.vittaraColors.purple },
});
