import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenLeft } from '@/navigation/appearance';
import { size } from '../theme/size';
import { hidePicker, type OpenPicker, openPicker } from './dataPicker';
import { PickerSheet } from './PickerSheet';
import { WheelColumn } from './WheelColumn';

const Wheels = ({ picker }: { picker: OpenPicker }) => {
  const { title, data, wheelLabels, selected, confirmButtonTitle, cancelButtonTitle, answer } = picker;
  const [value, setValue] = useState(() =>
    data.map((entries, column) => entries.find((entry) => entry === selected[column]) ?? entries[0] ?? ''),
  );
  useScreenLeft(hidePicker);
  const select = (column: number, entry: string) =>
    setValue((current) => current.map((old, index) => (index === column ? entry : old)));

  return (
    <PickerSheet
      title={title}
      confirmButtonTitle={confirmButtonTitle}
      cancelButtonTitle={cancelButtonTitle}
      onConfirm={() => answer({ type: 'confirm', value })}
      onCancel={() => answer({ type: 'cancel', value: [] })}
    >
      <View style={styles.wheels}>
        {data.map((entries, column) => (
          <WheelColumn
            // biome-ignore lint/suspicious/noArrayIndexKey: a wheel is its position
            key={column}
            label={wheelLabels[column] ?? title}
            entries={entries}
            selected={value[column] ?? ''}
            onSelect={(entry) => select(column, entry)}
          />
        ))}
      </View>
    </PickerSheet>
  );
};

/** Draws the wheels that `showPicker` asks for. The app holds one of it, beside its screens. */
export const DataPickerHost = () => {
  const picker = useSyncExternalStore(openPicker.subscribe, openPicker.get);
  return picker && <Wheels key={picker.id} picker={picker} />;
};

const styles = StyleSheet.create({ wheels: { flexDirection: 'row', paddingHorizontal: size(2) } });
