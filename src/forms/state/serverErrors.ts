import type { FieldMessage } from '@/ui/inputs/fieldProps';
import type { FieldErrors } from './enhancedFormActionTypes';

/** One refused field. Without a message its code is the message key. */
export type ServerFieldError = { field?: string; message?: FieldMessage; code?: string };

/** What every service says about a refused request. */
export type ServerErrorBody = { message?: FieldMessage; code?: string; fields?: ServerFieldError[] };

type ApiError = { response: { data: { error: ServerErrorBody } } };

export const isApiError = (failure: unknown): failure is ApiError => {
  const body = (failure as Partial<ApiError> | null | undefined)?.response?.data?.error;
  return Boolean(body?.fields?.length || body?.message);
};

export type TransformFieldName = (serverField: string) => string;

export const sameName: TransformFieldName = (field) => field;

export const fieldErrorsOf = (fields: ServerFieldError[], transform: TransformFieldName): FieldErrors =>
  Object.fromEntries(
    fields.flatMap(({ field, message, code }) => (field ? [[transform(field), { message, code }]] : [])),
  );
