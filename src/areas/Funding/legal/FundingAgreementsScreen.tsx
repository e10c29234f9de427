/*
 * Loads the legal agreements for the flow's account and destinations, shows them and moves the
 * flow on when they are acknowledged. useAgreements builds the query from the flow state,
 * FundingAgreementsScreen chooses between error page, spinner and Content, and Content owns the
 * drawer with further information and the acknowledge step. The wording, button labels included,
 * comes from the query result.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import {
  type FundingAgreementsScreenContentQuery,
  useFundingAgreementsScreenContentQuery,
} from '../../../graphql/generated/operations';
import { Markdown } from '../../../sdui/markdown/Markdown';
import { toStrategyAmounts } from '../shared/readState';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { useIndividualFundingStrategyKey } from '../shared/useIndividualFundingStrategyKey';
import { useNavigating } from '../shared/useNavigating';
import { useFlowKind } from './useFlowKind';

/**
 * Both types are derived from the generated query, so a change to its fields shows up here as a
 * type error. Null is stripped because Content and the drawer are rendered only when their part of
 * the data exists.
 */
type Agreements = NonNullable<FundingAgreementsScreenContentQuery['fundingLegalAgreements']>;
type MoreInfo = NonNullable<NonNullable<Agreements['disclaimer']>['moreInfo']>;

/**
 * Names the page container only. The tracking event in acknowledge spells out its own screen name,
 * so changing one leaves the other as it is.
 */
const ROUTE = 'FundingV3/FundingAgreements';

const useAgreements = () => {
  const { accountId = '', destinations } = useFundingFlowContext().state;
  const { individualFundingStrategyKey } = useIndividualFundingStrategyKey();
  // A strategy key of exactly null counts as a recommended deposit. Any key, for instance 'cash',
  // makes it SELF_DIRECTED, so the account and destinations alone do not determine which
  // agreements come back.
  return useFundingAgreementsScreenContentQuery({
    variables: {
      input: {
        accountId,
        depositExperience: individualFundingStrategyKey === null ? 'RECOMMENDED' : 'SELF_DIRECTED',
        destinations: toStrategyAmounts(destinations),
      },
    },
  });
};

type MoreInfoDrawerProps = { info: MoreInfo; show: boolean; onDismiss: () => void };

/**
 * The index serves as key, which works because the list is rendered in the order received and
 * allows two entries with the same label. A null content list leaves just the title and the
 * button.
 */
const MoreInfoDrawer = ({ info, show, onDismiss }: MoreInfoDrawerProps) => (
  <Drawer show={show} onDismiss={onDismiss} closeButtonType="X" title={info.header ?? undefined}>
    <Spacer.V spacing={3} />
    {info.content?.map(({ label, text }, index) => (
      <Fragment key={index}>
        <VelorText.SubtitleTwo>{label}</VelorText.SubtitleTwo>
        <Spacer.V spacing={1} />
        <Markdown>{text}</Markdown>
      </Fragment>
    ))}
    <Spacer.V spacing={3} />
    <VDLButton variant="primary" text={info.dissmissCTALabel ?? ''} onPress={onDismiss} />
  </Drawer>
);

/**
 * Mounted only once agreements exist, so nothing in here deals with loading. Without moreInfo both
 * the secondary button and its drawer are left out, and isOpen then stays false.
 */
const Content = ({ agreements }: { agreements: Agreements }) => {
  const track = useTrackEvent();
  const flowType = useFlowKind();
  const { navigateToNextScreen } = useFundingFlowContext();
  const { isNavigating, navigate } = useNavigating();
  const { isOpen, toggle } = useToggle();
  const { header, description, disclaimer, primaryCTALabel } = agreements;
  const moreInfo = disclaimer?.moreInfo;

  const acknowledge = () => {
    // Not awaited, so a slow or pending tracking call does not hold up the navigation.
    void track('tapped-acknowledge-legal-agreements', {
      Current_screen: 'fundingv3/FundingAgreementsScreen',
      flowType,
    });
    // toggle flips the state and is not a plain close. Without the check, acknowledging with the
    // drawer closed would open it just before the next screen.
    if (isOpen) toggle();
    // Going through navigate ties the step to isNavigating, which keeps the footer button in its
    // loading state meanwhile.
    navigate(navigateToNextScreen);
  };
  return (
    <>
      <TemplateElements.Body>
        <VelorText.Heading2>{header}</VelorText.Heading2>
        <Spacer.V spacing={3} />
        <VelorText.BodyOne color="text.secondary">{description}</VelorText.BodyOne>
        <Spacer.V spacing={5} />
        <BorderedBox style={styles.box}>
          <Markdown isMobile baseTextComponent={VelorText.BodyTwo}>
            {disclaimer?.text}
          </Markdown>
          {moreInfo && (
            <>
              <Spacer.V spacing={3} />
              <VDLButton variant="secondary" text={moreInfo.moreInfoCTALabel ?? ''} onPress={toggle} />
            </>
          )}
        </BorderedBox>
        <Spacer.V spacing={5} />
      </TemplateElements.Body>
      <TemplateElements.Footer variant="bordered">
        <VDLButton variant="primary" text={primaryCTALabel ?? ''} loading={isNavigating} onPress={acknowledge} />
      </TemplateElements.Footer>
      {moreInfo && <MoreInfoDrawer info={moreInfo} show={isOpen} onDismiss={toggle} />}
    </>
  );
};

/** Agreements that some strategies require. "Continue" accepts them. */
export const FundingAgreementsScreen = () => {
  const { data, loading, refetch } = useAgreements();
  const agreements = data?.fundingLegalAgreements;
  // Missing agreements count as an error only after loading has ended; before that the spinner
  // below is shown. A query that succeeds but returns null for fundingLegalAgreements lands on the
  // error page as well.
  if (!agreements && !loading) return <ErrorSimplePage retry={refetch} />;
  return (
    <PageContainer name={ROUTE}>
      <Templates.Basic>
        <TemplateElements.Header />
        {agreements ? (
          <Content agreements={agreements} />
        ) : (
          <TemplateElements.Body>
            <Spinner flex={1} />
          </TemplateElements.Body>
        )}
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({ box: { padding: 20 } });
