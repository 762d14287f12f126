/*
 * Picks the market's theme once, on loading, and derives the shared styles from it.
 */
import { MARKET } from '@/config/buildConfig';
import { buildBaseStyle } from './baseStyle';
import { buildHtmlStyle } from './htmlStyle';
import { type Theme, ukTheme, usTheme } from './theme';

const selectTheme = (market: string): Theme => {
  if (market === 'uk') {
    return ukTheme;
  }
  // An unknown market still gets a working theme.
  if (market !== 'us') {
    console.warn(`Market ${market} not found, using us theme as default`);
  }
  return usTheme;
};

/**
 * Type and button styles leave parts here, so appTheme offers them only within baseStyle.
 */
const { typeStyles, buttonStyles, ...parts } = selectTheme(MARKET);
const baseStyle = buildBaseStyle({ colors: parts.colors, typeStyles, buttonStyles });

/** The look of the market this build is for. */
export const appTheme = { ...parts, baseStyle, htmlStyle: buildHtmlStyle(parts, baseStyle) };
