import { generalLogger } from '../../../core/reporting/loggers';
import type { FundingRecurrence } from './fundingState';

export const FrequencyOption = {
  ONETIME: 'onetime',
  WEEKLY: 'weekly',
  BIWEEKLY: 'biweekly',
  MONTHLY: 'monthly',
} as const;

export type FrequencyOption = (typeof FrequencyOption)[keyof typeof FrequencyOption];

const LAST_DAY = 31;

export const getFrequency = (schedule?: FundingRecurrence | null): FrequencyOption => {
  if (!schedule) return FrequencyOption.ONETIME;
  if (schedule.style === 'days') return FrequencyOption.MONTHLY;
  if (schedule.intervalPeriod === 'week' && schedule.intervalCount === 2) return FrequencyOption.BIWEEKLY;
  if (schedule.intervalPeriod === 'week' && schedule.intervalCount === 1) return FrequencyOption.WEEKLY;
  generalLogger.warn('getFrequency reached unexpected case, defaulting to ONETIME');
  return FrequencyOption.ONETIME;
};

export const getOrdinalStr = (day: number) => {
  if (day < 1 || day > LAST_DAY) throw new Error('invalid date! must call with a number between 1 and 31 (inclusive)');
  const endings: Partial<Record<number, string>> = { 1: 'st', 2: 'nd', 3: 'rd' };
  const isTeen = day > 10 && day < 20;
  return `${day}${(!isTeen && endings[day % 10]) || 'th'}`;
};

const monthlyText = (days: number[]) => {
  const names = days.filter((day) => day !== LAST_DAY).map(getOrdinalStr);
  if (days.includes(LAST_DAY)) names.push('last day');
  if (!names.length) return 'Monthly on ...';
  if (names.length < 3) return `Monthly on the ${names.join(' and ')}`;
  return `Monthly on the ${names.slice(0, -1).join(', ')}, and ${names.at(-1)}`;
};

export const getPrettyFrequencyText = (option: FrequencyOption, days: number[] = [], dayOfWeek?: string | null) => {
  if (option === FrequencyOption.ONETIME) return 'One-time Deposit';
  if (option === FrequencyOption.MONTHLY) return monthlyText(days);
  const base = option === FrequencyOption.WEEKLY ? 'Weekly' : 'Every other week';
  return dayOfWeek ? `${base} on ${dayOfWeek}s` : base;
};
