/*
 * Answers address searches from a small fixed list. `places` is worked out once on loading, by
 * combining each street with three house numbers. Autocomplete filters it by country and words and
 * hands out ids, and the details route takes such an id and returns the address in parts. A
 * request without a `key` is turned down before it reaches either route.
 */
import { Hono } from 'hono';

type Street = [
  route: string,
  locality: string,
  town: string,
  county: string,
  postcode: string,
  country: 'GB' | 'IE',
];

const streets: Street[] = [
  ['Mill Lane', '', 'Castleford', 'West Yorkshire', 'WF10 1AA', 'GB'],
  ['Millers Walk', 'Sandsend', 'Whitby', 'North Yorkshire', 'YO21 3SU', 'GB'],
  ['Harbour Road', '', 'Whitby', 'North Yorkshire', 'YO21 1DN', 'GB'],
  ['Northgate', '', 'Halifax', 'West Yorkshire', 'HX1 1UN', 'GB'],
  ['High Street', 'Old Town', 'Edinburgh', 'Midlothian', 'EH1 1SR', 'GB'],
  ['Station Road', 'Llanishen', 'Cardiff', 'South Glamorgan', 'CF14 5LS', 'GB'],
  ['Church Street', 'Ballymore', '', 'County Westmeath', 'N91 X2P4', 'IE'],
];

const countries = { GB: 'United Kingdom', IE: 'Ireland' };

/**
 * Seven streets with three numbers make 21 places. The id holds the street's index, so a street
 * added anywhere but at the end shifts the ids after it. Parts left empty are dropped from both
 * the description and the components. The county is a component but not in the description, so
 * searching for it finds nothing.
 */
const places = streets.flatMap(([route, locality, town, county, postcode, country], index) =>
  ['12', '3', '47'].map((number) => ({
    place_id: `place-${index}-${number}`,
    description: [`${number} ${route}`, locality, town, postcode, countries[country]]
      .filter(Boolean)
      .join(', '),
    country: `country:${country.toLowerCase()}`,
    address_components: Object.entries({
      street_number: number,
      route,
      locality,
      postal_town: town,
      administrative_area_level_2: county,
      country: countries[country],
      postal_code: postcode,
    })
      .filter(([, name]) => name)
      .map(([type, name]) => ({
        long_name: name,
        short_name: type === 'country' ? country : name,
        types: [type],
      })),
  })),
);

const MOST_SUGGESTIONS = 5;

/** The outside address look-up, which tells even its refusals with status 200. */
export const placesService = new Hono()
  .use(async (c, next) => (c.req.query('key') ? next() : c.json({ status: 'REQUEST_DENIED' })))
  .get('/maps/api/place/autocomplete/json', (c) => {
    const { input = '', components } = c.req.query();
    // Each word must occur somewhere in the description, in any order: '12 mill' finds number 12
    // in both Mill Lane and Millers Walk. A trailing comma leaves an empty word, which matches
    // everything.
    const words = input.toLowerCase().split(/[\s,]+/);
    // `components` looks like 'country:gb|country:ie'. When it is missing, the `?? true` lets
    // every country through.
    const predictions = places
      .filter(({ country }) => components?.split('|').includes(country) ?? true)
      .filter(({ description }) => words.every((word) => description.toLowerCase().includes(word)))
      .slice(0, MOST_SUGGESTIONS)
      .map(({ place_id, description }) => ({ place_id, description }));
    return c.json({ status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions });
  })
  .get('/maps/api/place/details/json', (c) => {
    const place = places.find(({ place_id }) => place_id === c.req.query('place_id'));
    return c.json(
      place
        ? { status: 'OK', result: { address_components: place.address_components } }
        : { status: 'NOT_FOUND' },
    );
  });
