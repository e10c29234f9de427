import type { PropsWithChildren } from 'react';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Button } from '../../../../design/widgets/buttons/Button';
import { DrawerModal } from '../../../../design/widgets/drawer/DrawerModal';
import { useToggle } from '../../../../design/widgets/drawer/useToggle';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import type { StrategyReportInfoText } from '../data/strategyReport';

type PressableInfoProps = PropsWithChildren<{
  info: StrategyReportInfoText;
  showIcon?: boolean;
  afterPress?: () => void;
}>;

/** A label that opens its explanation. */
export const PressableInfo = ({ children, info, showIcon = true, afterPress }: PressableInfoProps) => {
  const { isOpen, toggle } = useToggle();
  const press = () => {
    toggle();
    afterPress?.();
  };
  return (
    <>
      <PressableOpacityV2 onPress={press} hitSlop={12} style={{ flexDirection: 'row', alignItems: 'center' }}>
        {children}
        {showIcon && (
          <>
            <Spacer.H spacing={1.5} />
            <VelorIcon.InformationCircle width={16} height={16} />
          </>
        )}
      </PressableOpacityV2>
      <DrawerModal show={isOpen} onDismiss={toggle} label={info.title}>
        <VelorText.Heading3>{info.title}</VelorText.Heading3>
        <Spacer.V spacing={4} />
        <Markdown>{info.description}</Markdown>
        <Spacer.V spacing={4} />
        <Button variant="secondary" onPress={toggle}>
          Close
        </Button>
        <Spacer.V spacing={4} />
      </DrawerModal>
    </>
  );
};
