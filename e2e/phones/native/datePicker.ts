import type { Fake } from '../phone/device';

type Options = { value: number; minimumDate?: number; maximumDate?: number };

/**
 * Android's dialog: "OK" takes the date it opened with, unless the disk "picker" holds a "date". On iOS the
 * picker is a view, whose `onChange` a road raises.
 */
export default (({ alerts, disk }) => {
  /** With only one limit given, the other one is no limit but that of the number. */
  const withinLimits = (date: number, { minimumDate, maximumDate }: Options) =>
    minimumDate === undefined && maximumDate === undefined
      ? date
      : Math.min(Math.max(date, minimumDate ?? 0), maximumDate ?? Number.MAX_SAFE_INTEGER);
  let close: (() => void) | undefined;
  const dialog = {
    open: (options: Options) =>
      new Promise((resolve) => {
        const answer = (action: string) => () => {
          const day = disk('picker').get('date');
          const chosen = withinLimits(day ? Date.parse(day) : options.value, options);
          alerts.pop();
          close = undefined;
          resolve({ action, timestamp: chosen, utcOffset: 0 });
        };
        const cancel = answer('dismissedAction');
        const buttons = [
          { text: 'Cancel', press: cancel },
          { text: 'OK', press: answer('dateSetAction') },
        ];
        alerts.push({ texts: ['Select date'], buttons, cancel });
        close = cancel;
      }),
    dismiss: async () => {
      const isOpen = close !== undefined;
      close?.();
      return isOpen;
    },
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
