import { appTheme } from '@/ui/theme/appTheme';

const { colors } = appTheme;

const families = new Map<string | undefined, 'blue' | 'green' | 'orange' | 'purple' | 'banana'>([
  ['blues', 'blue'],
  ['greens', 'green'],
  ['oranges', 'orange'],
  ['purples', 'purple'],
  ['yellows', 'banana'],
]);

/** A page's shades: 100 for areas, 200 for rules, 400 for borders, 500 for buttons and emphasis. */
export const getColor = (themeColor: string | undefined) => {
  const family = families.get(themeColor) ?? 'red';
  return {
    color100: colors[`${family}100`],
    color200: colors[`${family}200`],
    color400: colors[`${family}400`],
    color500: colors[`${family}500`],
  };
};
