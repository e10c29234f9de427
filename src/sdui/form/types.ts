import type {
  ElementsFragment,
  FormRuleFragment,
  JsonFormElementFragment,
  JsonFormStepFragment,
} from '../../graphql/generated/operations';

export type FormStep = JsonFormStepFragment;
export type FormRule = FormRuleFragment;

/** Includes elements inside help drawers. */
export type FormElement = JsonFormElementFragment | ElementsFragment;
export type FormElementOf<Kind extends FormElement['__typename']> = Extract<
  JsonFormElementFragment,
  { __typename: Kind }
>;

/** Answers, each at the path that its element refers to. */
export type FormValues = Record<string, unknown>;

/** Error messages by dotted path, such as "address.zipCode". */
export type FormErrors = ReadonlyMap<string, string>;

export type Answer = { fieldRef: string | null | undefined; value: unknown };

/** Answers and position of an unfinished form. */
export type FormMemory = { values: FormValues; position: number };
