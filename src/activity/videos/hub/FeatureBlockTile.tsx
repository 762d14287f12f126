/*
 * Draws a promotional panel with a title, a rich text, a button and a picture passed in as
 * children. Without a feature it draws the skeleton instead. One flag mirrors the panel, and the
 * row, the column, the title and the rich text each have to follow it, as no single style covers
 * them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { openURL } from '@/navigation/links/openURL';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Button } from '@/ui/buttons/Button';
import { RichText } from '@/ui/richText/RichText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { FeatureBlock } from '../records';
import { FeatureTileSkeleton } from './FeatureTileSkeleton';

const { baseStyle, colors, htmlStyle, metrics } = appTheme;
const { smallLight } = htmlStyle;
/**
 * Only the paragraph's alignment differs from the light style; the inner spread keeps its other
 * settings. Built once here, so renders share the same object.
 */
const rightAligned = { ...smallLight, p: { ...smallLight.p, textAlign: 'right' } } as const;

type FeatureBlockTileProps = {
  feature?: FeatureBlock;
  index: number;
  /** The picture. */
  children?: ReactNode;
  /**
   * Puts the picture on the left and aligns the text to the right.
   */
  alignChildrenLeft?: boolean;
};

export const FeatureBlockTile = ({ feature, index, children, alignChildrenLeft }: FeatureBlockTileProps) => {
  const { goToPage, switchToTab } = useLocaleAndNavigation();
  // The children are dropped along with the text here. The hook stays above this return, so that
  // it runs on every render whether or not a feature has come.
  if (!feature) return <FeatureTileSkeleton />;
  // Mirroring reverses the row by style, so the text column stays first in the tree on both sides.
  // openURL is handed both ways of navigating, along with the link.
  return (
    <View style={[styles.panel, alignChildrenLeft && styles.mirrored]}>
      <View style={[styles.column, alignChildrenLeft && styles.atRight]}>
        <Text accessibilityRole="header" style={[styles.title, alignChildrenLeft && styles.rightText]}>
          {feature.title}
        </Text>
        <RichText
          containerStyle={styles.body}
          text={feature.body}
          customHtmlStyle={alignChildrenLeft ? rightAligned : smallLight}
        />
        <Button
          testID={`${testIds.FEATURE_TILE_BUTTON}-${index}`}
          breadcrumbMessage={feature.ctaText}
          hitSlop={2}
          onPress={() => openURL(feature.link, goToPage, switchToTab)}
          backgroundStyle={styles.button}
        >
          <Text style={baseStyle.smallButton}>{feature.footerCtaText}</Text>
        </Button>
      </View>
      {children}
    </View>
  );
};

/**
 * Worked out once when the module loads, not per render. It goes on the sides and the bottom but
 * not the top, so stacked panels are one space apart, not two.
 */
const space = metrics.isCompactDevice ? size(2) : size(4);

/**
 * The column may shrink below size(52), which leaves room for the picture on narrow screens. Its
 * alignItems keeps the button as wide as its content and places it on the side the text is aligned
 * to.
 */
const styles = StyleSheet.create({
  body: { marginHorizontal: 0, paddingHorizontal: 0 },
  panel: {
    minHeight: size(58),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size(3),
    marginHorizontal: space,
    marginBottom: space,
    padding: size(4),
    backgroundColor: colors.warmTone,
  },
  mirrored: { flexDirection: 'row-reverse' },
  column: { width: size(52), flexShrink: 1, alignItems: 'flex-start', gap: size(2) },
  atRight: { alignItems: 'flex-end' },
  title: { ...baseStyle.details, color: colors.brandRed },
  rightText: { textAlign: 'right' },
  button: {
    minWidth: size(31),
    minHeight: size(10),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(2),
    borderRadius: 2,
    backgroundColor: colors.brandRed,
  },
});
