import { Hono } from 'hono';
import { page } from '../../http';

// Nobody has begun an award yet.
export const activityGoalRoutes = new Hono().get('/v1/activity-goals', (c) => c.json(page(c, [])));
