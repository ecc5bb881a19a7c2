type Button = { text: string; choose: () => void };
export type Alert = { title: string; message: string; buttons: Button[] };

type IPhoneAlert = { title?: string; message?: string; buttons?: Record<string, string>[] };
type AndroidAlert = {
  title?: string;
  message?: string;
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
  cancelable?: boolean;
};

/** The system's own alerts, which wait for an answer, the newest last. */
export function createAlerts() {
  const alerts: Alert[] = [];
  const show = ({ title = '', message = '' }: IPhoneAlert | AndroidAlert, buttons: Button[]) =>
    void alerts.push({ title, message, buttons });

  const iPhone = {
    alertWithArgs: (alert: IPhoneAlert, answer: (id: number) => void) =>
      show(
        alert,
        (alert.buttons ?? [{ 0: 'OK' }])
          .flatMap(button => Object.entries(button))
          .map(([id, text]) => ({ text, choose: () => answer(Number(id)) })),
      ),
  };

  const android = {
    showAlert: (alert: AndroidAlert, _fail: unknown, answer: (action: string, key: number) => void) =>
      show(
        alert,
        [
          { text: alert.buttonPositive, key: -1 },
          { text: alert.buttonNegative, key: -2 },
          { text: alert.buttonNeutral, key: -3 },
        ].flatMap(({ text, key }) => (text ? [{ text, choose: () => answer('buttonClicked', key) }] : [])),
      ),
  };
  return { alerts, android, iPhone };
}
