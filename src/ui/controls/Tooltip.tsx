/*
 * Shows a title with an info icon that, when pressed, unfolds a coloured bubble of text with a
 * pointer above it. One boolean held here drives both the `Collapsible` and the expanded state
 * told to a screen reader. Callers set texts, colours and styles, but cannot open or close it.
 */
import { useState } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { Button } from '../buttons/Button';
import { Icon } from '../icons/Icon';
import { iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { circle } from '../theme/circle';
import { size } from '../theme/size';
import { triangle } from '../theme/triangle';
import { Collapsible } from './Collapsible';

const { baseStyle, colors } = appTheme;

type TooltipProps = {
  /**
   * Shown as it is, while `titleText` is a key that is looked up in the catalogue.
   */
  text: string;
  titleText?: PlainMessageKey;
  titleTextStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Like the other style props it comes after the built-in style, so it can replace parts of it.
   */
  triangleStyle?: StyleProp<ViewStyle>;
  /**
   * Colours the pointer and the bubble alike, so that they read as one shape; a colour in
   * `triangleStyle` would part them.
   */
  tooltipColor?: ColorValue;
  iconSize?: number;
  iconContainerStyle?: StyleProp<ViewStyle>;
};

/** A question that unfolds its answer. */
export const Tooltip = ({
  text,
  titleText = 'settings.restartJourney.dateScreen.why',
  titleTextStyle,
  textStyle,
  triangleStyle,
  tooltipColor = colors.brandRed,
  iconSize = 10,
  iconContainerStyle,
}: TooltipProps) => {
  // Closed at first, and closed again whenever the component is mounted anew.
  const [isShowing, setIsShowing] = useState(false);
  // Serves as both the visible title and the button's spoken label, so the two can't differ.
  const title = getMessage(titleText);
  return (
    <View style={styles.tooltip}>
      <Button
        isRepeatable
        accessibilityLabel={title}
        accessibilityState={{ expanded: isShowing }}
        onPress={() => setIsShowing(!isShowing)}
        backgroundStyle={styles.header}
      >
        <Text style={[styles.title, titleTextStyle]}>{title}</Text>
        <Icon
          name={iconNames.INFO}
          size={iconSize}
          color={colors.primaryLight}
          style={[styles.icon, iconContainerStyle]}
        />
      </Button>
      <Collapsible collapsed={!isShowing}>
        <View style={styles.pointerArea}>
          <View style={[triangle('up', size(13), 26, tooltipColor), triangleStyle]} />
        </View>
        <View style={[styles.bubble, { backgroundColor: tooltipColor }]}>
          <Text style={[styles.text, textStyle]}>{text}</Text>
        </View>
      </Collapsible>
    </View>
  );
};

/**
 * `pointerArea` is centred and 166 wide with its content at the end, so the pointer's right edge
 * stands 83 right of the middle, whatever the bubble's width. Its bottom margin of -1 makes the
 * pointer overlap the bubble, leaving no seam between them.
 */
const styles = StyleSheet.create({
  tooltip: { alignSelf: 'stretch' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(2),
    minHeight: size(11),
  },
  title: { ...baseStyle.primaryFootnoteLight, flexShrink: 1, textAlign: 'center' },
  icon: { ...circle(size(4)), borderRadius: size(4), backgroundColor: colors.midTone },
  pointerArea: { width: 166, alignSelf: 'center', alignItems: 'flex-end', marginBottom: -1 },
  bubble: { padding: size(4), borderRadius: size(1) },
  text: { ...baseStyle.formalOriginal, color: colors.primaryLight, textAlign: 'center' },
});
