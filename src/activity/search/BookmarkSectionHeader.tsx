import { StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { TextButton } from '@/ui/buttons/TextButton';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type BookmarkSectionHeaderProps = { title: string; onPress: () => void; disabled: boolean };

export const BookmarkSectionHeader = ({ title, ...button }: BookmarkSectionHeaderProps) => (
  <View style={styles.row}>
    <Text accessibilityRole="header" testID={testIds.BOOKMARK_HEADER_SECTION_TITLE} style={styles.title}>
      {title}
    </Text>
    <TextButton
      {...button}
      text={getMessage('bookmarkSectionHeader.viewAll')}
      accessibilityHint={title}
      testID={testIds.BOOKMARK_HEADER_SECTION_VIEW_ALL_BUTTON}
      textStyle={styles.viewAll}
      textDisabledStyle={styles.disabled}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: size(15),
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: size(4),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
  },
  title: { ...baseStyle.formal, flex: 1 },
  viewAll: { ...baseStyle.body, color: colors.brandRed },
  disabled: { ...baseStyle.body, color: colors.midTone },
});
