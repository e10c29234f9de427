import { Fragment, useEffect } from 'react';

import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { gotoHomeTab } from '../../../../core/navigation/places';
import { useDispatch } from '../../../../core/store/hooks';
import { messageToShow, MISSING_DATA_ERROR_MSG } from '../../../../core/store/messageToShow';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { Announced } from '../../../../design/widgets/feedback/Announced';
import { SimplePage } from '../../../../design/widgets/simple-page/SimplePage';
import { useDocumentAnalytics } from '../analytics';
import { useRequiredDocumentList } from '../requirements';
import { RequiredListItem } from './RequiredListItem';

const texts = {
  missing: { title: 'Required Documents', description: 'These documents will help us verify your account.' },
  complete: {
    title: 'You’re all set!',
    description: 'Your investment will be processed once your documents are approved. This can take a few days.',
  },
};

const Documents = ({ documents = [] }: Pick<ReturnType<typeof useRequiredDocumentList>, 'documents'>) =>
  documents?.length ? (
    documents.map((document) => (
      <Fragment key={document.type}>
        <RequiredListItem {...document} />
        <Divider />
      </Fragment>
    ))
  ) : (
    <VelorText.BodyOne color="text.secondary">No required documents found.</VelorText.BodyOne>
  );

/** Lists the required identity documents. */
export const RequiredList = () => {
  const dispatch = useDispatch();
  const { documents, loading, error, needsUpload } = useRequiredDocumentList();
  const { trackDocumentListPageOpened } = useDocumentAnalytics();
  useEffect(() => {
    if (documents?.length) trackDocumentListPageOpened(documents.map(({ type, status }) => ({ type, status })));
  }, [documents, trackDocumentListPageOpened]);

  const { title, description } = needsUpload ? texts.missing : texts.complete;
  return (
    <FullStoryView name="required-documents-screen" fillParent>
      <SimplePage
        title={title}
        pad={{ body: false }}
        Body={
          <VelorPadded horizontalOnly>
            <VelorText.BodyOne color="text.secondary">{description}</VelorText.BodyOne>
            <Spacer.V spacing={5} />
            <Announced>
              {error && (
                <VelorText.BodyOne color="states.error">
                  {messageToShow(error, MISSING_DATA_ERROR_MSG)}
                </VelorText.BodyOne>
              )}
            </Announced>
            {loading && <Spinner flex={1} />}
            {!loading && !error && <Documents documents={documents} />}
          </VelorPadded>
        }
        Footer={
          !needsUpload && (
            <VelorPadded flex={0} horizontalOnly>
              <Buttons.Border active text="Back to Home" onPress={() => dispatch(gotoHomeTab())} />
              <Spacer.V spacing={2} />
            </VelorPadded>
          )
        }
      />
    </FullStoryView>
  );
};
