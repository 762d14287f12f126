import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

type Props = {
  color?: string;
  /** The curve lies over the area's lower edge, instead of beginning it. */
  curvePositionBottom?: boolean;
  /** Takes what is left of the page's height. */
  isFilling?: boolean;
  childrenContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const CurvedContainer = ({
  color = appTheme.colors.primaryLight,
  curvePositionBottom,
  isFilling,
  childrenContainerStyle,
  children,
}: Props) => {
  const curve = (
    <View aria-hidden style={[styles.edge, curvePositionBottom && styles.overBottom]}>
      <Image
        source={appTheme.images.maskBottom}
        tintColor={color}
        resizeMode="stretch"
        style={styles.curve}
      />
    </View>
  );
  return (
    <View style={isFilling && styles.filling}>
      {!curvePositionBottom && curve}
      <View style={[styles.filling, { backgroundColor: color }, childrenContainerStyle]}>{children}</View>
      {curvePositionBottom && curve}
    </View>
  );
};

const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  // Overlapping by a point leaves no hairline where lengths are rounded.
  edge: { marginBottom: -1, pointerEvents: 'none' },
  overBottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  curve: { width: '100%', height: size(10) },
});
