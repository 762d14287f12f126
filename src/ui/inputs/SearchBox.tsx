import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

/** The frame and magnifying glass around a search field, with room for a button `beside` it. */
export const SearchBox = ({ children, beside }: { children: ReactNode; beside?: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.box}>
      <Icon
        name={iconNames.MAGNIFY_GLASS}
        color={colors.primaryDark}
        style={styles.glass}
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
      />
      <View style={styles.field}>{children}</View>
    </View>
    {beside}
  </View>
);

export const searchBoxStyles = StyleSheet.create({
  input: { height: size(12), marginRight: size(4) },
  cancelButton: { justifyContent: 'center', marginBottom: size(4), marginRight: size(4) },
  cancel: { ...baseStyle.formalLight, color: colors.darkTone },
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: size(4) },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: size(1),
    marginHorizontal: size(4),
    marginBottom: size(4),
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.midTone,
    backgroundColor: colors.primaryLight,
  },
  glass: { paddingHorizontal: size(4) },
  field: { flex: 1 },
});
