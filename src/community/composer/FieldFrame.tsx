import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type FieldFrameProps = {
  children: ReactNode;
  charactersLeft: number;
  isOfComment?: boolean;
  hasError: boolean;
  /** Anywhere in the frame. */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The box around a composer's input, which counts down what can still be typed. */
export const FieldFrame = ({
  children,
  charactersLeft,
  isOfComment,
  hasError,
  onPress,
  style,
}: FieldFrameProps) => {
  const left = Math.max(0, charactersLeft);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.frame, hasError && styles.faulty, style]}
    >
      {children}
      <Text
        accessibilityLabel={getMessage(
          `${isOfComment ? 'createComment' : 'createPost'}.characterLimitAccessibility`,
          { COUNT: left },
        )}
        style={styles.counter}
      >
        {getMessage('createPost.formattedCharacterCount', { CHARACTER_COUNT: left })}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  frame: {
    paddingHorizontal: size(3),
    paddingTop: size(3),
    paddingBottom: size(1),
    borderWidth: 1,
    borderRadius: size(1),
    borderColor: colors.midTone,
    cursor: 'auto',
  },
  faulty: { borderColor: colors.error },
  counter: { ...baseStyle.annotationLight, marginTop: 'auto', textAlign: 'right', color: colors.darkTone56 },
});
