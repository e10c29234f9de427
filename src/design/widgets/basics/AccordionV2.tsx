import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '../../foundations/layout/Layout';
import { PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { Spacer } from '../../foundations/layout/Spacer';
import { FadeInContainer } from '../animations/FadeInContainer';
import { ListItemIcon } from '../list/cellParts';
import { Divider } from './Divider';

type Expandable = ComponentType<{ expanded: boolean }>;

type AccordionV2Props = {
  Header: Expandable;
  SubHeader?: Expandable;
  initiallyExpanded?: boolean;
  useHeaderDivider?: boolean;
  verticalSpacing?: number;
  headerHorizontalPadding?: number;
  headerVerticalPadding?: number;
  /** Called on each press with the new state. */
  onExpanded?: (expanded: boolean) => void;
  children?: ReactNode;
};

export const AccordionV2 = ({
  Header,
  SubHeader,
  initiallyExpanded = false,
  useHeaderDivider = false,
  verticalSpacing = 0,
  headerHorizontalPadding = 0,
  headerVerticalPadding = 0,
  onExpanded,
  children,
}: AccordionV2Props) => {
  const [expanded, setExpanded] = useState(initiallyExpanded);
  // Content that is open from the start stays in place.
  const [wasPressed, setWasPressed] = useState(false);
  const flip = () => {
    onExpanded?.(!expanded);
    setExpanded(!expanded);
    setWasPressed(true);
  };
  const padding = { paddingHorizontal: headerHorizontalPadding, paddingVertical: headerVerticalPadding };
  return (
    <View>
      <PressableOpacityV2 aria-expanded={expanded} onPress={flip} style={[styles.header, padding]}>
        <View style={styles.wide}>
          <Header expanded={expanded} />
        </View>
        <Spacer.H spacing={1} />
        <View style={styles.chevron}>
          <ListItemIcon direction={expanded ? 'up' : 'down'} />
        </View>
      </PressableOpacityV2>
      {SubHeader && (
        <Row>
          <View style={styles.wide}>
            <SubHeader expanded={expanded} />
          </View>
          <View style={styles.underChevron} />
        </Row>
      )}
      {useHeaderDivider && <Divider />}
      {expanded && (
        <FadeInContainer show animate={wasPressed}>
          <Spacer.V spacing={verticalSpacing} />
          {children}
        </FadeInContainer>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'stretch' },
  wide: { flex: 1, justifyContent: 'center' },
  chevron: { flexDirection: 'row', minWidth: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
  underChevron: { width: 30 },
});
