import type { ComponentType } from 'react';

import type {
  Atom_Image_PropsFragment,
  Atom_Text_PropsFragment,
  Atom_Tile_PropsFragment,
  RenderableServerAtomsFragment,
  ServerAtomPrimitivesFragment,
} from '../../graphql/generated/operations';

export type Atom = RenderableServerAtomsFragment;
export type AtomOf<Kind extends Atom['__typename']> = Extract<Atom, { __typename: Kind }>;

/** Atoms within a container: of containers among them the service is asked for nothing. */
export type Atoms = readonly (Atom | ServerAtomPrimitivesFragment | null)[] | null | undefined;

export type TextAtom = Atom_Text_PropsFragment;
export type ImageAtom = Atom_Image_PropsFragment;
export type TileAtom = Atom_Tile_PropsFragment;

/** What containers draw their atoms with; they can't import what draws them. */
export type WithAtoms = { AtomList: ComponentType<{ atoms: Atoms }> };

export type AtomProps<Kind extends Atom['__typename']> = { section: AtomOf<Kind> };
