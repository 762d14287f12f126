import { useState, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextButton } from '../buttons/TextButton';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { type OpenPicker, openPicker } from './dataPicker';
import { WheelColumn } from './WheelColumn';
import { WindowOverlay } from './WindowOverlay';

const { colors, fonts } = appTheme;

const BarButton = ({ text, color, onPress }: { text: string; color: string; onPress: () => void }) => (
  <TextButton
    text={text}
    onPress={onPress}
    hitSlop={0}
    style={styles.barButton}
    textStyle={[styles.barText, { color }]}
  />
);

const Wheels = ({ picker }: { picker: OpenPicker }) => {
  const { title, data, selected, confirmButtonTitle, cancelButtonTitle, answer } = picker;
  const { bottom } = useSafeAreaInsets();
  const [value, setValue] = useState(() =>
    data.map((entries, column) => entries.find((entry) => entry === selected[column]) ?? entries[0] ?? ''),
  );
  const cancel = () => answer({ type: 'cancel', value: [] });
  const select = (column: number, entry: string) =>
    setValue((current) => current.map((old, index) => (index === column ? entry : old)));

  return (
    <WindowOverlay onClose={cancel}>
      <View style={styles.layer}>
        <View style={[styles.sheet, { paddingBottom: bottom }]}>
          <View style={styles.bar}>
            <BarButton text={cancelButtonTitle} color={colors.midTone} onPress={cancel} />
            <BarButton
              text={confirmButtonTitle}
              color={colors.brandRed}
              onPress={() => answer({ type: 'confirm', value })}
            />
          </View>
          {title !== '' && (
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          )}
          <View style={styles.wheels}>
            {data.map((entries, column) => (
              <WheelColumn
                // biome-ignore lint/suspicious/noArrayIndexKey: a wheel is its position
                key={column}
                label={title}
                entries={entries}
                selected={value[column] ?? ''}
                onSelect={(entry) => select(column, entry)}
              />
            ))}
          </View>
        </View>
        <Pressable style={styles.backdrop} accessible={false} tabIndex={-1} onPress={cancel} />
      </View>
    </WindowOverlay>
  );
};

/** Draws the wheels that `showPicker` asks for. The app holds one of it, beside its screens. */
export const DataPickerHost = () => {
  const picker = useSyncExternalStore(openPicker.subscribe, openPicker.get);
  return picker && <Wheels key={picker.id} picker={picker} />;
};

const styles = StyleSheet.create({
  // The first element in it gets the focus, which must not be the backdrop.
  layer: { flex: 1, flexDirection: 'column-reverse' },
  backdrop: { flex: 1, backgroundColor: colors.primaryDark, opacity: 0.5 },
  sheet: { backgroundColor: colors.primaryLight },
  bar: { flexDirection: 'row', justifyContent: 'space-between', backgroundColor: colors.warmTone },
  barButton: { minHeight: size(12), justifyContent: 'center', paddingHorizontal: size(4), flexShrink: 1 },
  barText: { fontFamily: fonts.SANS_SERIF, fontSize: 18 },
  title: {
    fontFamily: fonts.SANS_SERIF_MEDIUM,
    fontSize: 18,
    color: colors.brandRed,
    textAlign: 'center',
    padding: size(3),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
  },
  wheels: { flexDirection: 'row', paddingHorizontal: size(2) },
});
