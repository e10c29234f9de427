import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import type { FragmentType } from '../../../graphql/generated/typed';
import { DailyMarketSummaryInfoDrawer, type DailyMarketSummary_InfoDrawerFragment } from './InfoDrawer';

type HeaderProps = { infoDrawer?: FragmentType<typeof DailyMarketSummary_InfoDrawerFragment> | null };

export const Header = ({ infoDrawer }: HeaderProps) => (
  <Row.SpaceBetween style={{ width: '100%' }}>
    <VelorText.SubtitleOne role="heading">Today at Velor</VelorText.SubtitleOne>
    {infoDrawer && <DailyMarketSummaryInfoDrawer infoDrawer={infoDrawer} />}
  </Row.SpaceBetween>
);
