import { graphql } from '../../graphql/generated/typed';

export const NavigateToScreenUiActionFields_Fragment = graphql(`
  fragment NavigateToScreenUiActionFields_Fragment on NavigateToScreenUiAction {
    __typename
    destination {
      screenId
      params
    }
  }
`);

export const CustomUiActionFields_Fragment = graphql(`
  fragment CustomUiActionFields_Fragment on CustomUiAction {
    __typename
    customActionId
    params
  }
`);

/** Other kinds only get their type name, without their data: screens that need it use `UiActionFields`. */
export const UiActionFields_Fragment = graphql(`
  fragment UiActionFields_Fragment on UiAction {
    __typename
    analyticsEvent {
      eventName
      properties
    }
    promptSeenEvent {
      promptId
    }
    ...NavigateToScreenUiActionFields_Fragment
    ...CustomUiActionFields_Fragment
  }
`);
