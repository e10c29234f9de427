import type { ReactNode } from 'react';

import { VelorText } from '../../foundations/text/Text';
import { Drawer } from './Drawer';

type Controls = { show: boolean; onDismiss: () => void };

const opener = (name: string, draw: (controls: Controls) => ReactNode) =>
  function Opener() {
    const { isOpen, toggle } = Drawer.useToggle();
    return (
      <>
        <VelorText.Button onPress={toggle}>{`Open ${name}`}</VelorText.Button>
        {draw({ show: isOpen, onDismiss: toggle })}
      </>
    );
  };

const sentence = 'Velor charges one yearly fee for each account and none for trades, deposits or withdrawals.';
const texts = (count: number) =>
  Array.from({ length: count }, (_, place) => (
    <Drawer.Text key={place}>{`${sentence} ${place ? `(${place + 1})` : ''}`}</Drawer.Text>
  ));

export const examples = {
  Standard: opener('standard', (controls) => (
    <Drawer {...controls} title="What it costs" subtitle="As of January 2026" closeButtonType="X">
      {texts(1)}
    </Drawer>
  )),
  Long: opener('long', (controls) => (
    <Drawer
      {...controls}
      eyebrow="Fees"
      title="What it costs"
      closeButtonType="Done"
      footer={<VelorText.BodyTwo centered>Below the body</VelorText.BodyTwo>}
    >
      {texts(16)}
    </Drawer>
  )),
  Full: opener('full', (controls) => (
    <Drawer {...controls} title="What it costs" closeButtonType="X" styleOverride={{ height: '100%' }}>
      {texts(2)}
    </Drawer>
  )),
  Short: opener('short', (controls) => <Drawer.Short {...controls}>{texts(2)}</Drawer.Short>),
  Floating: opener('floating', (controls) => (
    <Drawer.Floating {...controls} opacity="on">
      <VelorText.Heading2 centered color="text.onMedia">
        In the middle
      </VelorText.Heading2>
    </Drawer.Floating>
  )),
  Native: opener('native', (controls) => (
    <Drawer.Native {...controls} headerVariant="done" title="Agreement" padSafeArea>
      {texts(3)}
    </Drawer.Native>
  )),
};
