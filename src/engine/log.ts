// Logging. Errors in the game's own code are logged, and the frame continues.

export interface Log {
  error(...what: unknown[]): void;
  warn(...what: unknown[]): void;
  info(...what: unknown[]): void;
}

let target: Log = console;

export const log: Log = {
  error: (...what) => target.error(...what),
  warn: (...what) => target.warn(...what),
  info: (...what) => target.info(...what),
};

export function useLog(next: Log) {
  target = next;
}

/** Logs an error that a callback has thrown, and where. */
export const complain = (where: string, error: unknown) => log.error(`${where}:`, error);

/** Runs a callback and logs whatever it throws. Returns undefined after an error. */
export function guard<T>(where: () => string, run: () => T): T | undefined {
  try {
    return run();
  } catch (error) {
    complain(where(), error);
    return undefined;
  }
}
