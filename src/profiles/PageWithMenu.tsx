import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TabBarCoverContext } from '@/navigation/tabBarCover';
import { appTheme } from '@/ui/theme/appTheme';

type Props = { isMenuOpen: boolean; menu: ReactNode; children: ReactNode };

/** While its menu is open, the page is hidden from the screen reader. */
export const PageWithMenu = ({ isMenuOpen, menu, children }: Props) => (
  <View style={appTheme.baseStyle.pageContainer}>
    <View aria-hidden={isMenuOpen || undefined} style={styles.page}>
      {children}
    </View>
    <View style={styles.menuLayer}>
      {/* These pages have no tab bar: the phone's own bar covers the menu's foot. */}
      <TabBarCoverContext value={useSafeAreaInsets().bottom}>{menu}</TabBarCoverContext>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The closed menu waits below the edge, where it would give a browser something to scroll to.
  menuLayer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
});
