import { iconNames } from '../icons/iconNames';
import { animations } from './animations';
import { type ButtonStyles, ukButtonStyles, usButtonStyles } from './buttonStyles';
import { type Colors, colors } from './colors';
import { baseFonts, type Fonts, ukFonts, usFonts } from './fonts';
import { baseImages, ukImages, usImages } from './images';
import { type Metrics, metrics } from './metrics';
import { size } from './size';
import { type TypeStyles, ukTypeStyles, usTypeStyles } from './typeStyles';

type IconName = (typeof iconNames)[keyof typeof iconNames];

const icons = {
  likeIcon: iconNames.THUMB_LIKE as IconName,
  likedIcon: iconNames.THUMB_LIKED as IconName,
  comment: iconNames.COMMENT_BORDER,
  commented: iconNames.COMMENTED_FILLED,
  profile: iconNames.PERSON,
  hvEssentials: iconNames.MENU_FOODLISTS,
  recipeIcon: iconNames.PLUS,
};

export const baseTheme = {
  animations,
  buttons: { radius: 0, height: 60 },
  colors,
  fonts: baseFonts,
  icons,
  images: baseImages,
  metrics,
};

type ThemeParts = {
  colors: Colors;
  fonts: Fonts;
  metrics: Metrics;
  buttons: typeof baseTheme.buttons;
  images: typeof baseImages & Partial<typeof ukImages & typeof usImages>;
  icons: typeof icons;
  animations: typeof animations;
};

export type Theme = ThemeParts & { typeStyles: TypeStyles; buttonStyles: ButtonStyles };

type ThemeOverrides = { [Part in keyof ThemeParts]?: Partial<ThemeParts[Part]> };

/** An override replaces the whole entry of its name, also where that is a group of colours. */
export const mergeThemes = (
  base: typeof baseTheme,
  overrides: ThemeOverrides & { fonts: Omit<Fonts, keyof typeof baseFonts> },
  buildTypeStyles: (colors: Colors, fonts: Fonts) => TypeStyles,
  buildButtonStyles: (colors: Colors, fonts: Fonts) => ButtonStyles,
): Theme => {
  const mergedColors: Colors = { ...base.colors, ...overrides.colors };
  const fonts: Fonts = { ...base.fonts, ...overrides.fonts };
  return {
    colors: mergedColors,
    fonts,
    metrics: { ...base.metrics, ...overrides.metrics },
    buttons: { ...base.buttons, ...overrides.buttons },
    images: { ...base.images, ...overrides.images },
    typeStyles: buildTypeStyles(mergedColors, fonts),
    buttonStyles: buildButtonStyles(mergedColors, fonts),
    icons: { ...base.icons, ...overrides.icons },
    animations: { ...base.animations, ...overrides.animations },
  };
};

export const ukTheme = mergeThemes(
  baseTheme,
  {
    colors: {
      brand: '#D3072A',
      lightPink: '#ffe9e9',
      hoverColor: '#91C83E',
      pink: '#F5C4CC',
      customATPColor: '#FFFFFF',
      customViewATPColor: 'rgba(218, 0, 0, 0.24)',
    },
    fonts: ukFonts,
    metrics: { logoSpacing: size(35) },
    buttons: { radius: 4, height: 56 },
    icons: { likeIcon: iconNames.HEART_LIKE_BORDER, likedIcon: iconNames.HEART_LIKED_FILLED },
    images: ukImages,
  },
  ukTypeStyles,
  ukButtonStyles,
);

export const usTheme = mergeThemes(
  baseTheme,
  { fonts: usFonts, buttons: { radius: 50, height: 50 }, images: usImages },
  usTypeStyles,
  usButtonStyles,
);
