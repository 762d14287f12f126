import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { SidewaysScroll } from '@/platform/controls/SidewaysScroll';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { type Pictures, pictureAt } from '../introPages';
import { introStyles } from '../introStyles';
import { FlashCircle } from './FlashCircle';
import type { FlashCircles } from './flashCircles';

const { baseStyle, colors } = appTheme;
const OVERLAP = size(20);

type VittaraSectionProps = {
  /** What the upper band holds. */
  children: ReactNode;
  footer?: ReactNode;
  upperBackgroundColor?: string;
  lowerBackgroundColor?: string;
  flashCircles: FlashCircles;
  content: Pictures;
};

/** A row of circles that straddles two bands. */
export const VittaraSection = ({
  children,
  footer,
  upperBackgroundColor = colors.primaryLight,
  lowerBackgroundColor = colors.primaryLight,
  flashCircles: { color, circles },
  content,
}: VittaraSectionProps) => (
  <View style={{ backgroundColor: lowerBackgroundColor }}>
    <View style={[styles.upper, { backgroundColor: upperBackgroundColor }]}>{children}</View>
    <SidewaysScroll
      role="group"
      aria-label={getMessage('vittara.flashCircles.accessibility.scrollViewHint', { COUNT: circles.length })}
      style={styles.row}
      contentContainerStyle={styles.circles}
    >
      {circles.map(({ frontImage, title, backText, subtitles }) => (
        <FlashCircle
          key={title}
          frontImage={pictureAt(content, frontImage)}
          title={title}
          backText={backText}
          color={color}
          subtitle={subtitles?.map((line, index) => (
            <LocaleText
              key={line}
              id={line}
              style={[styles.subtitle, index % 2 === 1 && introStyles.purple]}
            />
          ))}
        />
      ))}
    </SidewaysScroll>
    {footer && <View style={styles.footer}>{footer}</View>}
  </View>
);

const styles = StyleSheet.create({
  upper: {
    alignItems: 'center',
    gap: size(4),
    paddingTop: size(10),
    paddingBottom: OVERLAP + size(8),
    paddingHorizontal: size(8),
  },
  // A turning circle reaches beyond its place.
  row: { marginTop: -OVERLAP - size(8) },
  circles: { gap: size(6), padding: size(8) },
  subtitle: { ...baseStyle.formal, textAlign: 'center' },
  footer: { gap: size(3), paddingBottom: size(12), paddingHorizontal: size(8) },
});
