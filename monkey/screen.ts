export interface Thing {
  does: 'press' | 'type' | 'switch' | 'adjust' | 'refresh';
  name: string;
  tag: number;
  isOff?: boolean;
  isFilled?: boolean;
}

/** What somebody sees who looks at the phone. */
export interface Screen {
  page: string;
  isSignedIn: boolean;
  isSheet: boolean;
  texts: string[];
  things: Thing[];
  isBusy: boolean;
  hasPictures: boolean;
  now: number;
  /** The buttons of a window of the system. */
  alert?: string[];
}

/** One thing that is done, in the form in which it is kept. */
export interface Act {
  does: Thing['does'] | 'back' | 'link' | 'alert' | 'leave' | 'offline' | 'online' | 'home';
  /** What it is done to: the name of a button, a link, the seconds for which the app is left. */
  name?: string;
  /** Which one of several with that name. */
  nth?: number;
  text?: string;
  /** The keyboard's own key was pressed after it. */
  isSent?: boolean;
  /** How long the next look comes after it, in milliseconds. */
  wait: number;
  /** Looks again until the page has settled. */
  isPatient?: boolean;
}

/** Those that a step can mean: several things on a page may have one name. */
const alike = ({ things }: Pick<Screen, 'things'>, { does, name = '' }: Pick<Act, 'does' | 'name'>) =>
  things.filter((thing) => !thing.isOff && thing.does === does && thing.name === name);

/** What says in a step which thing is meant. */
export const nameThing = (screen: Pick<Screen, 'things'>, thing: Thing) => {
  const { does, name } = thing;
  return { does, name, nth: alike(screen, thing).indexOf(thing) };
};

export const findThing = (screen: Screen, act: Act) => alike(screen, act)[act.nth ?? 0];

/** With where it was done, and what was told meanwhile. */
export interface Done extends Act {
  page: string;
  notes: string[];
}
