/*
 * Shows the Yieldbox settings of one account and lets the user switch Yieldbox off after a
 * confirmation. The query brings the header and the texts of the confirmation; until it has data,
 * a waiting page takes the place of the settings. The first button only opens a drawer, and the
 * button inside it sends the change. On success the drawer closes and the page is left, while a
 * failure keeps both open.
 */
import { useState } from 'react';

import { back } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { showError } from '../../../core/store/showError';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { WaitingPage } from '../../../design/widgets/error-pages/WaitingPage';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { type DocumentType, graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { useSending } from '../../../navigation/useSending';
import { Markdown } from '../../../sdui/markdown/Markdown';
import { setYieldboxEnabled } from '../shared/setYieldboxEnabled';

/**
 * Names both the waiting page and the loaded page, so the two go by one name.
 */
const PAGE = 'YieldboxSettings';

/**
 * The confirmation is a union: BasicMoreInfo brings the texts, while for MoreInfoPrototype just a
 * cache id is requested.
 */
export const uiYieldboxSettingsScreenQuery = graphql(`
  query uiYieldboxSettingsScreenQuery($input: YieldboxSettingsInput!) {
    yieldboxSettings(input: $input) {
      header {
        title
        subtitle
      }
      optOutConfirmation {
        ... on BasicMoreInfo {
          title
          body
        }
        ... on MoreInfoPrototype {
          _CACHE_ID
        }
      }
    }
  }
`);

type Settings = NonNullable<DocumentType<typeof uiYieldboxSettingsScreenQuery>['yieldboxSettings']>;

/**
 * Only the variant with texts has a title key, which is how the two are told apart. A null
 * confirmation or the other variant gives empty strings, so the drawer still opens, with its two
 * buttons but no explanation.
 */
const textsOf = (confirmation: Settings['optOutConfirmation']) =>
  confirmation && 'title' in confirmation ? confirmation : { title: '', body: '' };

/** Page where Yieldbox is switched off. */
export const YieldboxSettings = ({ navigation }: ScreenProps<'YieldboxSettings'>) => {
  const dispatch = useDispatch();
  const accountId = navigation.getParam('accountId') ?? '';
  // With notifyOnNetworkStatusChange a refetch renders the page again with its loading state, so
  // the waiting page can show that a retry is under way.
  const query = useQuery(uiYieldboxSettingsScreenQuery, {
    variables: { input: { accountId } },
    notifyOnNetworkStatusChange: true,
  });
  const { isSending, send } = useSending();
  // Opens and closes the drawer. Dismissing it, keeping Yieldbox and a finished deactivation all
  // set it back through close.
  const [isAsking, setIsAsking] = useState(false);
  const borderColor = useColor('surface.divider');
  const close = () => setIsAsking(false);
  const settings = query.data?.yieldboxSettings;
  // Has to stay below the hooks, which must run on each render. It tests for data and not for
  // loading, so settings that are already there stay on screen during a refetch.
  if (!settings) return <WaitingPage name={PAGE} query={query} />;

  const { title, body } = textsOf(settings.optOutConfirmation);
  // The sending flag from the same hook sets the button to loading and pressed while the request
  // runs, and showError is passed along for failures.
  const deactivate = () =>
    send(async () => {
      // Must be awaited first: if it rejects, the steps below are skipped, so the drawer stays
      // open and the user can try again.
      await dispatch(setYieldboxEnabled(false));
      close();
      // Leaving comes last, after the drawer has been told to close.
      return back();
    }, showError);
  return (
    <PageContainer name={PAGE}>
      <Templates.Basic>
        <TemplateElements.Header />
        <TemplateElements.Body>
          <VelorText.Heading2>{settings.header?.title}</VelorText.Heading2>
          <Spacer.V spacing={2} />
          <VelorText.BodyOne color="text.secondary">{settings.header?.subtitle}</VelorText.BodyOne>
          <Spacer.V spacing={8} />
          <Buttons.Alternate
            text="Turn Off Yieldbox"
            color="text.onButton.danger"
            borderColor={borderColor}
            onPress={() => setIsAsking(true)}
          />
          <Drawer show={isAsking} onDismiss={close} label={title ?? undefined}>
            <Drawer.Header title={title ?? ''} />
            <Markdown isMobile baseTextComponent={VelorText.BodyOne}>
              {body ?? ''}
            </Markdown>
            <Spacer.V spacing={4} />
            <Buttons.Primary
              active
              text="Deactivate Yieldbox"
              loading={isSending}
              pressed={isSending}
              onPress={deactivate}
            />
            <Spacer.V spacing={2} />
            <Buttons.Alternate text="Keep Yieldbox Activated" borderColor="transparent" onPress={close} />
          </Drawer>
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};
