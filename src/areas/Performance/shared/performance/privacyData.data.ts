import { numberFormat } from '../../../../core/format/numberFormat';
import type { PerformanceRow } from '../data/performanceRow';

const first = 1010;

const values = [
  1010, 1014, 1013, 1018, 1022, 1020, 1025, 1029, 1027, 1031, 1036, 1034, 1038, 1041, 1039, 1044, 1048, 1046, 1051,
  1055, 1052, 1056, 1060, 1058, 1061, 1065, 1063, 1067, 1070, 1068, 1071, 1075, 1073, 1076, 1079, 1077, 1080, 1084,
  1082, 1085, 1088, 1086, 1089, 1092, 1090, 1093, 1096, 1094, 1098, 1101, 1099, 1103, 1106, 1104, 1108, 1111, 1109,
  1113, 1117, 1115, 1121, 1126,
];

const timestampOf = (index: number) => {
  if (index > 23) return '2018-10-17T23:00:00.000Z';
  const hour = index === 0 ? 23 : Math.min(index + 1, 23);
  return `2018-10-16T${String(hour).padStart(2, '0')}:00:00.000Z`;
};

const dateOf = (index: number) => {
  if (index === 0) return 'October 15, 2018';
  return index > 23 ? 'October 17, 2018' : 'October 16, 2018';
};

/** Sample figures for a chart without data. */
export const DEFAULT_PRIVACY_DATA = {
  data: values.map((positionValue, index): PerformanceRow => {
    const isLast = index === values.length - 1;
    const y = (positionValue - first) / first;
    return {
      timestamp: timestampOf(index),
      positionValue,
      changeDollars: isLast ? 0 : positionValue - first,
      changePercent: isLast ? 0 : y,
      twrPercent: 0,
      netTransfers: 0,
      y,
      y0: first,
      dateValue: dateOf(index),
      primaryValue: numberFormat.formatAsDollars(positionValue),
    };
  }),
};
