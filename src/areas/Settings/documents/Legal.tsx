import { StyleSheet } from 'react-native';

import { SUPPORT_EMAIL } from '../../../core/links';
import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { List } from '../../../design/widgets/list/List';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { useLegalDocumentsQuery } from '../../../graphql/generated/operations';
import { useOpenLink } from '../../../navigation/openLink';
import { cacheAndNetwork } from './DocumentListPage';

export const Legal = () => {
  const openLink = useOpenLink();
  const { data, loading, refetch } = useLegalDocumentsQuery(cacheAndNetwork);
  if (!data && loading) return <SimplePage title="" Body={<Spinner flex={1} />} />;
  if (!data) return <ErrorSimplePage retry={refetch} />;
  return (
    <SimplePage
      title="Velor Legal Agreements"
      subtitle={`For further questions on Velor terms and agreements, please reach out to ${SUPPORT_EMAIL}`}
      Body={
        <BorderedBox style={styles.box}>
          <List useDivider={-1}>
            {data.legalDocuments?.map(({ link, linkText }) => (
              <Row key={`${link}-${linkText}`} style={styles.row}>
                <VelorText.BodyTwo color="text.secondary">•</VelorText.BodyTwo>
                <VelorText.BodyTwo color="text.secondary" hitSlop={12} onPress={() => void openLink(link ?? '')}>
                  <VelorUnderline>{linkText || link}</VelorUnderline>
                </VelorText.BodyTwo>
              </Row>
            ))}
          </List>
        </BorderedBox>
      }
    />
  );
};

const styles = StyleSheet.create({
  box: { paddingHorizontal: 16, paddingVertical: 12 },
  row: { gap: 8, minHeight: 36 },
});
