import { StyleSheet } from 'react-native';

import { Spacer } from '../../design/foundations/layout/Spacer';
import { LoaderBox } from '../../design/widgets/loading/LoaderBox';
import { PageContainer } from '../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../design/widgets/page/templates';
import { BlendedHomeCapitalOverviewLoading } from './blended/states/BlendedHomeCapitalOverviewLoading';
import { HomeLogoRow } from './HomeLogoRow';

export const HomeScreenSkeleton = () => (
  <PageContainer name="HomeScreenSkeleton">
    <Templates.Basic>
      <TemplateElements.Header appBarType="none">
        <HomeLogoRow>
          <LoaderBox animated style={[styles.pill, styles.question]} />
          <LoaderBox animated style={[styles.pill, styles.bell]} />
        </HomeLogoRow>
      </TemplateElements.Header>
      <TemplateElements.Body>
        <BlendedHomeCapitalOverviewLoading />
        <Spacer.V spacing={12} />
        <LoaderBox animated style={styles.title} />
        <Spacer.V spacing={4} />
        <LoaderBox animated style={styles.section} />
      </TemplateElements.Body>
    </Templates.Basic>
  </PageContainer>
);

const styles = StyleSheet.create({
  pill: { height: 36, borderRadius: 18 },
  question: { width: 130 },
  bell: { width: 48 },
  title: { width: 140, height: 20 },
  section: { height: 200 },
});
