import { Image, StyleSheet, View } from 'react-native';

/** Decoration that fills its parent, behind whatever follows it. */
export const PagePicture = ({ image }: { image: { src?: string } | undefined }) =>
  image?.src ? (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Image source={{ uri: image.src }} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </View>
  ) : null;
