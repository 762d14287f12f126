import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export type WebPageProps = {
  address: string;
  accessibilityLabel: string;
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Somebody else's page inside a screen. Its links stay in it, and it has no way to talk to the app. */
export const WebPage = ({ address, style, ...rest }: WebPageProps) => (
  <WebView
    {...rest}
    source={{ uri: address }}
    originWhitelist={['*']}
    androidLayerType="software"
    containerStyle={[styles.page, style]}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
