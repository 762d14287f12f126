// All that the app knows of the outside service that suggests addresses.
import { CONFIG } from '@/config/buildConfig';
import { checkAnswer } from '@/gateway/checkAnswer';
import { GatewayClient } from '@/gateway/GatewayClient';
import * as s from '@/gateway/schema';

const suggestionSchema = s.record({ description: s.text, place_id: s.text });
export type Suggestion = s.Infer<typeof suggestionSchema>;

const componentSchema = s.record({ long_name: s.text, short_name: s.text, types: s.list(s.text) });
const detailsSchema = s.record({}, { address_components: s.list(componentSchema) });
export type PlaceDetails = s.Infer<typeof detailsSchema>;

/** Undefined for any failure: the address can always be typed instead. */
const ask = async <T>(what: string, query: object, answer: s.Schema<T>): Promise<T | undefined> => {
  if (!CONFIG.googlePlaces) return undefined;
  const { host, apiKey } = CONFIG.googlePlaces;
  const url = `/maps/api/place/${what}/json`;
  return new GatewayClient({ baseURL: host })
    .get(url, { ...query, key: apiKey, language: 'en' })
    .then((body) => checkAnswer(answer, body, { name: url, method: 'get', url }))
    .catch(() => undefined);
};

export const suggestPlaces = async (input: string): Promise<Suggestion[]> => {
  const query = { input, types: 'geocode', components: 'country:gb|country:ie' };
  return (
    (await ask('autocomplete', query, s.record({}, { predictions: s.feed(suggestionSchema) })))
      ?.predictions ?? []
  );
};

export const getPlaceDetails = async (place_id: string): Promise<PlaceDetails> => {
  const query = { place_id, fields: 'address_component' };
  return (await ask('details', query, s.record({}, { result: detailsSchema })))?.result ?? {};
};

const fieldsByType = {
  postal_code: 'zip',
  country: 'country',
  street_number: 'addressLine1',
  route: 'addressLine2',
  locality: 'addressLine3',
  postal_town: 'city',
  administrative_area_level_2: 'county',
};

/** The fields that a place can fill. */
export const lookedUpFields = Object.values(fieldsByType);

export const addressOf = ({ address_components = [] }: PlaceDetails): [field: string, value: string][] =>
  Object.entries(fieldsByType).flatMap(([type, field]) => {
    const part = address_components.find(({ types }) => types.includes(type));
    return part ? [[field, type === 'country' ? part.short_name : part.long_name]] : [];
  });
