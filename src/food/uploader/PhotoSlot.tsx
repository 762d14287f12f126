import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { dataUrl, type PackagePhoto } from './packagePhotos';

const { baseStyle, colors } = appTheme;

type PhotoSlotProps = {
  title: PlainMessageKey;
  isRequired: boolean;
  photo?: PackagePhoto;
  /** Lets the member pick a photo; settles when they are done. */
  onAdd: () => Promise<void>;
  onRemove: () => void;
};

const useTileStyle = () => {
  const side = useMetrics().screenWidth / 4;
  return [styles.tile, { width: side, height: side }];
};

const ImageAdded = ({
  name,
  photo,
  onRemove,
}: {
  name: string;
  photo: PackagePhoto;
  onRemove: () => void;
}) => {
  const { getMessage } = useLocaleAndNavigation();
  const tile = useTileStyle();
  return (
    <View ref={maskSensitiveView} collapsable={false}>
      <Image source={{ uri: dataUrl(photo) }} accessibilityLabel={name} style={tile} />
      <IconButton
        icon={iconNames.CROSS}
        iconSize={11}
        iconColor={colors.white}
        onPress={onRemove}
        accessibilityLabel={getMessage('imageCollection.accessibility.iconCloseBtnLabel', {
          INDEX: name,
        })}
        containerStyle={styles.remove}
        contentContainerStyle={styles.removeCircle}
      />
    </View>
  );
};

const PhotoPicker = ({ label, onAdd }: { label: string; onAdd: () => Promise<void> }) => {
  const tile = useTileStyle();
  const [isPicking, setIsPicking] = useState(false);
  const add = async () => {
    setIsPicking(true);
    await onAdd();
    setIsPicking(false);
  };

  return (
    <Button
      onPress={add}
      disabled={isPicking}
      accessibilityLabel={label}
      accessibilityState={{ busy: isPicking }}
      backgroundStyle={[tile, styles.empty]}
    >
      {isPicking ? (
        <ActivityIndicator color={colors.brandRed} />
      ) : (
        <View style={styles.plus}>
          <Icon name={iconNames.PLUS} size={size(5)} color={colors.white} />
        </View>
      )}
    </Button>
  );
};

export const PhotoSlot = ({ title, isRequired, photo, onAdd, onRemove }: PhotoSlotProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const name = getMessage(title);
  const required = isRequired ? getMessage('packageUploader.required') : '';

  return (
    <View style={styles.slot}>
      {photo ? (
        <ImageAdded name={name} photo={photo} onRemove={onRemove} />
      ) : (
        <PhotoPicker label={[name, required].filter(Boolean).join(', ')} onAdd={onAdd} />
      )}
      <Text style={styles.title}>{name}</Text>
      {isRequired && (
        // Keeps its place, so that nothing jumps.
        <Text aria-hidden={!!photo} style={[styles.required, photo && styles.done]}>
          {required}
        </Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  slot: { width: '50%', alignItems: 'center', paddingHorizontal: size(2) },
  tile: { borderRadius: size(2), borderWidth: 1, borderColor: colors.lightTone },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.warmTone,
  },
  plus: { ...circle(size(10)), backgroundColor: colors.brandRed },
  remove: { position: 'absolute', top: -size(2), right: -size(2) },
  removeCircle: {
    justifyContent: 'center',
    width: size(7),
    height: size(7),
    borderRadius: size(7),
    backgroundColor: colors.primaryDark,
  },
  title: { ...baseStyle.primaryFootnote, marginTop: size(2), textAlign: 'center' },
  required: { ...baseStyle.primaryFootnoteLight, color: colors.brandRed, textAlign: 'center' },
  done: { opacity: 0 },
});
