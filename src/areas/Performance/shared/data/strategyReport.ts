import { z } from 'zod';

import { throwErrorSafe } from '../../../../core/reporting/errors';

const infoText = z.object({ title: z.string(), description: z.string() });

const periodMetaInfo = z.object({
  format: z.enum(['CurrencyDelta', 'PercentDelta', 'PlainText']),
  label: z.string(),
  value: z.string(),
  moreInfo: infoText.optional(),
});

const periodMeta = z.object({ info: z.array(periodMetaInfo), legalAssumptions: infoText.optional() });

const row = z.object({
  changeDollars: z.number(),
  changePercent: z.number(),
  dateValue: z.string(),
  positionValue: z.number(),
  primaryValue: z.string(),
  timestamp: z.string(),
  twrPercent: z.number(),
  netTransfers: z.number(),
  y: z.number(),
  y0: z.number(),
});

const period = z.object({ rows: z.array(row), meta: periodMeta });

const meta = z.object({ legalAssumptions: infoText.optional() });

const strategyReport = z.object({
  all: period,
  lastYear: period,
  oneDay: period,
  oneMonth: period,
  oneWeek: period,
  oneYear: period,
  threeMonths: period,
  yearToDate: period,
  meta,
});

export type StrategyReportInfoText = z.infer<typeof infoText>;
export type StrategyReportPeriodMetaInfo = z.infer<typeof periodMetaInfo>;
export type StrategyReportPeriodMeta = z.infer<typeof periodMeta>;
export type StrategyReportPeriod = z.infer<typeof period>;
export type StrategyReportMeta = z.infer<typeof meta>;
export type StrategyReport = z.infer<typeof strategyReport>;

const parse = (value: unknown) => {
  const { success, data, error } = strategyReport.safeParse(value);
  if (success) return data;
  throwErrorSafe(new Error(`Error while parsing reportsJSON: ${error.message}`));
  return undefined;
};

const parsed = new WeakMap<object, StrategyReport | undefined>();

/** Validates the report of a strategy: undefined if it is malformed. Each error is logged once. */
export const parseStrategyReport = (value: unknown) => {
  if (typeof value !== 'object' || value === null) return parse(value);
  if (!parsed.has(value)) parsed.set(value, parse(value));
  return parsed.get(value);
};
