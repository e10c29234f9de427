import { errorReporter } from '../../platform/errorReporter';
import { serializeErrors } from '../../utils/serializeErrors';
import { LOGGER_ENV } from '../config/config';
import { isExpectedError } from './isExpectedError';

export interface LoggerConfig {
  name: string;
  mute: boolean;
}

type LogLevel = 'info' | 'warn' | 'error' | 'debug' | 'log';

export class Logger {
  static LOG_LEVEL_CONVERSION = {
    info: 'info',
    warn: 'warning',
    error: 'error',
    debug: 'debug',
    log: 'info',
  } as const;

  /** Receives every log call in every environment. Loggers don't write to the console themselves. */
  static listener: (logger: Logger, level: LogLevel, text: string, values: unknown[]) => void = () => {};

  static createLogger(config: LoggerConfig) {
    return new Logger(config);
  }

  private config: LoggerConfig;

  constructor(config: LoggerConfig) {
    this.config = config;
  }

  createChildLogger(name: string) {
    return new Logger({ ...this.config, name: `${this.config.name}::${name}` });
  }

  log(message: unknown, ...values: unknown[]) {
    this.write('log', message, values);
  }

  info(message: unknown, ...values: unknown[]) {
    this.write('info', message, values);
  }

  debug(message: unknown, ...values: unknown[]) {
    this.write('debug', message, values);
  }

  warn(message: unknown, ...values: unknown[]) {
    this.write('warn', message, values);
  }

  /** Logs at level "info" if one of the values is an error that needs no report. */
  error(message: unknown, ...values: unknown[]) {
    this.write(values.some(isExpectedError) ? 'info' : 'error', message, values);
  }

  /** Sent to the error reporter from every environment. */
  logRemoteEvent(message: string) {
    errorReporter.captureMessage(message);
  }

  setUserContext(id: string, email: string) {
    if (LOGGER_ENV === 'prod') errorReporter.setUser({ id, email });
  }

  private write(logLevel: LogLevel, message: unknown, values: unknown[]) {
    if (this.config.mute) return;
    const level = Logger.LOG_LEVEL_CONVERSION[logLevel];
    const text = `Velor::${level[0]!.toUpperCase()}${level.slice(1)}::${this.config.name}: ${String(message)}`;
    Logger.listener(this, logLevel, text, values);
    if (LOGGER_ENV !== 'prod') return;
    if (level === 'error') errorReporter.captureException(text, { tags: { fromLogger: true } });
    else {
      // Errors from libraries can contain whole responses.
      errorReporter.addBreadcrumb({ message: text, level, data: { data: serializeErrors(values) } });
    }
  }
}
