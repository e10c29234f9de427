import { StyleSheet } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { dateFormat } from '../../../core/format/dateFormat';
import { newYorkDay } from '../../../core/format/newYorkDay';
import { readDate } from '../../../core/format/readDate';
import { useDispatch } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { Animations } from '../../../design/widgets/animations/Animations';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import type { GiftRecord } from '../shared/giftsState';

type Transaction = GiftRecord['summary']['transaction'];

const GoToTransactionBtn = ({ transaction }: { transaction: NonNullable<Transaction> }) => {
  const dispatch = useDispatch();
  const { accountId, id } = transaction.summary;
  const open = () => dispatch(admin.setCurrentTransaction({ accountId, movementId: id }));
  return (
    <VelorText.Button hitSlop={12} onPress={open}>
      View
    </VelorText.Button>
  );
};

const Detail = ({ label, value }: { label: string; value?: string }) => (
  <ListItem.Basic
    left={label}
    right={
      <VelorText.BodyOne color="text.secondary" style={styles.value}>
        {value}
      </VelorText.BodyOne>
    }
  />
);

type GiftDetailsProps = {
  toEmail: string;
  note?: string;
  sentOn?: string;
  paidOn?: string;
  transaction?: Transaction;
};

const isExpected = (paidOn: string) => readDate(paidOn).getTime() > Date.now();

/** Recipient and status of a gift. */
export const GiftDetails = ({ toEmail, note, sentOn, paidOn, transaction }: GiftDetailsProps) => (
  <FullStoryView exclude>
    <List>
      <Detail label="Email" value={toEmail} />
      {note ? <Detail label="Note" value={note} /> : null}
      {sentOn ? (
        <Animations.FadeIn show>
          <Detail label="Sent" value={dateFormat.evenDate(newYorkDay(sentOn))} />
        </Animations.FadeIn>
      ) : null}
      {paidOn ? (
        <Animations.FadeIn show>
          {transaction ? (
            <ListItem.Basic
              left={isExpected(paidOn) ? `Expected ${dateFormat.evenDate(newYorkDay(paidOn))}` : 'Paid'}
              right={<GoToTransactionBtn transaction={transaction} />}
            />
          ) : (
            <Detail label={isExpected(paidOn) ? 'Expected' : 'Paid'} value={dateFormat.evenDate(newYorkDay(paidOn))} />
          )}
        </Animations.FadeIn>
      ) : null}
    </List>
  </FullStoryView>
);

const styles = StyleSheet.create({ value: { textAlign: 'right' } });
