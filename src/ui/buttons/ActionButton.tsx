/*
 * Wraps a TextButton and, while isRunning is set, disables it, reports it as busy and lays a
 * spinner over its right side. The disabled styles are replaced during that time, so the button
 * doesn't look switched off.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../loading/Spinner';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { TextButton, type TextButtonProps } from './TextButton';

const { colors } = appTheme;

export type ActionButtonProps = TextButtonProps & { isRunning?: boolean };

/** Keeps its colour and turns a spinner while it works. */
export const ActionButton = ({ isRunning = false, style, disabled, ...button }: ActionButtonProps) => {
  // A primary button has a red face and needs light text and spinner; other types get red ones.
  const isPrimary = button.type === 'primary';
  return (
    <View style={style}>
      <TextButton
        {...button}
        disabled={disabled || isRunning}
        accessibilityState={{ busy: isRunning }}
        backgroundDisabledStyle={isRunning && isPrimary && styles.runningFace}
        textDisabledStyle={isRunning && (isPrimary ? styles.lightText : styles.redText)}
      />
      {isRunning && (
        <Spinner
          containerStyle={styles.progress}
          color={isPrimary ? colors.primaryLight : colors.brandRed}
          size="small"
        />
      )}
    </View>
  );
};

/**
 * The spinner is positioned absolutely, so the label doesn't shift when it appears.
 */
const styles = StyleSheet.create({
  runningFace: { backgroundColor: colors.brandRed },
  lightText: { color: colors.primaryLight },
  redText: { color: colors.brandRed },
  progress: { position: 'absolute', top: 0, bottom: 0, right: size(5), pointerEvents: 'none' },
});
