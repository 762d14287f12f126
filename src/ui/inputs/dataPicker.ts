type PickerOptions = {
  title?: string;
  confirmButtonTitle?: string;
  cancelButtonTitle?: string;
  /** The wheels, each with its texts. */
  data: readonly (readonly string[])[];
  /** What a screen reader calls each wheel, where the title doesn't tell them apart. */
  wheelLabels?: readonly string[];
  /** One text per wheel. */
  selected?: readonly string[];
};

/** `value` holds the chosen text of each wheel. */
type PickerResult = { type: 'confirm' | 'cancel'; value: string[] };

export type OpenPicker = Required<PickerOptions> & { id: number; answer: (result: PickerResult) => void };

let open: OpenPicker | null = null;
let lastId = 0;
const listeners = new Set<() => void>();

const setOpen = (picker: OpenPicker | null) => {
  open = picker;
  for (const listener of listeners) listener();
};

/** What the picker's host draws. */
export const openPicker = {
  get: () => open,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
      if (!listeners.size) hidePicker();
    };
  },
};

/** Closes the wheels without a choice, as whoever opened them does when it leaves the screen. */
export const hidePicker = (): void => open?.answer({ type: 'cancel', value: [] });

/** Lets the member choose with wheels. Only a result of type "confirm" is a choice. */
export const showPicker = async (options: PickerOptions): Promise<PickerResult> => {
  if (!listeners.size) throw new Error('There is no data picker to show');
  // The wheels lie over everything: only a second tap can ask for others.
  if (open) return { type: 'cancel', value: [] };
  lastId += 1;
  const id = lastId;
  return new Promise((resolve) => {
    setOpen({
      title: '',
      confirmButtonTitle: 'OK',
      cancelButtonTitle: 'Cancel',
      wheelLabels: [],
      selected: [],
      ...options,
      id,
      answer: (result) => {
        if (open?.id === id) setOpen(null);
        resolve(result);
      },
    });
  });
};
