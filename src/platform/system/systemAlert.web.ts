import { addBackStop } from './backStops';
import type { SystemAlert } from './systemAlert';

export type { SystemAlert } from './systemAlert';

const look = `
dialog.system-alert { box-sizing: border-box; width: min(300px, calc(100vw - 48px)); padding: 0; border: 0;
  border-radius: 14px; overflow: hidden; color: #333; background: #fff; text-align: center;
  font: 16px/1.4 Roboto-Regular, system-ui, sans-serif; box-shadow: 0 12px 40px rgb(0 0 0 / 30%); }
dialog.system-alert::backdrop { background: rgb(0 0 0 / 45%); }
dialog.system-alert h2 { margin: 0; padding: 20px 20px 0; font: 18px/1.35 Roboto-Medium, system-ui, sans-serif; }
dialog.system-alert p { margin: 0; padding: 6px 20px 0; white-space: pre-line; overflow-wrap: anywhere; }
dialog.system-alert p:first-child { padding-top: 20px; }
dialog.system-alert div { display: flex; flex-wrap: wrap; margin-top: 20px; }
dialog.system-alert button { flex: 1 1 40%; min-height: 48px; padding: 12px; border: 0; font: inherit;
  color: inherit; background: none; cursor: pointer; box-shadow: 0 -1px #dedede, -1px 0 #dedede; }
dialog.system-alert button:active { background: #efefef; }
dialog.system-alert button:last-child { font-family: Roboto-Medium, system-ui, sans-serif; }
dialog.system-alert button.destructive { color: #d3072a; }
`;

const addLook = () => {
  const id = 'system-alert-look';
  if (document.getElementById(id)) return;
  document.head.append(Object.assign(document.createElement('style'), { id, textContent: look }));
};

export const isAlertOpen = (): boolean => document.querySelector('dialog.system-alert') !== null;

/** Browsers have no such alert; a modal `<dialog>` lies above everything, too, and keeps the focus inside. */
export const systemAlert = ({ title, message, buttons, cancelable = false }: SystemAlert): void => {
  addLook();
  const focused = document.activeElement as HTMLElement | null;
  const dialog = document.createElement('dialog');
  dialog.className = 'system-alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || (message ?? ''));
  if (title) dialog.append(Object.assign(document.createElement('h2'), { textContent: title }));
  if (message) dialog.append(Object.assign(document.createElement('p'), { textContent: message }));

  const row = document.createElement('div');
  for (const { text, onPress, style } of buttons) {
    const button = Object.assign(document.createElement('button'), { type: 'button', textContent: text });
    if (style) button.className = style;
    button.addEventListener('click', () => {
      dialog.close();
      onPress?.();
    });
    row.append(button);
  }
  dialog.append(row);

  dialog.addEventListener('cancel', (event) => {
    if (!cancelable) event.preventDefault();
  });
  // Escape pressed twice closes a dialog whatever its "cancel" event says.
  dialog.addEventListener('keydown', (event) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    if (!cancelable) event.preventDefault();
  });
  dialog.addEventListener('click', (event) => {
    if (cancelable && event.target === dialog) dialog.close();
  });
  const removeBackStop = addBackStop(() => cancelable && dialog.close());
  dialog.addEventListener('close', () => {
    removeBackStop();
    dialog.remove();
    focused?.focus();
  });
  document.body.append(dialog);
  dialog.showModal();
};
