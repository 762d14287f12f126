import type { ReactNode } from 'react';
import { BonavitCircle, BonavitType } from '@/common/diary/indicators/BonavitCircle';
import { zetsToLocale } from '@/common/diary/indicators/zetsToLocale';
import type { PlainMessageKey } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import {
  type CharacterisedItem,
  type CharacteristicRule,
  isBonavit,
  isPx,
  isZeted,
  matchFound,
} from './matchFound';

const { baseStyle, colors } = appTheme;

/** A tab, and the description that goes with it. */
export type CharacteristicTag = {
  /** Its place in the row. */
  id: number;
  color: string;
  child: ReactNode;
  locale: PlainMessageKey;
  copyId?: string;
};

const ZETS = 'Zets';

const glyph = (name: IconName) => <Icon name={name} color={colors.brandRed} />;

/** Every characteristic that a food or recipe may have, in the order of the tabs. */
export const characteristicTags: readonly (Omit<CharacteristicTag, 'id' | 'color'> & CharacteristicRule)[] = [
  {
    matches: (item) => !isZeted(item),
    child: (
      <LocaleText accessible={false} id="food.free" style={[baseStyle.formal, { color: colors.green500 }]} />
    ),
    locale: 'itemDetail.free',
    copyId: 'free',
  },
  { matches: isZeted, child: null, locale: 'itemDetail.zets', copyId: ZETS },
  { matches: isPx, child: <Icon name={iconNames.PX} />, locale: 'itemDetail.PX' },
  { requiredProp: 'isS', child: glyph(iconNames.SPEED), locale: 'itemDetail.speed', copyId: 'Speed' },
  { requiredProp: 'isP', child: glyph(iconNames.PROTEIN), locale: 'itemDetail.protein' },
  { requiredProp: 'isF', child: glyph(iconNames.FIBRE), locale: 'itemDetail.fibre' },
  { requiredProp: 'isW', child: glyph(iconNames.WHOLEGRAIN), locale: 'itemDetail.wholegrain' },
  { requiredProp: 'isC', child: glyph(iconNames.CALCIUM), locale: 'itemDetail.calcium' },
  {
    requiredProp: 'isBonavitA',
    matches: isBonavit('A'),
    child: <BonavitCircle type={BonavitType.CALCIUM} />,
    locale: 'itemDetail.bxA',
  },
  {
    requiredProp: 'isBonavitB',
    matches: isBonavit('B'),
    child: <BonavitCircle type={BonavitType.FIBRE} />,
    locale: 'itemDetail.bxB',
  },
  {
    requiredProp: 'isBonavitC',
    matches: isBonavit('C'),
    child: <BonavitCircle type={BonavitType.HEALTHY_FATS} />,
    locale: 'itemDetail.bxC',
  },
];

const ZetsLabel = ({ zets }: { zets: number }) => (
  <LocaleText
    accessible={false}
    id="general.zets.shortLabel"
    params={zetsToLocale(zets)}
    style={[baseStyle.formal, { color: colors.vittaraColors.purple }]}
  />
);

/** The tabs of an item. The first says what it costs: nothing, or `zets`, which follow the chosen portion. */
export const characteristicsOf = (item: CharacterisedItem, zets: number): CharacteristicTag[] =>
  characteristicTags
    .filter((tag) => matchFound(tag, item))
    .map(({ child, locale, copyId }, id) => ({
      id,
      color: colors.brandRed,
      child: copyId === ZETS ? <ZetsLabel zets={zets} /> : child,
      locale,
      copyId,
    }));
