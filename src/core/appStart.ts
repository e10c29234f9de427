import { useEffect, useRef } from 'react';

import { useReportAppStartTimingMutation } from '../graphql/generated/operations';
import { appStartMetricLogger } from './reporting/loggers';

let startTime: number | undefined;
let reported = false;

/** Records the start of the launch. */
export const initAppStartTiming = () => {
  if (startTime !== undefined) {
    appStartMetricLogger.error('App init time has already been reported - can not re-init');
    return;
  }
  startTime = Date.now();
};

/** Time at which the launch began. Only the first call gets it. */
export const reportAppStartTiming = () => {
  if (startTime === undefined) {
    appStartMetricLogger.error('attempting to report app init time before it has been set');
    return undefined;
  }
  if (reported) {
    appStartMetricLogger.debug('attempting to re-report app init time');
    return undefined;
  }
  reported = true;
  return startTime;
};

interface Options {
  metricSuffix: string;
  shouldReport: boolean;
}

/** Reports once per launch how long it took until this screen was rendered. */
export const useReportAppStartTiming = ({ metricSuffix, shouldReport }: Options) => {
  const [report] = useReportAppStartTimingMutation();
  const isSent = useRef(false);

  useEffect(() => {
    if (!shouldReport || isSent.current) return;
    isSent.current = true;
    const appInitStartTime = reportAppStartTiming();
    if (appInitStartTime === undefined) return;
    const appInitEndTime = Date.now();
    const duration = appInitEndTime - appInitStartTime;
    appStartMetricLogger.log('Reporting app start time', {
      metricSuffix,
      appInitStartTime,
      appInitEndTime,
      duration,
    });
    report({ variables: { metricName: `app_start.${metricSuffix}`, duration } }).catch(() => {});
  }, [shouldReport, metricSuffix, report]);
};
