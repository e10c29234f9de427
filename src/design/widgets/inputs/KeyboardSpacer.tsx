import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';

/** At the bottom of a column: as high as what the phone's keyboard covers of it, so that all above stays in sight. */
export const KeyboardSpacer = () => {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const whenUp = Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { screenY } }) =>
      // Where the system makes room itself, nothing is covered.
      ref.current?.measureInWindow((_left, top, _width, own) => setHeight(Math.max(0, top + own - screenY))),
    );
    const whenDown = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      whenUp.remove();
      whenDown.remove();
    };
  }, []);
  // Without `collapsable` Android would leave it out, and nothing could be measured.
  return <View ref={ref} collapsable={false} style={{ height }} />;
};
