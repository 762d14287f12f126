import { createElement, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type Message, prepareMessage, type Value } from './format';
import type { ParametersOf } from './parameters';
import { findText, type Texts } from './texts';

export type MessageKey = keyof Texts;

/** A key whose text needs no parameters: what tables of labels hold. */
export type PlainMessageKey = {
  [Key in MessageKey]: Texts[Key] extends `${string}{${string}` ? never : Key;
}[MessageKey];

/** A function stands for its result at the moment the message is shown. */
type TextParam = string | number | boolean | null | (() => string | number);
type RichParam = TextParam | ReactElement;
export type MessageParams = Readonly<Record<string, RichParam | undefined>>;

/** Keys that are only known when running (any `MessageKey`) take any parameters. */
type ParametersFor<Key extends MessageKey, Parameter> = MessageKey extends Key
  ? Readonly<Record<string, Parameter | undefined>>
  : ParametersOf<Texts[Key], Parameter>;

type Arguments<Key extends MessageKey, Parameter> =
  // biome-ignore lint/complexity/noBannedTypes: an empty record means that every parameter may be left out
  {} extends ParametersFor<Key, Parameter>
    ? [parameters?: ParametersFor<Key, Parameter>]
    : [parameters: ParametersFor<Key, Parameter>];

const prepared = new Map<string, Message>();

function findMessage(key: string): Message {
  let message = prepared.get(key);
  if (!message) {
    const text = findText(key);
    if (text === undefined) throw new Error(`No text for "${key}"`);
    message = prepareMessage(text);
    prepared.set(key, message);
  }
  return message;
}

// Private-use characters hold the place of an element while the message is put together.
const PLACE = /\uE000(\d+)\uE001/;

function plainValues(parameters: MessageParams, elements: ReactElement[]): Record<string, Value> {
  const values: Record<string, Value> = {};
  for (const [name, parameter] of Object.entries(parameters)) {
    if (typeof parameter === 'function') values[name] = parameter();
    else if (isValidElement(parameter)) values[name] = `\uE000${elements.push(parameter) - 1}\uE001`;
    else values[name] = parameter;
  }
  return values;
}

function putBack(message: string, elements: ReactElement[]): ReactNode {
  const parts = message.split(PLACE).map((part, index) => (index % 2 ? elements[Number(part)] : part));
  return createElement(Fragment, null, ...parts);
}

/**
 * The text under a key with its parameters filled in. A key without text, or a text that can't take its
 * parameters, gives the key itself. Elements among the parameters appear inside the result.
 */
export function getMessage<Key extends MessageKey>(key: Key, ...args: Arguments<Key, TextParam>): string;
export function getMessage<Key extends MessageKey>(key: Key, ...args: Arguments<Key, RichParam>): ReactNode;
export function getMessage(key: string, parameters: MessageParams = {}): ReactNode {
  try {
    const elements: ReactElement[] = [];
    const message = findMessage(key)(plainValues(parameters, elements));
    return elements.length > 0 ? putBack(String(message), elements) : message;
  } catch (error) {
    console.log(`Error getting locale message: ${error instanceof Error ? error.message : error}`);
    return key;
  }
}

export type GetMessage = typeof getMessage;

/** Also tells whether a text from outside, such as a service's error code, is a key. */
export function hasMessage(key: string): key is MessageKey {
  return findText(key) !== undefined;
}
