import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { accountService } from './account/service';
import { activityService } from './activity/service';
import { analyticsService } from './analytics/service';
import { betaFeatureService } from './betaFeature/service';
import { chatService } from './chat/service';
import { communityService } from './community/service';
import { contentService } from './content/service';
import { controlDoor } from './control';
import { foodService } from './food/service';
import { groupAccountService } from './groupAccount/service';
import { notFound, refuse } from './http';
import { identityService } from './identity/service';
import { learningService } from './learning/service';
import { mediaService } from './media/service';
import { messageService } from './message/service';
import { migrationService } from './migration/service';
import { paymentService } from './payment/service';
import { placesService } from './places/service';
import { pushService } from './push/service';
import { quizService } from './quiz/service';
import { shopService } from './shop/service';
import { webSites } from './sites';
import type { Store } from './state';
import { fitbitService } from './trackers/fitbit';
import { googleFitService } from './trackers/googleFit';
import { videoService } from './video/service';

export function createApp(store: Store) {
  const control = controlDoor(store);

  return new Hono()
    .route('/control', control.routes)
    .use(
      cors({
        origin: (origin) => origin,
        credentials: true,
        allowMethods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
        allowHeaders: [
          'Accept',
          'Authorization',
          'Content-Type',
          'X-XSRF-Token',
          'X-Requested-With',
          'X-SignalR-User-Agent',
        ],
        maxAge: 600,
      }),
    )
    .use(control.applyFaults)
    .use(async (c, next) => {
      await next();
      if (c.req.method !== 'GET' && c.req.method !== 'HEAD') store.save();
    })
    .route('/identity', identityService(store))
    .route('/account', accountService(store))
    .route('/group-account', groupAccountService(store))
    .route('/community', communityService(store))
    .route('/message', messageService(store))
    .route('/push', pushService(store))
    .route('/content', contentService(store))
    .route('/food', foodService(store))
    .route('/activity', activityService(store))
    .route('/betafeature', betaFeatureService(store))
    .route('/fitbit', fitbitService(store))
    .route('/google', googleFitService(store))
    .route('/learning-content', learningService(store))
    .route('/chat', chatService(store))
    .route('/shop', shopService(store))
    .route('/payment', paymentService(store))
    .route('/analytics', analyticsService(store))
    .route('/migration', migrationService(store))
    .route('/places', placesService)
    .route('/quiz', quizService)
    .route('/video', videoService(store))
    .route('/', webSites(store))
    .route('/', mediaService(store))
    .notFound((c) => notFound(c, `Nothing answers ${c.req.method} ${new URL(c.req.url).pathname}`))
    .onError((error, c) => {
      console.error(error);
      return refuse(c, 500, 'server-error', 'Something went wrong on our side');
    });
}
