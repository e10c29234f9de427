import { Fragment, useCallback, useEffect } from 'react';

import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { EmphasisLine } from '../../../design/widgets/basics/Line';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { useRetryWhileFailing } from '../useRetryWhileFailing';
import { accountBalance, type Balance, infoOf } from './accountBalance';

const Section = ({ title, rows, onInfo }: Balance['sections'][number] & { onInfo?: () => void }) => (
  <>
    <ListItem.InfoPress title={title} onPress={onInfo} />
    <Spacer.V spacing={2} />
    <EmphasisLine />
    <Spacer.V spacing={2} />
    <List useDivider={-1}>
      {rows.map((row, index) => {
        const isLast = index === rows.length - 1;
        const minHeight = row.subtitle ? 64 : 48;
        return (
          <ListItem.Money key={row.title} {...row} minHeight={minHeight} highlighted={isLast} highlightValue={isLast} />
        );
      })}
    </List>
  </>
);

const Sections = ({ sections }: Balance) => {
  const info = infoOf(useSelector((state) => accountBalance.getState('infoContent', state)));
  const { isOpen, toggle } = Drawer.useToggle();
  return (
    <>
      <VelorText.BodyOne color="text.secondary">Account Balance</VelorText.BodyOne>
      <Spacer.V spacing={2} />
      {sections.map((section, index) => (
        <Fragment key={section.title}>
          {index > 0 && <Spacer.V spacing={8} />}
          <Section {...section} onInfo={info ? toggle : undefined} />
        </Fragment>
      ))}
      <Drawer show={isOpen} onDismiss={toggle} closeButtonType="X" title={info?.title}>
        <Drawer.Text>{info?.body}</Drawer.Text>
      </Drawer>
    </>
  );
};

/** Parts of the balance of the account selected in the account switcher. */
export const AccountBalanceScreen = () => {
  const dispatch = useDispatch();
  const accountId = useSelector(generalAccountIdSelector);
  const balance = useSelector((state) => accountBalance.getBalance(state));
  const isMissing = !balance;
  const load = useCallback(() => logFailure(dispatch(accountBalance.fetchForCurrentAccount())), [dispatch]);
  // The stored balance may be out of date.
  useEffect(() => {
    void load();
  }, [load, accountId]);
  useRefreshOnReturn(() => !isMissing && load());
  useRetryWhileFailing(isMissing, load);
  return (
    <SimplePage title={balance?.title ?? 'Account Details'} Body={balance ? <Sections {...balance} /> : <Spinner />} />
  );
};
