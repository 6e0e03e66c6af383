import { readFileSync } from 'node:fs';

export interface Count {
  passed: number;
  failed: number;
  skipped: number;
}

/** The parts of the two runners' JSON reports that are read here. */
interface JestReport {
  numPassedTests: number;
  numFailedTests: number;
  numPendingTests: number;
  /** Files that could not even be loaded. */
  numRuntimeErrorTestSuites: number;
}
interface PlaywrightReport {
  stats: { expected: number; unexpected: number; flaky: number; skipped: number };
  /** What went wrong outside of any test. */
  errors: unknown[];
}

export const countOf = (report: JestReport | PlaywrightReport): Count =>
  'stats' in report
    ? {
        passed: report.stats.expected + report.stats.flaky,
        failed: report.stats.unexpected + report.errors.length,
        skipped: report.stats.skipped,
      }
    : {
        passed: report.numPassedTests,
        failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
        skipped: report.numPendingTests,
      };

/** Adds the reports up; a runner that left none counts as one failure. */
export function countAll(files: string[]): Count {
  const counts = files.map((file) => {
    try {
      return countOf(JSON.parse(readFileSync(file, 'utf8')) as JestReport | PlaywrightReport);
    } catch {
      return { passed: 0, failed: 1, skipped: 0 };
    }
  });
  const sum = (key: keyof Count) => counts.reduce((total, count) => total + count[key], 0);
  return { passed: sum('passed'), failed: sum('failed'), skipped: sum('skipped') };
}
