/*
 * Draws a titled block: a header with an add button, then the rows that the caller passes as
 * children, then an optional separator. It knows nothing about the rows and reports a press on the
 * add button without saying for which category, so the caller has to bind that itself. Meals and
 * activities share the layout, and only the spoken label of the button differs between them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type PlannerCategoryProps = {
  /** The title. */
  content: string;
  /** The add button. */
  onPress: () => void;
  /**
   * Left to the caller, which knows whether another block follows.
   */
  showSeparator?: boolean;
  /** The rows. */
  children?: ReactNode;
};

/** A meal or the activities of the day: a title with an add button over its rows. */
export const PlannerCategory = ({
  content,
  onPress,
  showSeparator = false,
  children,
}: PlannerCategoryProps) => {
  const { getMessage } = useLocaleAndNavigation();
  // Told by the title alone, so the activity block must pass exactly this message in the current
  // language. That title then labels the button unchanged, while a title such as Lunch is filled
  // into the addToCategory message.
  const isActivity = content === getMessage('dailyOverview.addToActivity');
  return (
    <View>
      <View style={styles.header}>
        <Text
          accessibilityRole="header"
          aria-label={getMessage('dailyOverview.categoryTitle', { TITLE: content })}
          style={styles.title}
        >
          {content}
        </Text>
        <IconButton
          icon={iconNames.PLUS_LARGE}
          iconSize={24}
          iconColor={colors.primaryDark}
          accessibilityLabel={
            isActivity ? content : getMessage('dailyOverview.addToCategory', { TITLE: content })
          }
          hitSlop={{ top: 10, bottom: 10, left: 30, right: 30 }}
          contentContainerStyle={styles.add}
          onPress={onPress}
        />
      </View>
      {children}
      {showSeparator && <View style={styles.separator} />}
    </View>
  );
};

/**
 * Has to stay above the style sheet, which reads it while the module loads.
 */
export const separatorStyle = { height: 1, backgroundColor: colors.primaryDark, opacity: 0.16 };

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size(2),
    minHeight: 64,
    paddingHorizontal: size(4),
  },
  title: { ...baseStyle.formal, flexShrink: 1, minWidth: 0 },
  add: { width: 28, height: 28, justifyContent: 'center', marginRight: size(1) },
  separator: separatorStyle,
});
