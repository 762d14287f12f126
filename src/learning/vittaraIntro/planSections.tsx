/*
 * Lays out the illustrated parts of an introduction: a drawing with its caption below, set in a
 * `VittaraSection` or, for `PacefoodPanel`, in a plain panel. The sections pass the caller's
 * `content` on untouched and add their own flash circles and background colour. The words come
 * from the message catalogue by key. A sentence with a bold middle is stored as several texts,
 * which have to stay in their order to read as one sentence.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import BXaHeader from '@/illustrations/plan-introduction/BXaHeader';
import BXbHeader from '@/illustrations/plan-introduction/BXbHeader';
import NoWeighing from '@/illustrations/plan-introduction/NoWeighing';
import SpeedZerofoods from '@/illustrations/plan-introduction/SpeedZerofoods';
import { getMessage } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { Drawing } from '../lesson/parts/Drawing';
import { bXaFlashCircles, bXbFlashCircles, zerofoodFlashCircles } from './circles/flashCircles';
import { VittaraSection } from './circles/VittaraSection';
import type { Pictures } from './introPages';
import { centred, introStyles } from './introStyles';

const { baseStyle, colors, images, metrics } = appTheme;
const { captionBold, captionLight, elegant } = introStyles;

/**
 * The plain parts come from `getMessage` and the bold one from a nested `LocaleText`, so that all
 * three run on as one paragraph. Any spaces between them must be in the texts, because JSX drops
 * the line breaks here.
 */
export const ZerofoodSection = ({ content }: { content: Pictures }) => (
  <VittaraSection
    flashCircles={zerofoodFlashCircles}
    content={content}
    upperBackgroundColor={colors.warmTone}
  >
    <Drawing label="vittara.vittaraSection.noWeighing">
      <NoWeighing />
    </Drawing>
    <Text style={captionLight}>
      {getMessage('vittara.vittaraSection.noWeighing1')}
      <LocaleText id="vittara.vittaraSection.noWeighing2" style={captionBold} />
      {getMessage('vittara.vittaraSection.noWeighing3')}
    </Text>
  </VittaraSection>
);

/**
 * `description4` is used twice, as the label of the first drawing and as the bold words below, so
 * a change to that text shows in both places. The symbol stands inside the sentence and is hidden
 * from screen readers.
 */
export const PacefoodPanel = () => (
  <View style={introStyles.panel}>
    <Drawing label="vittara.vittaraSpeedFree.description4">
      <SpeedZerofoods />
    </Drawing>
    <Drawing label="vittara.vittaraSpeedFree.symbol">
      <Text style={captionLight}>
        {getMessage('vittara.vittaraSpeedFree.description1')}
        <Image aria-hidden source={images.nutritionSpeed} style={styles.symbol} />
        {getMessage('vittara.vittaraSpeedFree.description2')}
      </Text>
    </Drawing>
    <Text style={captionLight}>
      {getMessage('vittara.vittaraSpeedFree.description3')}
      <LocaleText id="vittara.vittaraSpeedFree.description4" style={captionBold} />
      {getMessage('vittara.vittaraSpeedFree.description5')}
    </Text>
  </View>
);

/**
 * `kind` becomes part of the keys: `bXa` reads `bXaCaptionOne` to `bXaCaptionThree`, so another
 * kind needs three texts of its own. The middle line takes `color`, which comes last in the style
 * array and so wins over `elegant`.
 */
const BonavitCaption = ({ kind, color }: { kind: 'bXa' | 'bXb'; color: string }) => (
  <View>
    <LocaleText id={`vittara.vittaraSection.${kind}CaptionOne`} style={elegant} />
    <LocaleText id={`vittara.vittaraSection.${kind}CaptionTwo`} style={[elegant, { color }]} />
    <LocaleText id={`vittara.vittaraSection.${kind}CaptionThree`} style={elegant} />
  </View>
);

/**
 * Both sections get the same `content`, and the footer belongs to the first alone.
 */
export const BonavitSections = ({ content }: { content: Pictures }) => (
  <>
    <VittaraSection
      flashCircles={bXaFlashCircles}
      content={content}
      lowerBackgroundColor={colors.warmTone}
      footer={<LocaleText id="vittara.vittaraSection.BXaFooterText" style={styles.footer} />}
    >
      <Drawing label="vittara.vittaraSection.BonavitA">
        <BXaHeader />
      </Drawing>
      <BonavitCaption kind="bXa" color={colors.vittaraColors.blue3} />
    </VittaraSection>
    <VittaraSection flashCircles={bXbFlashCircles} content={content} lowerBackgroundColor={colors.warmTone}>
      <Drawing label="vittara.vittaraSection.BonavitB">
        <BXbHeader />
      </Drawing>
      <BonavitCaption kind="bXb" color={colors.vittaraColors.orangeTertiary} />
    </VittaraSection>
  </>
);

/**
 * The sizes are worked out once, when the module loads: a screen width of 320 gives a symbol of 20
 * by 20, which doesn't follow a later change of width.
 */
const styles = StyleSheet.create({
  symbol: { width: metrics.screenWidth / 16, height: metrics.screenWidth / 16 },
  footer: {
    ...baseStyle.primaryHeaderTiempos,
    ...centred([20, 28], [24, 32]),
    color: colors.vittaraColors.blue2,
  },
});
