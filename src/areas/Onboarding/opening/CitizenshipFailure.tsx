import { MAIL_TO_SUPPORT_EMAIL, SUPPORT_EMAIL } from '../../../core/links';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';

export const CitizenshipFailure = () => (
  <SimplePage
    title="Sorry for the inconvenience"
    Body={
      <VelorText.BodyOne color="text.secondary">
        Velor is only available to U.S. Citizens, permanent residents and holders of certain visas. If you have any
        questions please contact us. <VelorLink title={SUPPORT_EMAIL} href={MAIL_TO_SUPPORT_EMAIL} />
      </VelorText.BodyOne>
    }
  />
);
