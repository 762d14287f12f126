/*
 * Answers two requests: the list of allowances, without their shares, and an estimate worked out
 * from label values in the query. The estimate turns the energy into kilocalories, brings it to
 * one portion, takes off the share of the chosen allowance, and divides what is left over all
 * portions into Zets. Nothing is stored between requests.
 */
import { Hono } from 'hono';
import { type Env, invalid } from '../http';

const kilocaloriesPerZet = 25;
const kilojoulesPerKilocalorie = 4.184;

/** Part of a ready-made product that is Zerofood and costs nothing. */
const allowances = [
  { id: 1, description: 'Beans, peas or lentils', share: 0.3 },
  { id: 2, description: 'Fruit or vegetables', share: 0.15 },
  { id: 3, description: 'Lean meat, poultry or fish', share: 0.35 },
  { id: 4, description: 'Pasta, potatoes or rice', share: 0.4 },
];

const numberFields = ['calories', 'fat', 'carbohydrate', 'sugar', 'protein', 'portionSize'] as const;

export const estimator = new Hono<Env>()
  .get('/ZetsEstimator/Allowances', (c) =>
    c.json({ data: allowances.map(({ id, description }) => ({ id, description })) }),
  )
  .get('/ZetsEstimator/Estimate', (c) => {
    // An empty value must become NaN here, because Number('') is 0 and would pass as a real zero.
    const given = (field: (typeof numberFields)[number]) => Number(c.req.query(field) || Number.NaN);
    const wrong = numberFields.filter((field) => !(given(field) >= 0));
    if (wrong.length > 0) {
      const fields = wrong.map((field) => ({ field, code: `${field}.invalid` }));
      return invalid(c, 'These values must be numbers', fields);
    }
    const isPerPortion = c.req.query('typeOfValue') === 'PerPortion';
    const energy =
      given('calories') / (c.req.query('typeOfCalories') === 'Kj' ? kilojoulesPerKilocalorie : 1);
    const portion = isPerPortion ? energy : (energy * given('portionSize')) / 100;
    const share = allowances.find(({ id }) => String(id) === c.req.query('allowanceId'))?.share ?? 0;
    const portions = Number(c.req.query('numberOfPortions'));
    // 120 kcal left of 200 after a share of 0.4 give 4.8, which rounds to the nearest half: 5.
    const zets = (portion * (1 - share) * portions) / kilocaloriesPerZet;
    return c.json({ data: { zetsPerPortion: Math.round(zets * 2) / 2 } });
  });
