import {
  RiskProfileTaxFilingStatus,
  type UpdateUserInfoForYieldboxInput,
  YesNo,
} from '../../../graphql/generated/schema';
import type { FormValues } from '../../../sdui/form/types';
import { isJsonObject } from '../../../utils/json';
import { incomeOf } from '../../Settings/shared/financialProfile/toRiskProfileInput';

const isText = (value: unknown): value is string => typeof value === 'string';

const isOneOf = <Value extends string>(values: Record<string, Value>, value: unknown): value is Value =>
  Object.values(values).some((option) => option === value);

/** Returns null for an incomplete address. The apartment may be missing: an untouched field has no value. */
export const parseAddress = (value: unknown) => {
  if (!isJsonObject(value)) return null;
  const { line1, line2 = '', city, state, zipCode: zip } = value;
  return isText(line1) && isText(line2) && isText(city) && isText(state) && isText(zip)
    ? { line1, line2, city, state, zip }
    : null;
};

/** Whole dollars: "$54,300.25" gives 54300. */
const parseIncome = (value: unknown) => Math.max(0, Math.trunc(incomeOf(value) ?? 0)) || undefined;

/** Converts the form's values to the mutation's input. Undefined if any is missing or invalid. */
export const parseAnswers = (values: FormValues): UpdateUserInfoForYieldboxInput | undefined => {
  const { currentAddressIsValid, taxFilingStatus } = values;
  const preTaxIncome = parseIncome(values.preTaxIncome);
  const address = parseAddress(values.address);
  if (!isOneOf(YesNo, currentAddressIsValid)) return undefined;
  if (!preTaxIncome || !isOneOf(RiskProfileTaxFilingStatus, taxFilingStatus)) return undefined;
  if (currentAddressIsValid === YesNo.no && !address) return undefined;
  const preTaxHouseholdIncome = parseIncome(values.preTaxHouseholdIncome) ?? null;
  return { currentAddressIsValid, preTaxIncome, preTaxHouseholdIncome, address, taxFilingStatus };
};
