/*
 * Puts the animations side by side so that they can be compared by hand. In the first two examples
 * one button flips a flag that drives every animation shown, forwards and then back. The shake has
 * no such state and is started through a ref.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Row } from '../../foundations/layout/Layout';
import { VelorText } from '../../foundations/text/Text';
import { useColor } from '../../foundations/theme/colors';
import { Animations } from './Animations';
import type { ShakeHandle } from './Shakeable';

/**
 * The width of 72 is also where the `Width` example starts, so the box fits its container exactly
 * before it is narrowed.
 */
const Box = ({ label = '' }) => (
  <View style={{ width: 72, padding: 12, backgroundColor: useColor('surface.accent') }}>
    <VelorText.Caption centered>{label}</VelorText.Caption>
  </View>
);

/**
 * The fades get the flag reversed, while the others get it as it is. The first press therefore
 * switches the fades off as the other boxes start to move, turn and resize.
 */
const Containers = () => {
  const [animate, setAnimate] = useState(false);
  // The box doesn't resize with the `Height` and `Width` containers. Their hidden overflow cuts
  // off what no longer fits, for example half of the box when the width goes from 72 to 36.
  return (
    <>
      <VelorText.Button onPress={() => setAnimate(!animate)}>Move</VelorText.Button>
      <Row style={{ gap: 12, height: 90 }}>
        <Animations.Fade animate={!animate}>
          <Box label="Fade" />
        </Animations.Fade>
        <Animations.FadeIn show={!animate}>
          <Box label="FadeIn" />
        </Animations.FadeIn>
        <Animations.Translate animate={animate} toValue={20}>
          <Box label="Move" />
        </Animations.Translate>
        <Animations.Rotate animate={animate} rotationDegrees={180}>
          <Box label="Rotate" />
        </Animations.Rotate>
      </Row>
      <Animations.Height animate={animate} fromValue={44} toValue={88} style={{ overflow: 'hidden' }}>
        <Box label="Height" />
      </Animations.Height>
      <Animations.Width animate={animate} fromValue={72} toValue={36} style={{ overflow: 'hidden' }}>
        <Box label="Width" />
      </Animations.Width>
      <Row>
        <Animations.FadeInSequentially animate={!animate}>
          {['One', 'Two', 'Three', 'Four'].map((label) => (
            <Box key={label} label={label} />
          ))}
        </Animations.FadeInSequentially>
      </Row>
    </>
  );
};

/**
 * The same pair of views goes through three kinds of cross-fade. The final view has two lines and
 * the first only one, so the captions underneath reveal whether a change of height moves the
 * content that follows.
 */
const CrossFades = () => {
  const [animate, setAnimate] = useState(false);
  const views = {
    animate,
    InitialView: <VelorText.BodyOne>Short</VelorText.BodyOne>,
    FinalView: <VelorText.BodyOne>{'The other view,\nwhich is higher'}</VelorText.BodyOne>,
  };
  // The first variant gets a fixed height of 50 from its style, whereas the other two are left to
  // handle the different heights themselves.
  return (
    <>
      <VelorText.Button onPress={() => setAnimate(!animate)}>Change</VelorText.Button>
      <Animations.CrossFade {...views} withTranslation={10} style={{ height: 50 }} />
      <Animations.CrossFade.DynamicHeights {...views} />
      <VelorText.Caption>Below it</VelorText.Caption>
      <Animations.CrossFade.SameHeight {...views} />
      <VelorText.Caption>Stays where it is</VelorText.Caption>
    </>
  );
};

const Shake = () => {
  // Empty until the shakeable has mounted, hence the optional call in the button.
  const box = useRef<ShakeHandle>(null);
  return (
    <>
      <VelorText.Button onPress={() => box.current?.shake()}>Shake</VelorText.Button>
      <Animations.Shakeable ref={box}>
        <Box label="No" />
      </Animations.Shakeable>
    </>
  );
};

export const examples = { Containers, CrossFades, Shake };
