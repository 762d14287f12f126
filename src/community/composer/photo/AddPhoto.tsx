import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { captureView } from '@/platform/photos/captureView';
import { selectImage } from '@/platform/photos/imagePicker';
import { savePhoto } from '@/platform/photos/photoLibrary';
import { debugLog } from '@/platform/reporting/debugLog';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { IconLabelButton } from '@/ui/buttons/IconLabelButton';
import { GeneralErrorMessages } from '@/ui/controls/GeneralErrorMessages';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { iconNames } from '@/ui/icons/iconNames';
import { useWrite } from '@/ui/loading/useWrite';
import type { AttachedPhoto } from '@/ui/photos/AttachPhoto';
import { photoMenuTexts } from '@/ui/photos/photoMenuTexts';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, images } = appTheme;
const log = debugLog('addPhoto');

/** A slot goes by the spoken label of its button. */
const modes = [
  { tab: 'addPhoto.photo', icon: iconNames.CAMERA, frame: 'addPhoto.singlePhoto', slots: ['addPhoto.add'] },
  {
    tab: 'addPhoto.thenAndNow',
    icon: iconNames.THEN_NOW,
    frame: 'addPhoto.thenNowPhoto',
    slots: ['addPhoto.addThen', 'addPhoto.addNow'],
  },
] as const;

type Mode = (typeof modes)[number];
type Slot = Mode['slots'][number];

export type AddPhotoProps = { onPhotoAttached: (photo: AttachedPhoto) => void };

/** Makes one picture of a photo, or of two side by side: then and now. */
export const AddPhoto = ({ onPhotoAttached }: AddPhotoProps) => {
  const { getMessage, dismissModal } = useLocaleAndNavigation();
  const { height } = useWindowDimensions();
  const frame = useRef<View>(null);
  const [mode, setMode] = useState<Mode>(modes[0]);
  const [photos, setPhotos] = useState<Partial<Record<Slot, string>>>({});
  const [hasFailed, setHasFailed] = useState(false);

  const openImagePicker = (slot: Slot) => {
    setHasFailed(false);
    selectImage(photoMenuTexts())
      .then((photo) => photo && setPhotos((placed) => ({ ...placed, [slot]: photo.uri })))
      .catch((error) => {
        log('Unable to place a photo', error);
        setHasFailed(true);
      });
  };

  // The frame can only be captured while it is shown, so the screen closes afterwards.
  const saveImage = useWrite(() => captureView(frame.current as View), {
    failure: 'shownByScreen',
    reportAs: 'Error capturing a photo',
    onFailed: () => setHasFailed(true),
    onDone: ({ uri, base64 }) => {
      onPhotoAttached({ data: uri, base64 });
      void savePhoto(uri);
      dismissModal();
    },
  });

  return (
    <View style={styles.page}>
      <PageHeader
        type={PageHeaderType.MODAL}
        text={getMessage('addPhoto.header')}
        leftButtonType={PageHeaderButtonType.CROSS}
        onLeftButtonPress={() => dismissModal()}
        rightButtonText={getMessage('pageHeader.next')}
        onRightButtonPress={saveImage.run}
        isDisabled={
          !mode.slots.some((slot) => photos[slot]) || saveImage.isPending || saveImage.status === 'done'
        }
      />
      <ScrollView alwaysBounceVertical={false}>
        <View
          ref={maskSensitiveView}
          collapsable={false}
          accessible
          accessibilityRole="image"
          accessibilityLabel={getMessage(mode.frame)}
        >
          <View ref={frame} collapsable={false} style={[styles.frame, { height: height / 2 }]}>
            {mode.slots.map((slot) => (
              <Image
                key={slot}
                source={photos[slot] ? { uri: photos[slot] } : images.primaryBlack}
                style={styles.slot}
              />
            ))}
          </View>
        </View>
        <View accessibilityRole="tablist" style={[styles.row, styles.tabs]}>
          {modes.map((option) => (
            <IconLabelButton
              key={option.tab}
              label={getMessage(option.tab)}
              icon={option.icon}
              iconColor={option === mode ? colors.brand : colors.dark}
              labelStyle={[baseStyle.formal, option === mode && styles.selected]}
              containerStyle={styles.button}
              accessibilityRole="tab"
              accessibilityState={{ selected: option === mode }}
              onPress={() => {
                if (option !== mode) setPhotos({});
                setMode(option);
              }}
            />
          ))}
        </View>
        <View style={styles.row}>
          {mode.slots.map((slot) => (
            <IconLabelButton
              key={slot}
              label={getMessage('addPhoto.add')}
              accessibilityLabel={getMessage(slot)}
              icon={iconNames.PLUS_LARGE}
              iconColor={colors.brand}
              labelStyle={baseStyle.formal}
              containerStyle={[styles.button, styles.add]}
              onPress={() => openImagePicker(slot)}
            />
          ))}
        </View>
        {hasFailed && (
          <View style={styles.failure}>
            <GeneralErrorMessages errorMessage={getMessage('general.forms.generalErrorMessage')} />
          </View>
        )}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primaryLight },
  frame: { flexDirection: 'row', columnGap: 2, backgroundColor: colors.dark },
  slot: { flex: 1, width: 'auto', height: '100%' },
  row: { flexDirection: 'row' },
  tabs: { borderBottomWidth: 1, borderBottomColor: colors.line },
  button: {
    flex: 1,
    width: 'auto',
    justifyContent: 'center',
    columnGap: size(2),
    paddingLeft: size(1),
    paddingRight: size(1),
    backgroundColor: colors.transparent,
  },
  add: { flexDirection: 'column', rowGap: size(2), paddingVertical: size(6) },
  selected: { color: colors.brand },
  failure: { paddingHorizontal: size(4) },
});
