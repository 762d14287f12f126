import type { Alert, Fake } from '../phone/device';
import type { ViewWatcher } from '../phone/renderer';
import { raise } from '../phone/views';

type Texts = { title?: string; message?: string };
const androidButtons = ['buttonNeutral', 'buttonNegative', 'buttonPositive'] as const;
type AndroidAlert = Texts & { cancelable: boolean } & Partial<
    Record<(typeof androidButtons)[number], string>
  >;

export default (({ alerts, model }) => {
  const closing = (answer: () => void) => () => {
    alerts.pop();
    answer();
  };
  const show = ({ title = '', message = '' }: Texts, buttons: Alert['buttons'], cancel?: () => void) =>
    alerts.push({
      texts: [title, message],
      buttons: buttons.map(({ text, press }) => ({ text, press: closing(press) })),
      cancel: cancel && closing(cancel),
    });

  const onProps: ViewWatcher['onProps'] = (view, before) => {
    const isVisible = view.props.visible !== false;
    if (isVisible && (!before || before.visible === false)) raise(view, 'onShow');
    if (!isVisible && before?.visible !== false && model.platform === 'ios') raise(view, 'onDismiss');
  };

  return {
    views: { RCTModalHostView: { onProps }, ModalHostView: { onProps } },
    modules: {
      AlertManager: {
        alertWithArgs: (
          alert: Texts & { buttons: Record<string, string>[] },
          answer: (id: number) => void,
        ) => {
          const buttons = (alert.buttons.length > 0 ? alert.buttons : [{ 0: 'OK' }]).flatMap(Object.entries);
          show(
            alert,
            buttons.map(([id, text]) => ({ text, press: () => answer(Number(id)) })),
          );
        },
      },
      ActionSheetManager: {
        showActionSheetWithOptions: (sheet: Texts & { options: string[] }, answer: (index: number) => void) =>
          show(
            sheet,
            sheet.options.map((text, index) => ({ text, press: () => answer(index) })),
          ),
      },
      DialogManagerAndroid: {
        getConstants: () =>
          Object.fromEntries([...androidButtons, 'buttonClicked', 'dismissed'].map((name) => [name, name])),
        showAlert: (
          alert: AndroidAlert,
          _onError: unknown,
          answer: (action: string, key?: string) => void,
        ) => {
          const buttons = androidButtons.flatMap((key) => {
            const text = alert[key];
            return text ? { text, press: () => answer('buttonClicked', key) } : [];
          });
          show(alert, buttons, alert.cancelable ? () => answer('dismissed') : undefined);
        },
      },
    },
  };
}) satisfies Fake;
