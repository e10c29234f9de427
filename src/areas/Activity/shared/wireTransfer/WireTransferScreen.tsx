import { useState } from 'react';

import { resetToHomeAction } from '../../../../core/navigation/commands';
import { useDispatch } from '../../../../core/store/hooks';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { openLink } from '../../../../design/ports';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { ErrorBody } from '../../../../design/widgets/error-pages/FullScreenError';
import { List } from '../../../../design/widgets/list/List';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import { LoadingSlide } from '../../../../design/widgets/loading/LoadingSlide';
import { PageContainer } from '../../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../../design/widgets/page/templates';
import { useFundingFlowContext } from '../../../Funding/shared/useFundingFlowContext';
import { NeedHelp } from '../../../Support/shared/NeedHelp';
import { useWireTransferRequest } from './useWireTransferContent';
import { WireTransferInstructionsDrawer } from './WireTransferInstructionsDrawer';

type CallProps = { text: string | null; link: string | null };

const CallOffer = ({ text, link }: CallProps) => {
  const dispatch = useDispatch();
  return (
    <>
      <VelorText.SubtitleOne>Need help with wire transfer?</VelorText.SubtitleOne>
      <Spacer.V spacing={1} />
      <VelorText.BodyTwo color="text.secondary">Our Investor Relations team is here to help.</VelorText.BodyTwo>
      <Spacer.V spacing={4} />
      <VDLButton variant="secondary" text={text ?? ''} onPress={() => link && dispatch(openLink(link))} />
    </>
  );
};

/** How to send money by wire, for amounts that are too large for a usual transfer. */
export const WireTransferScreen = () => {
  const dispatch = useDispatch();
  const accountId = useFundingFlowContext().state.accountId ?? '';
  const request = useWireTransferRequest({ accountId, contentName: 'wireTransferInfoScreen' });
  const { content, loading, error, refetch } = request;
  const backgroundColor = useColor('surface.background');
  const [showInstructions, setShowInstructions] = useState(false);
  return (
    <PageContainer name="MoneyMovements/WireTransfer">
      <Templates.Basic>
        <TemplateElements.Header
          appBarTitle="Wire Transfer"
          appBarSubtitle={content?.subtitle}
          appBarBackRowCTA={<NeedHelp />}
        />
        {!content && (
          <TemplateElements.Body>
            {loading ? (
              <LoadingSlide backgroundColor={backgroundColor} spinnerColor="velorHighlight" />
            ) : (
              <ErrorBody error={error} refetch={refetch} />
            )}
          </TemplateElements.Body>
        )}
        {content && (
          <>
            <TemplateElements.Body>
              <Spacer.V spacing={4} />
              <List useTopLine>
                <ListItem.Text title={content.instructionsCTAText ?? ''} onPress={() => setShowInstructions(true)} />
              </List>
              <Spacer.V spacing={6} />
              <VelorText.SubtitleOne>{content.bodyTitle}</VelorText.SubtitleOne>
              <Spacer.V spacing={2} />
              <List useDivider={false}>
                {content.bodyList?.map((text) => (
                  <ListItem.Bullet key={text} title={text} />
                ))}
              </List>
              <Divider verticalSpacing={6} />
              <CallOffer text={content.alternateButtonText} link={content.calendlyLink} />
              <Spacer.V spacing={8} />
            </TemplateElements.Body>
            <TemplateElements.Footer variant="bordered">
              <VDLButton
                variant="primary"
                text={content.primaryButtonText ?? ''}
                onPress={() => dispatch(resetToHomeAction())}
              />
            </TemplateElements.Footer>
          </>
        )}
      </Templates.Basic>
      <WireTransferInstructionsDrawer
        accountId={accountId}
        show={showInstructions}
        setShowWireTransferInstructions={setShowInstructions}
      />
    </PageContainer>
  );
};
