import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export type WebPageProps = {
  address: string;
  accessibilityLabel: string;
  /** Told the web address of another site that the page wants to go to. A browser's frame tells nothing. */
  onLeaveSite?: (address: string) => void;
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const siteOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/** Somebody else's page inside a screen. Having no address bar it keeps to its site, and it can't talk to the app. */
export const WebPage = ({ address, onLeaveSite, style, ...rest }: WebPageProps) => (
  <WebView
    {...rest}
    source={{ uri: address }}
    // What this list refused would be handed to the system unasked.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
      const site = siteOf(url);
      if (isTopFrame === false || site === siteOf(address)) return true;
      if (site) onLeaveSite?.(url);
      return false;
    }}
    androidLayerType="software"
    containerStyle={[styles.page, style]}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
