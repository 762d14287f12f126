import { StyleSheet, Text, View } from 'react-native';
import { zetsToLocale } from '@/common/diary/indicators/zetsToLocale';
import type { RecipeBonavit } from '@/common/search/records';
import { getMessage } from '@/messages/catalogue';
import { Icon } from '@/ui/icons/Icon';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { decodeCharacterReferences } from '@/ui/richText/parseHtml';
import { useNamedCharacters } from '@/ui/richText/useNamedCharacters';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const portionKeys: Record<number, string> = { 0: '0', 0.5: 'HALF_PORTION', 1: 'one' };

const mapPortionSizeToSelectKey = (portionSize = Number.NaN) => portionKeys[portionSize] ?? 'other';

const getBonavitName = ({ isBonavitChoiceA, isBonavitChoiceB, isBonavitChoiceC }: RecipeBonavit) => {
  if (isBonavitChoiceA) return 'calcium choice';
  if (isBonavitChoiceB) return 'fibre choice';
  return isBonavitChoiceC ? 'healthy fats choice' : '';
};

const deductionOf = (bonavit: RecipeBonavit) => {
  const { ZETS, HALF } = zetsToLocale(bonavit.zetValue);
  return getMessage('notableDetails.bonavit', {
    NAME: bonavit.productName.toLowerCase().trim(),
    ZETS: Number(ZETS),
    HALF,
    PORTION_SIZE: mapPortionSizeToSelectKey(bonavit.portionSize),
    BONAVIT: getBonavitName(bonavit),
  });
};

const Note = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.note}>
    <Icon name={icon} color={appTheme.colors.primaryDark} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

export const Bonavits = ({ bonavits }: { bonavits: RecipeBonavit[] }) =>
  bonavits.map((bonavit) => (
    <Note key={bonavit.productName} icon={iconNames.FLAG} text={deductionOf(bonavit)} />
  ));

export const Tip = ({ tip }: { tip: string }) => (
  <Note icon={iconNames.IDEA} text={decodeCharacterReferences(tip, useNamedCharacters(tip))} />
);

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: size(3) },
  text: { ...appTheme.baseStyle.primaryFootnoteLight, flex: 1 },
});
