import type {
  ElementsFragment,
  FormRuleFragment,
  JsonFormElementFragment,
  JsonFormStepFragment,
} from '../../graphql/generated/operations';

export type FormStep = JsonFormStepFragment;
export type FormRule = FormRuleFragment;

/** Help drawers hold elements of every other kind. */
export type FormElement = JsonFormElementFragment | ElementsFragment;
export type FormElementOf<Kind extends FormElement['__typename']> = Extract<
  JsonFormElementFragment,
  { __typename: Kind }
>;

/** The answers, each at the place that its element refers to. */
export type FormValues = Record<string, unknown>;

/** What is wrong, by dotted paths such as "address.zipCode". */
export type FormErrors = ReadonlyMap<string, string>;

export type Answer = { fieldRef: string | null | undefined; value: unknown };

/** How far a form was filled in. */
export type FormMemory = { values: FormValues; position: number };
