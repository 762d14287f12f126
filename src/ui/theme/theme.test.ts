import type { ukTheme } from './theme';

type Phone = { os?: 'ios' | 'android'; width?: number; height?: number; isPad?: boolean; market?: string };

const loadTheme = ({ os = 'ios', width = 390, height = 844, isPad = false, market = 'uk' }: Phone) => {
  let loaded = {} as typeof import('./appTheme');
  jest.isolateModules(() => {
    const { Dimensions, Platform } = require('react-native');
    jest.replaceProperty(Platform, 'OS', os);
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height });
    jest.doMock('@/config/buildConfig', () => ({ MARKET: market, ISIPAD: isPad }));
    loaded = require('./appTheme');
  });
  return loaded.appTheme;
};

afterEach(() => jest.restoreAllMocks());

type Metrics = Partial<(typeof ukTheme)['metrics']>;

test.each<[string, Phone, Metrics]>([
  [
    'iPhone with a notch',
    {},
    {
      iOSStatusBarHeight: 44,
      tabbedViewHeight: { flex: 0, height: 761 },
      iPhoneXBottomMargin: 34,
      FABTop: 36,
      homeHeaderBar: 128,
    },
  ],
  ['newer iPhone with a notch', { width: 402, height: 874 }, { iOSStatusBarHeight: 44 }],
  ['iPhone on its side', { width: 844, height: 390 }, { screenWidth: 390, screenHeight: 844 }],
  [
    'small iPhone',
    { width: 375, height: 667 },
    {
      iOSStatusBarHeight: 20,
      tabbedViewHeight: { flex: 1, height: 618 },
      iPhoneXBottomMargin: 0,
      isCompactDevice: true,
      largerDevice: true,
      recipeTileImageSize: 167.5,
      successTileImageHeight: 228.095,
    },
  ],
  ['just larger', { width: 374, height: 668 }, { isCompactDevice: false, largerDevice: false }],
  ['iPad', { width: 375, height: 812, isPad: true }, { iOSStatusBarHeight: 0, FABTop: 12 }],
  [
    'Android',
    { os: 'android' },
    { iOSStatusBarHeight: 0, FABTop: 12, homeHeaderBar: 84, iPhoneXBottomMargin: 0 },
  ],
])('measures of an %s', (_, phone, expected) => {
  expect(loadTheme(phone).metrics).toMatchObject(expected);
});

test('the UK look', () => {
  const { baseStyle, buttons, colors, fonts, htmlStyle, icons, images, metrics } = loadTheme({});
  expect(buttons).toEqual({ radius: 4, height: 56 });
  expect(metrics.logoSpacing).toBe(140);
  expect(icons.likeIcon).toBe('heart-like-border');
  expect(images).toHaveProperty('goldXM');
  expect(fonts).toMatchObject({ SANS_SERIF: 'Roboto-Light', SERIF_SEMI_BOLD: 'TiemposText-Semibold' });
  expect(Object.keys(baseStyle)).toHaveLength(81);
  expect(baseStyle.formalLightMidTone).toEqual({
    fontFamily: 'Roboto-Regular',
    fontSize: 12,
    lineHeight: 18,
    color: '#BDBDBD',
  });
  expect(colors.flashCircleColours.green).toEqual({ base: '#0D7912', one: '#33A230', two: '#33A230' });
  expect(htmlStyle.staticContent).toMatchObject({
    h1: { marginTop: 16, paddingBottom: 16 },
    h2: { marginTop: 16, paddingBottom: 8 },
    p: { paddingBottom: 12 },
  });
  expect(htmlStyle.large).toMatchObject({
    p: { color: '#7D7D7D', paddingBottom: 12 },
    li: { paddingBottom: 15 },
  });
});

test.each(['us', 'UK'])('the look of market "%s" is the US one', (market) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { baseStyle, buttons, fonts, htmlStyle, icons, images } = loadTheme({ os: 'android', market });
  expect(warn).toHaveBeenCalledTimes(market === 'us' ? 0 : 1);
  expect(buttons).toEqual({ radius: 50, height: 50 });
  expect(fonts.SANS_SERIF).toBe('Calibre-Regular');
  expect(icons.likeIcon).toBe('thumb-like');
  expect(images).not.toHaveProperty('goldXM');
  expect(Object.keys(baseStyle)).toHaveLength(23);
  expect(htmlStyle.medium.h4).toMatchObject({ paddingBottom: 0 });
  expect(htmlStyle.smallLight.p).toEqual({ paddingBottom: 12 });
});
