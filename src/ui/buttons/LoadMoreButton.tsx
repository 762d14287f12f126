import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { isAndroid } from '@/platform/system/platformFlags';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { TextButton } from './TextButton';

const { buttons, colors } = appTheme;

type LoadMoreButtonProps = {
  isLoadingMore?: boolean;
  loadMore: () => void;
  ctaStyle?: StyleProp<ViewStyle>;
};

export const LoadMoreButton = ({ isLoadingMore, loadMore, ctaStyle }: LoadMoreButtonProps) => (
  <View style={[styles.place, ctaStyle]}>
    {isLoadingMore ? (
      <ActivityIndicator size={isAndroid ? 35 : 'small'} color={colors.darkTone} />
    ) : (
      <TextButton type="secondary" text={getMessage('loadMoreButton.title')} onPress={loadMore} />
    )}
  </View>
);

const styles = StyleSheet.create({
  // As high with the spinner as with the button, so that the list doesn't jump.
  place: {
    minHeight: buttons.height,
    justifyContent: 'center',
    marginHorizontal: size(7),
    marginVertical: size(4),
  },
});
