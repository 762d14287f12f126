import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  state: { index: number; routes: readonly { key: string }[] };
  descriptors: Record<string, { options: object; render: () => ReactElement }>;
};

/**
 * A navigator's screens in a browser: all in place, one in view. The phones' navigators bring headers, bars and
 * animations along, which a browser would load at start for nothing.
 */
export const Layers = ({ state, descriptors }: Props) => (
  <View style={styles.all}>
    {state.routes.map(({ key }, index) => {
      const isShown = index === state.index;
      const descriptor = descriptors[key];
      if (!descriptor) return null;
      const { options, render } = descriptor;
      const { contentStyle } = options as { contentStyle?: StyleProp<ViewStyle> };
      return (
        <View
          key={key}
          aria-hidden={!isShown}
          style={[styles.layer, contentStyle, !isShown && styles.hidden]}
        >
          {render()}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  all: { flex: 1 },
  layer: StyleSheet.absoluteFill,
  // Keeps its size, as a virtual list that is filled while it has none never draws a row again; the browser
  // still lays it out only when it is measured.
  hidden: { visibility: 'hidden', contentVisibility: 'hidden' } as ViewStyle,
});
