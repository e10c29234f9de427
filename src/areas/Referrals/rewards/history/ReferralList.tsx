/*
 * Shows one titled group of referrals. With entries it is a list that can be folded away; without
 * any it is the title, an explanation and, if asked for, a share button. The title is built once
 * and used in both cases, so it looks the same whether or not the group is empty.
 */
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { AccordionV2 } from '../../../../design/widgets/basics/AccordionV2';
import { List } from '../../../../design/widgets/list/List';
import { ReferralsShareButton } from '../../shared/ShareButton';
import { ShareVelorEntryPoints } from '../../shared/sharing';
import { type Referral, ReferralRow } from './ReferralRow';

type ReferralListProps = {
  title: string;
  emptyMsg: string;
  referrals: readonly Referral[];
  /**
   * Has no effect as soon as there is a referral to list.
   */
  showShareButtonWhenEmpty?: boolean;
};

export const ReferralList = ({ title, emptyMsg, referrals, showShareButtonWhenEmpty = false }: ReferralListProps) => {
  const heading = <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>;
  if (referrals.length > 0) {
    return (
      <AccordionV2 initiallyExpanded verticalSpacing={2} headerVerticalPadding={8} Header={() => heading}>
        <List useLastItemDivider={false}>
          {referrals.map((referral, index) => (
            // Referrals have no id, so their index is the key.
            <ReferralRow key={index} referral={referral} />
          ))}
        </List>
      </AccordionV2>
    );
  }
  // There is nothing to fold here, so the title stands outside an accordion.
  return (
    <>
      {heading}
      <Spacer.V spacing={2} />
      <VelorText.BodyTwo color="text.secondary">{emptyMsg}</VelorText.BodyTwo>
      {showShareButtonWhenEmpty && (
        <>
          <Spacer.V spacing={4} />
          <ReferralsShareButton buttonType="alternate" entryPoint={ShareVelorEntryPoints.DASHBOARD} />
        </>
      )}
    </>
  );
};
