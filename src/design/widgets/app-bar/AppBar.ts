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

/** Rows for the top of a page. Those with a back button go back by themselves if there is no `onBackPress`. */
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
