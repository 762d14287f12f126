import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

const buttons = {
  pictures: { icon: iconNames.ADD_PICTURE, spoken: 'imageSelectorBar.a11y.cameraRoll' },
  camera: { icon: iconNames.CAMERA, spoken: 'imageSelectorBar.a11y.takePicture' },
  delete: { icon: iconNames.TRASH, spoken: 'imageSelectorBar.a11y.delete' },
} as const;

const BarButton = ({ name, onPress }: { name: keyof typeof buttons; onPress: () => void }) => (
  <Button
    accessibilityRole="link"
    accessibilityLabel={getMessage(buttons[name].spoken)}
    onPress={onPress}
    style={styles.button}
    backgroundStyle={styles.face}
  >
    <Icon name={buttons[name].icon} size={size(4)} color={colors.brandRed} />
    <LocaleText id={`avatarCropper.bottomBar.${name}`} style={baseStyle.primaryFootnote} />
  </Button>
);

type Props = Record<'onPictures' | 'onCamera' | 'onDelete', () => void>;

export const ImageSelectorBar = ({ onPictures, onCamera, onDelete }: Props) => (
  <View style={[styles.bar, { paddingBottom: useSafeAreaInsets().bottom }]}>
    <BarButton name="pictures" onPress={onPictures} />
    <BarButton name="camera" onPress={onCamera} />
    <BarButton name="delete" onPress={onDelete} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: colors.lightTone,
    backgroundColor: colors.primaryLight,
  },
  button: { flex: 1 },
  face: { alignItems: 'center', gap: size(1), paddingVertical: size(3) },
});
