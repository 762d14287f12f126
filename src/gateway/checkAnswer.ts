import * as v from 'valibot';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { GatewayError } from './GatewayError';

type Issues = readonly v.BaseIssue<unknown>[];

/** Where, and what was expected. Never what came: that is the member's. */
const describe = (issues: Issues, field?: string) =>
  issues.map((issue) => {
    const place = [field, v.getDotPath(issue)].filter(Boolean).join('.');
    return `${place || 'the whole'} is not ${issue.expected ?? 'readable'}`;
  });

const gaps = new WeakMap<object, number[]>();
/** Of the answer being checked; a check runs in one go. */
let oddRows: string[] = [];
let oddFields: string[] = [];

/** The positions at which a feed's odd rows stood: the service goes on counting them. */
export const gapsOf = (rows: unknown[]): number[] => gaps.get(rows) ?? [];

export const noteGaps = <T>(kept: T[], results: { issues?: Issues }[]): T[] => {
  gaps.set(
    kept,
    results.flatMap(({ issues }, position) => (issues ? [position] : [])),
  );
  oddRows.push(...results.flatMap(({ issues = [] }) => describe(issues)));
  return kept;
};

export const noteOddField = (name: string, issues: Issues) => {
  oddFields.push(...describe(issues, name));
};

const report = (errorMessage: string, faults: string[]) =>
  captureErrorReport({
    errorMessage,
    errorObject: new Error(`${errorMessage}: ${[...new Set(faults)].join('; ')}`),
  });

/** The one place where an answer becomes trusted. Reports go by the request's `name`, as its path holds ids. */
export const checkAnswer = <S extends v.GenericSchema>(
  schema: S,
  body: unknown,
  { name, ...request }: { name: string; method: string; url: string },
): v.InferOutput<S> => {
  oddRows = [];
  oddFields = [];
  const result = v.safeParse(schema, body, { abortEarly: true });
  if (!result.success) {
    report(`Malformed answer to ${name}`, [...describe(result.issues), ...oddRows, ...oddFields]);
    throw new GatewayError('The answer could not be read', request, undefined, 'malformed');
  }
  if (oddRows.length > 0) report(`Rows left out of the answer to ${name}`, oddRows);
  if (oddFields.length > 0) report(`Fields left out of the answer to ${name}`, oddFields);
  return result.output;
};
