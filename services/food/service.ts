import { Hono } from 'hono';
import { type Env, notFound, readBody, refuse } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';
import { bookmarkRoutes } from './bookmarks';
import { dayRoutes } from './days';
import { estimator } from './estimator';
import { foodSearch } from './foodSearch';
import { ownFoodRoutes } from './ownFoods';
import { packageUploads } from './packages';
import { plannedFoodRoutes } from './plannedFoods';
import { plannedRecipeRoutes } from './plannedRecipes';
import { badField, diaryRequests } from './requests';

export function foodService(store: Store) {
  const { diary } = diaryRequests(store);

  const memberRoutes = new Hono<Env>()
    .use('/members/:memberId/*', async (c, next) => {
      if (c.req.param('memberId') !== c.get('memberId')) {
        return refuse(c, 403, 'forbidden', 'Members can only see their own diary');
      }
      await next();
    })
    .route('/members/:memberId', dayRoutes(store))
    .route('/members/:memberId', plannedFoodRoutes(store))
    .route('/members/:memberId', bookmarkRoutes(store))
    .route('/members/:memberId', ownFoodRoutes(store))
    .route('/members/:memberId', plannedRecipeRoutes(store));

  const v1 = new Hono<Env>()
    .use(signedIn(store))
    .get('/mealcategories/:memberId', (c) => c.json(diary(c).mealCategories))
    .patch('/mealcategories/memberId/:memberId', async (c) => {
      const { mealCategoryId, name } = await readBody(c);
      const meal = diary(c).mealCategories.find(({ id }) => id === Number(mealCategoryId));
      if (!meal) return notFound(c);
      if (typeof name !== 'string' || !name.trim()) return badField(c, 'name', 'A name is required');
      meal.name = name.trim();
      return c.json(meal);
    })
    .route('/', foodSearch)
    .route('/', memberRoutes)
    .route('/', estimator)
    .route('/', packageUploads(store));

  return new Hono().route('/v1', v1);
}
