// Faults of the game's own code are logged and the frame goes on.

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

/** Notes what foreign code has thrown, with the place it belongs to. */
export const complain = (where: string, error: unknown) => log.error(`${where}:`, error);

/** Runs foreign code and goes on whatever it throws. */
export function guard<T>(where: () => string, run: () => T): T | undefined {
  try {
    return run();
  } catch (error) {
    complain(where(), error);
    return undefined;
  }
}
