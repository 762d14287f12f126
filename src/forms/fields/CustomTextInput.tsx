/*
 * Draws a controlled text box, either a single line with a floating label or a bordered multiline
 * box with an ordinary placeholder. The text lives with the caller: typing goes out through
 * onChangeText and must come back as value to be seen. Only the focus is kept here, and together
 * with the value it decides where the label stands. The counter and the clear button are derived
 * from the value on each render.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { animate } from '@/platform/display/animate';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { InputWithDoneBar } from '@/ui/inputs/InputWithDoneBar';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

const LABEL_MOVE_MS = 300;

type CustomTextInputProps = {
  value?: string;
  onChangeText: (text: string) => void;
  /** A single line has it as a label, which rises above what is typed. */
  placeholder: string;
  multiline?: boolean;
  autoFocus?: boolean;
  /**
   * Three characters with the default limit read "3 / 100".
   */
  showCounter?: boolean;
  showClearButton?: boolean;
  /** The keyboard neither corrects nor capitalises. */
  isVerbatim?: boolean;
  /** Told when a single line loses the focus, and after clearing. */
  onBlur?: (text: string) => void;
  /** 0 or less: no limit. */
  maxLength?: number;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * Slides between lying over the empty input and standing above it. It is hidden from screen
 * readers because the input carries the same text as its accessibility label, and it lets touches
 * through to the input.
 */
const FloatingLabel = ({ text, isRaised }: { text: string; isRaised: boolean }) => {
  // Starts at the end that fits the first render, so a box mounted with text has its label up at
  // once. The function form creates the animated value only once.
  const [position] = useState(() => new Animated.Value(Number(isRaised)));
  // The arrow returns the result of animate, which React takes as the effect's cleanup.
  useEffect(() => animate(position, Number(isRaised), LABEL_MOVE_MS), [position, isRaised]);
  // 0 is the resting place, size(7) further down, and 1 is the top. At 0.25 the label is still
  // three quarters of size(7) down.
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [size(7), 0] });
  return (
    <Animated.Text
      aria-hidden
      style={[styles.label, isRaised && styles.raised, { transform: [{ translateY }] }]}
    >
      {text}
    </Animated.Text>
  );
};

/** A text box that can count its characters and be cleared. */
export const CustomTextInput = ({
  value = '',
  onChangeText,
  placeholder,
  multiline,
  autoFocus,
  showCounter,
  showClearButton,
  isVerbatim,
  onBlur,
  maxLength = 100,
  testID,
  style,
}: CustomTextInputProps) => {
  const [isFocused, setIsFocused] = useState(false);
  // Passes '' explicitly, since value still holds the old text until the caller renders again.
  // onBlur is told here for multiline boxes too, although they don't report an ordinary loss of
  // focus.
  const clear = () => {
    onChangeText('');
    onBlur?.('');
  };
  // The label stays raised while there is text, even without focus; otherwise it would lie over
  // what was typed. A multiline box has no label, so it alone gets the native placeholder.
  return (
    <View style={[multiline ? styles.box : styles.line, style]}>
      {!multiline && <FloatingLabel text={placeholder} isRaised={isFocused || value !== ''} />}
      <View style={[styles.row, multiline && styles.fill]}>
        <InputWithDoneBar
          value={value}
          autoFocus={autoFocus}
          onChangeText={onChangeText}
          onFocus={() => setIsFocused(true)}
          onBlur={() => {
            setIsFocused(false);
            // Reports the value of the latest render. A multiline box stays silent here.
            if (!multiline) onBlur?.(value);
          }}
          multiline={multiline}
          {...(isVerbatim && { autoCapitalize: 'none', autoCorrect: false })}
          maxLength={maxLength > 0 ? maxLength : undefined}
          maxFontSizeMultiplier={1.5}
          placeholder={multiline ? placeholder : undefined}
          placeholderTextColor={colors.darkTone56}
          accessibilityLabel={placeholder}
          underlineColorAndroid="transparent"
          testID={testID}
          style={[styles.input, multiline && styles.lines]}
        />
        {showClearButton && value !== '' && (
          <IconButton
            icon={iconNames.CROSS_SMALL}
            iconSize={size(4)}
            iconColor={colors.midTone}
            accessibilityLabel={getMessage('previewInput.clearText')}
            testID={testIds.CLEAR_TEXT_BUTTON}
            onPress={clear}
          />
        )}
      </View>
      {showCounter && <Text style={styles.counter}>{`${value.length} / ${maxLength}`}</Text>}
    </View>
  );
};

/**
 * The label is positioned absolutely at the top of the line, and the line's top padding is the
 * room it rises into. A minimum width of 0 lets the input shrink to make space for the clear
 * button.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: size(32),
    padding: size(2),
    borderWidth: 1,
    borderColor: colors.darkTone,
    borderRadius: size(1),
  },
  line: { paddingTop: size(4) },
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  input: {
    ...baseStyle.primaryOriginal,
    flex: 1,
    minWidth: 0,
    minHeight: size(11),
    padding: 0,
    outlineWidth: 0,
  },
  lines: { alignSelf: 'stretch', textAlignVertical: 'top' },
  label: {
    ...baseStyle.primaryLight,
    position: 'absolute',
    top: 0,
    color: colors.darkTone56,
    pointerEvents: 'none',
  },
  raised: { ...baseStyle.primaryLightSmall, color: colors.darkTone56 },
  counter: { ...baseStyle.primaryLightSmall, color: colors.darkTone56, textAlign: 'right' },
});
