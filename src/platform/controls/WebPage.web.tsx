import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './WebPage';

export const WebPage = ({ address, accessibilityLabel, onLoadEnd, style, testID }: WebPageProps) => (
  <View style={[styles.page, style]} testID={testID}>
    <iframe
      src={address}
      title={accessibilityLabel}
      // Left out: leading the app's own window away.
      sandbox="allow-scripts allow-forms allow-same-origin allow-popups"
      onLoad={onLoadEnd}
      style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
    />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
