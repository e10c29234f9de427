import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { VELOR_MENU } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useFendoEnabled } from '../../../design/foundations/theme/colors';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { Divider } from '../../../design/widgets/basics/Divider';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useMenu } from '../../Offerings/shared/useMenu';
import { NeedHelp } from '../../Support/shared/NeedHelp';
import { FundingFlowVelorMenu } from '../shared/FundingFlowVelorMenu';
import { TransferFundsBody } from '../shared/transferFunds/TransferFundsBody';
import { TRANSFER_OPTIONS } from '../shared/transferFunds/transferOptions';

const { INVEST, DEPOSIT, RECURRING, ROLLOVER, WITHDRAWAL } = TRANSFER_OPTIONS;
const transferFundsOptions = [INVEST, DEPOSIT, RECURRING, ROLLOVER, WITHDRAWAL];

const SectionTitle = ({ children }: PropsWithChildren) => (
  <>
    <Spacer.V spacing={6} />
    <VelorText.SubtitleOne role="heading">{children}</VelorText.SubtitleOne>
    <Spacer.V spacing={3} />
  </>
);

const MenuHeader = () =>
  useFendoEnabled() ? (
    <Row.SpaceBetween style={styles.bar}>
      <VelorText.Heading2>Transfer</VelorText.Heading2>
      <NeedHelp />
    </Row.SpaceBetween>
  ) : (
    <AppBar.CenteredTitleRow verticalAlign="center" title="Transfer" right={<NeedHelp />} />
  );

export const TransferFundsTab = () => {
  const hasMenu = useFeatureFlag(VELOR_MENU, false);
  const menu = useMenu({ skip: !hasMenu });
  return (
    <PageContainer name="TransferFunds">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          {menu ? (
            <MenuHeader />
          ) : (
            <View style={styles.header}>
              <VelorText.Heading3>Transfer Funds</VelorText.Heading3>
            </View>
          )}
        </TemplateElements.Header>
        <Divider />
        <TemplateElements.Body>
          {menu ? (
            <>
              <SectionTitle>Popular Investments</SectionTitle>
              <FundingFlowVelorMenu velorMenuFundingFlowFragment={menu} />
              <SectionTitle>Transfer Methods</SectionTitle>
            </>
          ) : (
            <Spacer.V spacing={2} />
          )}
          <TransferFundsBody transferFundsOptions={transferFundsOptions} />
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  header: { height: 76, justifyContent: 'flex-end', paddingBottom: 12 },
  bar: { minHeight: 44, alignItems: 'center' },
});
