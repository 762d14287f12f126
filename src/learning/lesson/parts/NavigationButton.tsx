/*
 * Places a page's button at its foot, clear of the phone's lower edge, with the estimated minutes
 * below it if given. Inset in a panel, it leaves out the bottom spacing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { TextButton, type TextButtonProps } from '@/ui/buttons/TextButton';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, buttons, colors } = appTheme;

/**
 * The text becomes optional here, as a missing or empty one is replaced by the general "next"
 * message.
 */
type Props = Omit<TextButtonProps, 'text'> & {
  text?: string;
  color?: string;
  /** How many minutes lie ahead. */
  time?: number;
  /** It stands in a panel, not at the foot of the screen. */
  isInset?: boolean;
};

/** Ends every page, at its foot. */
export const NavigationButton = ({ text, color = colors.brandRed, time, isInset, ...button }: Props) => {
  // Under a tab bar the page ends above the phone's edge already.
  const edge = Math.max(useSafeAreaInsets().bottom - useTabBarCover(), 0);
  // With a bottom inset of 34 and a tab bar cover of 80, `edge` is 0 rather than -46; without a
  // cover it is 34. `!!time` turns 0 into false, since a bare 0 would be rendered outside a Text,
  // which React Native does not allow. The caller's button props are spread last and so win over
  // the defaults.
  return (
    <View style={[styles.place, !isInset && { paddingBottom: size(6) + edge }]}>
      <View style={!!time && styles.timed}>
        <TextButton
          type="primary"
          text={text || getMessage('stepsToSuccess.buttons.next')}
          backgroundStyle={{ backgroundColor: color }}
          {...button}
        />
        {!!time && (
          <Text style={styles.time}>
            {[
              getMessage('stepsToSuccess.buttons.estimatedTime'),
              time,
              getMessage(time === 1 ? 'stepsToSuccess.buttons.minute' : 'stepsToSuccess.buttons.minutes'),
            ].join(' ')}
          </Text>
        )}
      </View>
    </View>
  );
};

/**
 * The `auto` top margin takes up spare height in the parent; without any, the button simply
 * follows the content.
 */
const styles = StyleSheet.create({
  place: { ...column, marginTop: 'auto', paddingTop: size(4), paddingHorizontal: size(4) },
  timed: { borderRadius: buttons.radius, backgroundColor: colors.white },
  time: { ...baseStyle.primaryFootnote, textAlign: 'center', padding: size(2) },
});
