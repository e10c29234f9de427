import { View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { Promises, Signature } from './Promises';

const BEGIN = 'Let’s Begin';

export const OurPromise = () => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const begin = () => {
    void track('clicked-continue', { text: BEGIN });
    dispatch(goto('SignupEmailV2'));
  };
  return (
    <FullStoryView name="IntroPromise" trackRendered fillParent>
      <SimplePage
        title="Our Velor Promise:"
        Body={
          <View>
            <Spacer.V spacing={0.25} variant="divider" />
            <Promises />
            <Spacer.V spacing={8} />
            <Signature />
          </View>
        }
        button={{ text: BEGIN, status: 'active', onPress: begin }}
      />
    </FullStoryView>
  );
};
