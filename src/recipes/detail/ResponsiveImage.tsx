import { useWindowDimensions } from 'react-native';
import { ImageView } from '@/ui/pictures/ImageView';
import { getVariantUrl } from '@/ui/pictures/imageVariants';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

export const usePhotoBox = () => {
  const { width } = useWindowDimensions();
  return { width, height: width - size(10) };
};

export const ResponsiveImage = ({ image }: { image: string }) => {
  const box = usePhotoBox();
  const uri = `${getVariantUrl(image, Math.round(box.width), 1)}&scale=canvas&anchor=topcenter`;
  return <ImageView source={{ uri }} style={box} indicatorColor={colors.darkTone} />;
};
