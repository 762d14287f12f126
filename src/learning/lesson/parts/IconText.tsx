import { Platform, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { appTheme } from '@/ui/theme/appTheme';
import { toIconTextRuns } from './iconTextRuns';

type Props = {
  text: string | undefined;
  iconSize?: number;
  iconColor?: string;
  style?: StyleProp<TextStyle>;
};

/** Plain text with the foods' symbols between its words. */
export const IconText = ({ text, iconSize, iconColor = appTheme.colors.primaryDark, style }: Props) => {
  if (!text) return null;
  const { runs, label } = toIconTextRuns(text);
  return (
    <Text accessible accessibilityLabel={label} style={style}>
      {runs.map((run, place) =>
        'text' in run
          ? run.text
          : run.glyph && (
              // biome-ignore lint/suspicious/noArrayIndexKey: runs keep their places
              <Icon key={place} name={run.glyph} size={iconSize} color={iconColor} style={styles.icon} />
            ),
      )}
    </Text>
  );
};

// Seats the glyph on the line.
const styles = StyleSheet.create({ icon: { marginBottom: Platform.OS === 'android' ? -5 : 0 } });
