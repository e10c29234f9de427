import { useState } from 'react';

import { useFeatureFlag } from '../../core/flags/reads';
import type { ColorTheme } from '../../design/foundations/theme/types';
import { useTheme } from '../../design/foundations/theme/useTheme';
import { Drawer } from '../../design/widgets/drawer/Drawer';
import { List } from '../../design/widgets/list/List';
import { ListItem } from '../../design/widgets/list/ListItem';
import { TextPrompt } from './TextPrompt';

const paletteOf = (text: string): ColorTheme =>
  text === 'vdl' || text === 'fendo' ? { type: text } : { type: 'single_color', color: text };

/** For employees: changes the colors until the app restarts. */
const PaletteRow = () => {
  const { setColorTheme_INTERNAL_ONLY } = useTheme();
  const { isOpen, toggle } = Drawer.useToggle();
  return (
    <>
      <ListItem.Text title="Choose Color Palette" onPress={toggle} />
      <TextPrompt
        show={isOpen}
        onDismiss={toggle}
        title="Enter Value"
        message={
          'Please enter "vdl" for VDL colors, "fendo" for Fendo colors, or a valid CSS color (#F2CB4B, which is Money Fendo):'
        }
        label="Color palette"
        yes="Submit"
        no="Cancel"
        onSubmit={(text) => text && setColorTheme_INTERNAL_ONLY(paletteOf(text))}
      />
    </>
  );
};

/** The switches work like radio buttons: the one that is on can't be switched off. */
export const ColorSchemeToggle = () => {
  const [isExpanded, setIsExpanded] = useState(false);
  const { preference, setPreference, hasAutomaticThemeMode, useFendo, setUseFendo_INTERNAL_ONLY } = useTheme();
  const isEmployee = useFeatureFlag('employee-beta', false);
  const choice = (title: string, own: typeof preference) => (
    <ListItem.Switch title={title} value={preference === own} onChange={() => setPreference(own)} />
  );
  return (
    <>
      <ListItem.Accordion title="Color Scheme" expanded={isExpanded} onPress={() => setIsExpanded((now) => !now)} />
      {/* Outside the accordion: in the browser a press on a switch would close it. */}
      {isExpanded && (
        <List useDivider={false}>
          {choice('Always Dark', 'always-dark')}
          {choice('Always Light', 'always-light')}
          {hasAutomaticThemeMode && choice('Automatic', 'automatic')}
          {isEmployee && (
            <ListItem.Switch
              title="Enable Fendo"
              value={useFendo}
              onChange={() => setUseFendo_INTERNAL_ONLY(!useFendo)}
            />
          )}
          {isEmployee && <PaletteRow />}
        </List>
      )}
    </>
  );
};
