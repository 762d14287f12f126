/*
 * Draws a framed panel with the award's picture, a title and a checkbox. It holds no answer of its
 * own: the tick comes in as stridonStatus and a change goes straight out through setStridonStatus.
 * Whether the panel is on show at all is decided by the parent.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { CheckBox } from '@/ui/controls/CheckBox';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { hexWithAlphaComponent } from '@/ui/theme/hexWithAlphaComponent';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, images, metrics } = appTheme;

/**
 * An undefined status is a question not answered yet. Once the entry is sent, a tick makes it
 * count as a new activity, even for a member with completed ones.
 */
type MovessaMoverProps = { stridonStatus?: boolean; setStridonStatus: (isNewHabit: boolean) => void };

/** Asks a member who has been active before whether this is the new habit that earns the entry award. */
export const MovessaMover = ({ stridonStatus, setStridonStatus }: MovessaMoverProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View style={styles.panel}>
      <View style={styles.top}>
        <Image source={images.stridon} resizeMode="contain" style={styles.award} />
        <Text accessibilityRole="header" style={styles.title}>
          {getMessage('movessaMover.title')}
        </Text>
      </View>
      <CheckBox
        isChecked={stridonStatus}
        onChange={setStridonStatus}
        label={getMessage('movessaMover.description')}
        isLeftAlign
        containerStyle={styles.question}
        checkboxStyle={styles.box}
        testID={testIds.MOVESSA_MOVER_CHECKBOX}
      />
    </View>
  );
};

/**
 * The question grows to fill what the minimum height leaves under the top row, and overflow cuts
 * its background to the rounded corners. The alpha is 69 / 255, about 0.27, so the pink is only a
 * light tint.
 */
const styles = StyleSheet.create({
  panel: {
    minHeight: size(metrics.isCompactDevice ? 50 : 46),
    marginHorizontal: size(4),
    marginBottom: size(6),
    borderWidth: 1,
    borderColor: colors.brandRed,
    borderRadius: size(1),
    overflow: 'hidden',
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(3),
    paddingHorizontal: size(4),
    paddingVertical: size(2),
  },
  award: { width: size(20), height: size(20) },
  title: { ...baseStyle.strong, flex: 1, textAlign: 'center' },
  question: {
    flexGrow: 1,
    padding: size(4),
    backgroundColor: hexWithAlphaComponent(colors.pink, 0x45 / 0xff),
  },
  box: { backgroundColor: colors.primaryLight },
});
