/*
 * Lists the cover photos and gives out single ones by id. The records are built anew for each
 * request, from a fixed list of names, because the image records need the request's context. Both
 * routes use the same builder, so a cover looks the same in the list and alone.
 */
import { type Context, Hono } from 'hono';
import type { CoverPhoto } from '@/common/search/records';
import { notFound, page } from '../http';
import { imageRecord, picturePath } from '../media/pictures';

/** A cover's id is its place here, from 1. */
const covers = [
  'autumn',
  'berries',
  'citrus',
  'flowers',
  'garden',
  'harbour',
  'meadow',
  'on-the-move',
  'stars',
  'teatime',
  'vegetables',
  'winter',
];

/**
 * One name gives the id, the file and the words for the picture: 'on-the-move' is eighth, so it
 * becomes id "8", picture cover-on-the-move and the text "on the move". A name put in the middle
 * of the list would shift the ids after it.
 */
const coverPhotos = (c: Context): CoverPhoto[] =>
  covers.map((name, index) => ({
    id: String(index + 1),
    image: imageRecord(c, picturePath(`cover-${name}`), name.replaceAll('-', ' ')),
  }));

export const coverPhotoRoutes = new Hono()
  .get('/v2/cover-photos', (c) => c.json(page(c, coverPhotos(c))))
  .get('/v2/cover-photos/:id', (c) => {
    // Ids are compared as strings, so "8" is found and "08" is not.
    const data = coverPhotos(c).find(({ id }) => id === c.req.param('id'));
    return data ? c.json({ data }) : notFound(c);
  });
