import type { Fake } from '../phone/device';

/**
 * Android's dialog: "OK" takes the date it opened with, unless the disk "picker" holds a "date". On iOS the
 * picker is a view, whose `onChange` a road raises.
 */
export default (({ alerts, disk }) => {
  const dialog = {
    open: ({ value }: { value: number }) =>
      new Promise((resolve) => {
        const answer = (action: string) => () => {
          const chosen = disk('picker').get('date');
          alerts.pop();
          resolve({ action, timestamp: chosen ? Date.parse(chosen) : value, utcOffset: 0 });
        };
        const cancel = answer('dismissedAction');
        const buttons = [
          { text: 'Cancel', press: cancel },
          { text: 'OK', press: answer('dateSetAction') },
        ];
        alerts.push({ texts: ['Select date'], buttons, cancel });
      }),
    dismiss: async () => true,
  };
  return {
    modules: {
      RNCDatePicker: dialog,
      RNCTimePicker: dialog,
      RNCMaterialDatePicker: dialog,
      RNCMaterialTimePicker: dialog,
    },
  };
}) satisfies Fake;
