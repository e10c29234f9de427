import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackScreenView } from '../../../core/analytics/contentTracking';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { useSduiImageAssetUri } from '../../../design/server/SduiImage';
import { VelorCircle } from '../../../design/widgets/basics/VelorCircle';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { TextInputV2_DEPRECATED } from '../../../design/widgets/inputs/older/TextInput';
import { List } from '../../../design/widgets/list/List';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { type IraProvidersQuery, useIraProvidersQuery } from '../../../graphql/generated/operations';
import { IraRolloverType } from '../../../graphql/generated/schema';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { useFlowMemory } from '../../Funding/shared/useFlowMemory';
import { useFundingFlowContext } from '../../Funding/shared/useFundingFlowContext';

type Provider = NonNullable<NonNullable<IraProvidersQuery['iraProviders']>['providers']>[number];

/** Debounce time of the search, in milliseconds. */
const SEARCH_DELAY = 1000;

const begin = () => ({ typed: '', searched: '' });

const useSearch = () => {
  const [{ typed, searched }, remember] = useFlowMemory(begin);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const type = (text: string) => {
    remember({ typed: text });
    clearTimeout(timer.current);
    timer.current = setTimeout(() => remember({ searched: text }), SEARCH_DELAY);
  };
  return { typed, searched, type };
};

const ProviderRow = ({ logo, name, providerUrl, uiAction }: Provider) => {
  const handleUiAction = useHandleUiAction();
  const uri = useSduiImageAssetUri(logo);
  return (
    <PressableOpacityV2 role="button" onPress={() => handleUiAction(uiAction)} style={styles.row}>
      <VelorCircle
        source={uri ? { uri } : undefined}
        size={48}
        resizeMode="contain"
        style={{ backgroundColor: useColor('text.onMedia') }}
      />
      <View style={styles.texts}>
        <VelorText.SubtitleOne>{name}</VelorText.SubtitleOne>
        {providerUrl ? <VelorText.Caption numberOfLines={2}>{providerUrl}</VelorText.Caption> : null}
      </View>
    </PressableOpacityV2>
  );
};

const Providers = ({ answer }: { answer: IraProvidersQuery['iraProviders'] | undefined }) => {
  const handleUiAction = useHandleUiAction();
  return (
    <TemplateElements.Body scrollProps={{ keyboardShouldPersistTaps: 'handled' }}>
      <List>
        {answer?.providers?.map(
          (provider) => provider && <ProviderRow key={provider.providerId ?? provider.name} {...provider} />,
        )}
      </List>
      <Spacer.V spacing={4} />
      <Buttons.Text
        text="Can't find institution?"
        paddingVertical={12}
        onPress={() => void handleUiAction(answer?.noProvidersAction)}
      />
      <Spacer.V spacing={4} />
    </TemplateElements.Body>
  );
};

/** Selection of the external account's provider. */
export const IRAProviders = ({ navigation }: ScreenProps<'Rollover/Providers'>) => {
  useTrackScreenView({ componentId: 'ira_providers', entryPoint: 'funding_flow' });
  const { accountId } = useFundingFlowContext().state;
  const { typed, searched, type } = useSearch();
  const { data, loading, error, refetch } = useIraProvidersQuery({
    variables: {
      accountId: accountId ?? '',
      providerName: searched,
      rolloverType: navigation.getParam('rolloverType') ?? IraRolloverType.other,
    },
    skip: !accountId,
  });
  if (!accountId) return <ErrorSimplePage />;
  if (error && !data) return <ErrorSimplePage retry={refetch} />;
  return (
    <Templates.Basic>
      <TemplateElements.Header
        appBarTitle="Let's start with your provider"
        appBarSubtitle={
          <VelorText.BodyOne color="text.secondary">
            Please select the institution that runs your IRA account today.
          </VelorText.BodyOne>
        }
      >
        <Spacer.V spacing={6} />
        <TextInputV2_DEPRECATED
          placeholder="Search institutions"
          accessibilityLabel="Search institutions"
          value={typed}
          onChangeText={type}
        />
        <Spacer.V spacing={2} />
      </TemplateElements.Header>
      {loading ? <Spinner flex={1} /> : <Providers answer={data?.iraProviders} />}
    </Templates.Basic>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 64 },
  texts: { flex: 1, gap: 2 },
});
