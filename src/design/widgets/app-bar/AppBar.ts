import { AppBarExitCTA, CloseButton, CTA, NeedHelpElement } from './appBarButtons';
import { AppBarRow } from './AppBarRow';
import {
  BackRow,
  CompactRow,
  CompactTitleBackRow,
  ConnectedBackRow,
  ConnectedBackRowScroll,
  ContentRow,
} from './backRows';
import { CenteredTitleRow } from './CenteredTitleRow';
import { BlankMultiRow, CloseMultiRow, CloseRow, LogoRow, MultiRow, MultiRowContainer, TitleRow } from './titleRows';

/** The rows at the top of a page. Those with a back button and no `onBackPress` leave the screen by themselves. */
export const AppBar = {
  Empty: AppBarRow,
  BackRow,
  ConnectedBackRow,
  ConnectedBackRowScroll,
  CloseRow,
  CloseMultiRow,
  MultiRow,
  BlankMultiRow,
  MultiRowContainer,
  TitleRow,
  CompactRow,
  CompactTitleBackRow,
  Content: ContentRow,
  LogoRow,
  CloseButton,
  NeedHelpElement,
  CTA,
  AppBarExitCTA,
  CenteredTitleRow,
};
