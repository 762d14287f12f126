/*
 * Renders a page built around a video: a heading, the video over a curved tinted background, and a
 * body with text and button. Callers can pass children, which appear between the text and the
 * button; ZetsPage uses this for its allowance panel. The curve and the body share one tint, so
 * they read as a single surface.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { VideoBlock } from '@/common/tiles/video/VideoBlock';
import { getMessage } from '@/messages/catalogue';
import { DisplayText } from '@/ui/controls/DisplayText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { CurvedContainer } from '../parts/CurvedContainer';
import { getColor } from '../parts/getColor';
import { NavigationButton } from '../parts/NavigationButton';
import { PageText } from '../parts/PageText';
import type { SimplePageProps } from '../records';

const { baseStyle, colors, metrics } = appTheme;

export const VideoPage = ({ pageData, next, children }: SimplePageProps & { children?: ReactNode }) => {
  // Taken from the hook rather than from the theme's metrics, whose compact flag is read once for
  // the styles below.
  const { screenWidth } = useMetrics();
  const { color100 } = getColor(pageData.themeColor);
  // The lower half comes before the video, so the video is drawn over it. Without a video the
  // whole band is left out, curve included, and the tinted body follows the heading directly.
  return (
    <>
      <View accessible style={styles.heading}>
        <Text style={styles.subtitle}>{pageData.headerSubtitle}</Text>
        <DisplayText style={styles.title}>{pageData.headerTitle}</DisplayText>
      </View>
      {pageData.video && (
        <View style={styles.band}>
          <View style={styles.lowerHalf}>
            <CurvedContainer color={color100} isFilling />
          </View>
          <VideoBlock
            video={pageData.video}
            videoThumbnail={pageData.videoThumbnail}
            width={screenWidth - size(8)}
            thumbnailStyle={styles.video}
            accessibilityLabel={getMessage('stepsToSuccess.a11y.videoPage.videoLabel')}
          />
        </View>
      )}
      <View style={[styles.body, { backgroundColor: color100 }]}>
        <PageText text={pageData.text} />
        {children}
        <NavigationButton text={pageData.buttonText} onPress={next} />
      </View>
    </>
  );
};

/**
 * The lower half ends one unit below the band, overlapping the body so that no hairline shows
 * between two areas of the same tint.
 */
const styles = StyleSheet.create({
  heading: { marginVertical: size(10), gap: size(2) },
  subtitle: { ...baseStyle.descriptionHeader, textAlign: 'center' },
  title: { ...baseStyle.loud, color: colors.brandRed, textAlign: 'center' },
  // At least: on a wide screen the video is higher.
  band: { minHeight: size(metrics.isCompactDevice ? 46 : 54), alignItems: 'center' },
  lowerHalf: { ...StyleSheet.absoluteFill, top: '50%', bottom: -1 },
  video: { borderRadius: size(1) },
  body: { flexGrow: 1, paddingTop: size(4) },
});
