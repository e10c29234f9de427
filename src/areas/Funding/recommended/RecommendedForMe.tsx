import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { useDispatch } from '../../../core/store/hooks';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorParagraph, VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Animations } from '../../../design/widgets/animations/Animations';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import { ErrorBody } from '../../../design/widgets/error-pages/FullScreenError';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useInert } from '../../../platform/inert';
import { NeedHelp } from '../../Support/shared/NeedHelp';
import { gotoOwnChoice } from '../engine/moves';
import { AssetBars } from '../shared/AssetBars';
import { DisabledWhileNavigating } from '../shared/NavigationProgress';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { useNavigateToNextScreen } from '../shared/useNavigateToNextScreen';
import { useNavigating } from '../shared/useNavigating';
import { AssetRows } from './AssetRows';
import { useRecommendation } from './useRecommendation';

const Header = ({ isEditing, isScrolled }: { isEditing: boolean; isScrolled: boolean }) => {
  const lineColor = useColor('surface.divider');
  return (
    <TemplateElements.Header
      appBarBackRowCTA={<NeedHelp helpText="Get Help" />}
      style={[styles.header, { borderBottomColor: isScrolled ? lineColor : 'transparent' }]}
    >
      <Animations.CrossFade.SameHeight
        animate={isEditing}
        InitialView={<VelorText.Heading2>Deposit Allocation</VelorText.Heading2>}
        FinalView={<VelorText.Heading2>Edit Allocation</VelorText.Heading2>}
      />
    </TemplateElements.Header>
  );
};

const Intro = ({ isEditing }: { isEditing: boolean }) => (
  <Animations.CrossFade.SameHeight
    animate={isEditing}
    InitialView={
      <VelorText.BodyOne color="text.secondary">
        This allocation is designed to optimize for risk-adjusted returns, taking into account your risk tolerance,
        investing timeline, and financial profile.
      </VelorText.BodyOne>
    }
    FinalView={
      <VelorText.BodyOne color="text.secondary">
        If you’d like to opt out of one or more assets, you can remove from this allocation.
      </VelorText.BodyOne>
    }
  />
);

type EditModeButtonProps = { show: boolean; isEditing: boolean; onEditPress: () => void; onChoosePress: () => void };

const EditModeButton = ({ show, isEditing, onEditPress, onChoosePress }: EditModeButtonProps) => (
  <View {...useInert(!show)}>
    <Animations.Fade animate={show} delay={show ? 500 : 0}>
      <Animations.CrossFade.DynamicHeights
        animate={isEditing}
        InitialView={<VDLButton variant="tertiary" text="Edit Allocation" onPress={onEditPress} />}
        FinalView={
          <>
            <VelorText.Caption centered>Looking to customize your allocation even further?</VelorText.Caption>
            <VelorText.Caption centered>
              {'You can '}
              <VelorUnderline onPress={onChoosePress}>choose your own investments.</VelorUnderline>
            </VelorText.Caption>
          </>
        }
      />
    </Animations.Fade>
  </View>
);

type FooterProps = {
  isEditing: boolean;
  amount: number;
  isLoading: boolean;
  onContinue: () => void;
  onSavePress: () => void;
  onCancelPress: () => void;
};

const ToTheRight = ({ children }: { children: ReactNode }) => <View style={styles.buttons}>{children}</View>;

const Footer = ({ isEditing, amount, isLoading, onContinue, onSavePress, onCancelPress }: FooterProps) => (
  <TemplateElements.Footer variant="bordered" flex={0}>
    <Row.SpaceBetween>
      <VelorText.SubtitleOne>{`Total ${numberFormat.formatAsPrettyDollars(amount, 2)}`}</VelorText.SubtitleOne>
      <Animations.CrossFade.DynamicHeights
        animate={isEditing}
        InitialView={
          <ToTheRight>
            <VDLButton variant="primary" fixed={false} text="Continue" loading={isLoading} onPress={onContinue} />
          </ToTheRight>
        }
        FinalView={
          <ToTheRight>
            <VDLButton variant="secondary" fixed={false} style={styles.narrow} text="Cancel" onPress={onCancelPress} />
            <VDLButton variant="primary" fixed={false} style={styles.narrow} text="Save" onPress={onSavePress} />
          </ToTheRight>
        }
      />
    </Row.SpaceBetween>
  </TemplateElements.Footer>
);

