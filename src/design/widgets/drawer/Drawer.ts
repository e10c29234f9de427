import { SheetModal } from '../modals/SheetModal';
import { DrawerModal } from './DrawerModal';
import { DrawerHeader, DrawerText } from './DrawerText';
import { NativeDrawer } from './NativeDrawer';
import { FloatingDrawer, ShortDrawer } from './SmallDrawers';
import { useToggle } from './useToggle';

export const Drawer = Object.assign(DrawerModal, {
  Header: DrawerHeader,
  Text: DrawerText,
  Short: ShortDrawer,
  Floating: FloatingDrawer,
  Base: SheetModal,
  Native: NativeDrawer,
  useToggle,
});
