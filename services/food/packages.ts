/*
 * Tracks an upload through its steps in the shared store, under the correlation id the client
 * chose. Start creates the record, image requests count up, and complete closes it once there is
 * at least one picture. After that the upload takes no more requests.
 */
import type { Context } from 'hono';
import { Hono } from 'hono';
import { done, type Env, invalid, notFound, readBody } from '../http';
import type { Store } from '../state';

/** Photos of a package that the club does not know yet: a start, the pictures, an end. */
export function packageUploads(store: Store) {
  // Gives the upload only to the member who started it and only while it is open. Unknown, foreign
  // and finished uploads look the same to the caller: undefined, answered as not found.
  const begun = (c: Context<Env>, correlationId: unknown) => {
    const upload = store.state.food.packages[String(correlationId)];
    return upload?.memberId === c.get('memberId') && !upload.isComplete ? upload : undefined;
  };

  return new Hono<Env>()
    .post('/packageupload/start', async (c) => {
      const { correlationId, barcodeNumber, comment } = await readBody(c);
      // An id that is taken, by whichever member and even for a finished upload, can't start
      // again, so a record is not overwritten.
      if (typeof correlationId !== 'string' || store.state.food.packages[correlationId]) {
        return invalid(c, 'A new correlation id is required');
      }
      store.state.food.packages[correlationId] = {
        memberId: c.get('memberId'),
        ...(barcodeNumber === undefined ? {} : { barcodeNumber: String(barcodeNumber) }),
        comment: String(comment ?? ''),
        images: 0,
        isComplete: false,
      };
      return done(c);
    })
    .post('/packageupload/image', async (c) => {
      const { correlationId, imageData } = await readBody(c);
      const upload = begun(c, correlationId);
      if (!upload) return notFound(c);
      if (!/^data:image\/(jpeg|png);base64,./.test(String(imageData))) {
        return invalid(c, 'A picture is required');
      }
      upload.images += 1;
      return done(c);
    })
    .post('/packageupload/complete', async (c) => {
      const upload = begun(c, (await readBody(c)).correlationId);
      if (!upload) return notFound(c);
      if (upload.images === 0) return invalid(c, 'A picture is required');
      upload.isComplete = true;
      return done(c);
    });
}