type ModifiedProps = { show: boolean; onDismiss: () => void; onConfirm: () => void };

const ModifiedRecommendation = ({ show, onDismiss, onConfirm }: ModifiedProps) => (
  <Drawer show={show} onDismiss={onDismiss} title="You’ve modified our recommendation">
    <Spacer.V spacing={4} />
    <VelorParagraph>
      <VelorText.BodyOne color="text.secondary">
        Given that you’ve modified our recommendation, you are making investment decisions that might not align with our
        fiduciary recommendation.
      </VelorText.BodyOne>
      <VelorText.BodyOne color="text.secondary">
        We recommend that you carefully review your investments to ensure they align with your personal investment goals
        and preferences before proceeding.
      </VelorText.BodyOne>
    </VelorParagraph>
    <Spacer.V spacing={6} />
    <VDLButton variant="primary" text="I Understand" onPress={onConfirm} />
  </Drawer>
);

const RecommendedForMePage = () => {
  const dispatch = useDispatch();
  const { navigateToNextScreen } = useFundingFlowContext();
  const navigateToPrepared = useNavigateToNextScreen();
  const { amount, blacklist, assetBars, isLoading, failure, isModified, canContinue, ...editing } = useRecommendation();
  const { isEditing, edit, save, cancel, addToBlacklist, removeFromBlacklist } = editing;
  const [isScrolled, setIsScrolled] = useState(false);
  const { isNavigating, navigate } = useNavigating();
  const warning = useToggle();

  if (failure) {
    return (
      <Templates.Basic>
        <TemplateElements.Header />
        <TemplateElements.Body>
          <ErrorBody error={failure.error} refetch={failure.refetch} />
        </TemplateElements.Body>
      </Templates.Basic>
    );
  }

  const confirm = () => {
    warning.toggle();
    if (canContinue) navigate(navigateToNextScreen);
  };
  const goToALaCarte = () => {
    if (canContinue) dispatch(gotoOwnChoice());
  };
  const hasBars = assetBars.length > 0;
  return (
    <Templates.Basic>
      <Header isEditing={isEditing} isScrolled={isScrolled} />
      <TemplateElements.Body
        scrollProps={{
          onScroll: ({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0),
          scrollEventThrottle: 16,
        }}
      >
        <Intro isEditing={isEditing} />
        <Spacer.V spacing={8} />
        <AssetBars amount={amount} assetBars={assetBars} show={hasBars} />
        <Spacer.V spacing={5} />
        <DisabledWhileNavigating>
          <AssetRows
            isEditing={isEditing}
            addToBlacklist={addToBlacklist}
            removeFromBlacklist={removeFromBlacklist}
            amount={amount}
            assetBars={assetBars}
            blacklistedAssetTypes={blacklist}
            loading={isLoading}
            goToALaCarte={goToALaCarte}
          />
          <Spacer.V spacing={5} />
          <EditModeButton show={hasBars} isEditing={isEditing} onEditPress={edit} onChoosePress={goToALaCarte} />
        </DisabledWhileNavigating>
        <Spacer.V spacing={5} />
      </TemplateElements.Body>
      <Footer
        isEditing={isEditing}
        amount={amount}
        isLoading={isLoading || isNavigating}
        onContinue={() => (isModified ? warning.toggle() : navigate(navigateToPrepared))}
        onSavePress={save}
        onCancelPress={cancel}
      />
      <ModifiedRecommendation show={warning.isOpen} onDismiss={warning.toggle} onConfirm={confirm} />
    </Templates.Basic>
  );
};

export const RecommendedForMe = () => (
  <PageContainer name="MoneyMovements/RecommendedForMe">
    <RecommendedForMePage />
  </PageContainer>
);

const styles = StyleSheet.create({
  header: { paddingBottom: 8, borderBottomWidth: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  // Leaves room for an amount of a million beside two buttons.
  narrow: { paddingHorizontal: 12 },
});
