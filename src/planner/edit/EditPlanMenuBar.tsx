import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { TextButton } from '@/ui/buttons/TextButton';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type EditPlanMenuBarProps = {
  /** Nothing is ticked. */
  disabled: boolean;
  cancelEditFood: () => void;
  deleteSelected: () => void;
  deleteAll: () => void;
};

export const EditPlanMenuBar = ({
  disabled,
  cancelEditFood,
  deleteSelected,
  deleteAll,
}: EditPlanMenuBarProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const cover = useTabBarCover();
  return (
    <View style={[styles.bar, { marginBottom: cover }]}>
      <TextButton
        text={getMessage('editPlanMenuBar.cancel')}
        accessibilityLabel={getMessage('editPlanMenuBar.cancelEditing')}
        testID={testIds.CANCEL_EDIT_DAY_BUTTON}
        hitSlop={0}
        onPress={cancelEditFood}
        style={styles.button}
        backgroundStyle={styles.face}
        textStyle={styles.text}
      />
      <TextButton
        text={getMessage('editPlanMenuBar.deleteSelected')}
        testID={testIds.DELETE_SELECTED_ITEMS_BUTTON}
        hitSlop={0}
        disabled={disabled}
        onPress={deleteSelected}
        style={[styles.button, styles.wide]}
        backgroundStyle={styles.face}
        textStyle={styles.red}
        textDisabledStyle={styles.grey}
      />
      <TextButton
        text={getMessage('editPlanMenuBar.deleteAll')}
        testID={testIds.DELETE_ALL_ITEMS_BUTTON}
        hitSlop={0}
        onPress={deleteAll}
        style={[styles.button, styles.last]}
        backgroundStyle={styles.face}
        textStyle={styles.red}
      />
    </View>
  );
};

const text = { ...baseStyle.smallTitles, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    minHeight: 56,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.lightTone,
    backgroundColor: colors.primaryLight,
  },
  button: { flex: 1, borderRightWidth: 1, borderRightColor: colors.lightTone },
  wide: { flex: 2 },
  last: { borderRightWidth: 0 },
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: size(1) },
  text,
  red: { ...text, color: colors.brandRed },
  grey: { color: colors.midTone },
});
