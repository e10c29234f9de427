import type { ReactNode } from 'react';

import { getVelorAppInfo } from '../../../core/appInfo';
import { gotoHomeTab } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Icon } from '../../foundations/icons/Icon';
import { Row } from '../../foundations/layout/Layout';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorHighlight, VelorText } from '../../foundations/text/Text';
import { openChat } from '../../ports';
import { NeedHelpElement } from '../app-bar/appBarButtons';
import { VDLButton } from '../buttons/older/VDLButton';
import { PageContainer } from '../page/PageContainer';
import { TemplateElements, Templates } from '../page/templates';
import { useRetryButton } from './useRetryButton';

type ErrorSimplePageProps = {
  highlight?: string | false;
  headline?: string;
  body?: string;
  AppBar?: ReactNode;
  screenName?: string;
  /** Reloads the data that failed to load. */
  retry?: () => unknown;
  /** Hides the link to the home page. */
  isOnHome?: boolean;
};

const TryAgain = ({ retry }: { retry: () => unknown }) => {
  const { isRetrying, pressRetry } = useRetryButton(retry);
  return <VDLButton variant="primary" text="Try Again" loading={isRetrying} onPress={() => void pressRetry()} />;
};

/** Error page for a screen without any content to show. */
export const ErrorSimplePage = ({
  highlight,
  headline = 'Looks like something went wrong.',
  body = 'We recommend restarting the app or checking back shortly.',
  AppBar,
  screenName = 'ErrorSimplePage',
  retry,
  isOnHome = false,
}: ErrorSimplePageProps) => {
  const dispatch = useDispatch();
  return (
    <PageContainer name={screenName}>
      <Templates.Basic>
        {AppBar ? (
          <TemplateElements.Header appBarType="none">{AppBar}</TemplateElements.Header>
        ) : (
          <TemplateElements.Header
            appBarBackRowCTA={<NeedHelpElement onPress={() => void logFailure(dispatch(openChat()))} />}
          />
        )}
        <TemplateElements.Body style={{ alignItems: 'center' }}>
          <Icon.VelorLogo width={120} height={160} />
          <VelorText.Heading3 centered>
            {highlight && <VelorHighlight>{highlight}</VelorHighlight>}
            {headline}
          </VelorText.Heading3>
          <Spacer.V spacing={25} />
          {body !== '' && (
            <VelorText.BodyOne centered color="text.secondary">
              {body}
            </VelorText.BodyOne>
          )}
          <Spacer.V spacing={8} />
        </TemplateElements.Body>
        <TemplateElements.Footer>
          <Row.JustifyEnd>
            <VelorText.Caption>{`v${getVelorAppInfo().appVersion}`}</VelorText.Caption>
          </Row.JustifyEnd>
          <Spacer.V spacing={1} />
          {retry && <TryAgain retry={retry} />}
          {retry && !isOnHome && <Spacer.V spacing={2} />}
          {!isOnHome && (
            <VDLButton
              variant={retry ? 'tertiary' : 'primary'}
              text="To Home screen"
              onPress={() => dispatch(gotoHomeTab())}
            />
          )}
          <Spacer.V spacing={2} />
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  );
};
