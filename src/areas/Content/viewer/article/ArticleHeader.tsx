/*
 * Shows the title of the open content, then its category and date in a row, and a divider below.
 */
import { StyleSheet, View } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { Pill } from '../../../../design/widgets/basics/Pill';
import { useUniversalContentContext } from '../contentContext';

export const ArticleHeader = () => {
  const content = useUniversalContentContext();
  if (!content) return null;
  const { title, category, publishedAt, meta } = content;
  // The date is shown as it comes, without formatting, and only if the content's display settings
  // ask for it. The row is rendered even when it has neither category nor date.
  return (
    <View style={styles.header}>
      <VelorText.Heading1>{title}</VelorText.Heading1>
      <Row style={styles.details}>
        {category ? <Pill text={category} textColor="text.primary" /> : null}
        {meta?.native?.display?.showPublishedAt && <VelorText.Caption>{publishedAt}</VelorText.Caption>}
      </Row>
      <Divider />
    </View>
  );
};

const styles = StyleSheet.create({ header: { gap: 16 }, details: { gap: 12 } });
