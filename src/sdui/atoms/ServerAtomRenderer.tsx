import { ServerSection } from '../sections/ServerSection';
import { atomRegistry } from './registry';
import type { Atom, Atoms } from './types';

export const DynamicContentAtom = ({ atom }: { atom: NonNullable<Atoms>[number] }) => (
  <ServerSection
    section={atom as Atom | null}
    registry={atomRegistry}
    feature="dynamic-content-atom"
    shared={{ AtomList: ServerAtomRenderer }}
  />
);

/** Renders a list of atoms, the building blocks of pages that the service describes. */
export const ServerAtomRenderer = ({ atoms }: { atoms: Atoms }) =>
  // Atoms have no ids, but their order doesn't change.
  atoms?.map((atom, place) => <DynamicContentAtom key={place} atom={atom} />);
