import { reactNativeModules } from '../../phones/native/reactNativeModules.ts';

// Alerts of the system, which stay open here until they are answered.

interface Alert {
  title?: string;
  message?: string;
  buttons: { text: string; press: () => void }[];
}

let open: Alert[] = [];

const ios = {
  alertWithArgs: (
    { title, message, buttons }: { title?: string; message?: string; buttons: Record<string, string>[] },
    answer: (key: string) => void,
  ) => {
    const own = buttons.flatMap((each) => Object.entries(each));
    open.push({ title, message, buttons: own.map(([key, text]) => ({ text, press: () => answer(key) })) });
  },
};

const keys = { buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 };
const android = {
  getConstants: () => ({ buttonClicked: 'clicked', dismissed: 'dismissed', ...keys }),
  showAlert: (options: Record<string, string>, _fail: unknown, answer: (action: string, key: number) => void) => {
    const own = Object.entries(keys).filter(([name]) => options[name]);
    const buttons = own.map(([name, key]) => ({ text: options[name]!, press: () => answer('clicked', key) }));
    open.push({ title: options.title, message: options.message, buttons });
  },
};

Object.assign(reactNativeModules.AlertManager ?? {}, ios);
Object.assign(reactNativeModules.DialogManagerAndroid ?? {}, android);

export const lookAtAlert = () => open[0];

export const answerAlert = (place: number) => {
  const [first, ...others] = open;
  open = others;
  first?.buttons[place]?.press();
};
