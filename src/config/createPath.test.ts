import { createPath } from './createPath';

test.each([
  ['/group/:containerId/:postId', { containerId: 'abc', postId: 0 }, '/group/abc/0'],
  ['/recipes/:slug', { slug: '../a b?c' }, '/recipes/..%2Fa%20b%3Fc'],
  ['/community/:postId/:post', { post: 7 }, '/community/:postId/7'],
])('%s filled with %o is %s', (route, values, path) => expect(createPath(route, values)).toBe(path));
