/*
 * Builds a whole drawer from service content, where each part is optional. Header, body and footer
 * go to their own components, and a title goes either to the drawer or below the header image,
 * depending on its form. Both buttons share one handler, which decides whether the drawer closes
 * before the action runs.
 */
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { aboveDrawerFooter, DrawerFooter } from '../../../../design/widgets/drawer/DrawerFooter';
import type { DrawerControls } from '../../../../sdui/globalDrawer/registry';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { AnnouncementBody } from './AnnouncementBody';
import { AnnouncementFooter } from './AnnouncementFooter';
import { AnnouncementHeader } from './AnnouncementHeader';
import type { DrawerContent, LabeledAction, Title } from './content';
import { Unhandled } from './Unhandled';

/** Title below the header image. A plain text is shown as the drawer's own title instead. */
const BigTitle = ({ title }: { title: Exclude<Title, string> }) =>
  title.type === 'SdUi/BigAnnouncementHeadline' ? (
    <VelorText.Heading2 centered>{title.value}</VelorText.Heading2>
  ) : (
    <Unhandled part="title" type={(title as { type: unknown }).type} />
  );

type GenericDrawerProps = DrawerControls & { content: DrawerContent };

/** Drawer for announcements whose whole content comes from the service. */
export const GenericDrawer = ({ content, show, onDismiss }: GenericDrawerProps) => {
  const handleUiAction = useHandleUiAction();
  const { category, header, title, body, footer, primaryAction, secondaryAction } = content;
  // typeof null is also "object", so this relies on AnnouncedDrawer having removed the nulls.
  const bigTitle = typeof title === 'object' ? title : undefined;

  // A button without an action has no __typename to compare, so it just closes the drawer. For a
  // page, the drawer is dismissed first and the action follows.
  const run = ({ action }: LabeledAction) => {
    // External links keep the drawer open for the return to the app.
    if (action?.__typename !== 'NavigateToExternalLinkUiAction') onDismiss();
    if (action) handleUiAction(action);
  };
  // The header slot stays empty without a header or big title, so the spacer leaves no gap. With
  // the plain title "Better rates", the drawer gets that as its title and "Announcement" as its
  // label. A big headline is used as the label instead and leaves the title undefined.
  return (
    <Drawer
      show={show}
      onDismiss={onDismiss}
      closeButtonType="X"
      eyebrow={category}
      title={typeof title === 'string' ? title : undefined}
      label={bigTitle?.value ?? 'Announcement'}
      header={
        (header || bigTitle) && (
          <>
            {header && <AnnouncementHeader {...header} />}
            {bigTitle && <BigTitle title={bigTitle} />}
            <Spacer.V spacing={3} />
          </>
        )
      }
      contentContainerStyleOverride={aboveDrawerFooter}
      footer={
        <DrawerFooter>
          {primaryAction && (
            <Buttons.Primary active text={primaryAction.label ?? ''} onPress={() => run(primaryAction)} />
          )}
          {secondaryAction && (
            <Buttons.Tertiary text={secondaryAction.label ?? ''} onPress={() => run(secondaryAction)} />
          )}
        </DrawerFooter>
      }
    >
      {Boolean(body) && <AnnouncementBody body={body!} />}
      {footer && <AnnouncementFooter {...footer} />}
    </Drawer>
  );
};
