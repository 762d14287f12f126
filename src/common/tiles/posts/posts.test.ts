import { openAppAs } from '@tests/harness';
import { getDefaultApiEntityTransform } from '@/gateway/apiGetEntity';
import { imageInputRestFormatter } from './imageInputRestFormatter';
import {
  decodeMentionsForEditPost,
  decodeMentionsInPost,
  encodeMentionsInPost,
  getMentionMatchesFromPost,
} from './mentionCodec';
import { addCommunityGroupEntitiesFromPosts, transformCommunityPost } from './postGroups';

const members = [
  { id: 12, userName: 'ann' },
  { id: 123, userName: 'anna' },
  { id: 42, userName: 'jo.n' },
  { id: 7, userName: 'HalvoraMember7' },
  { id: 8, userName: '' },
  { id: 9, userName: '<b>$&' },
  { userName: 'nobody' },
];

test.each([
  ['Well done @jo.n! Again, @jo.n.', 'Well done <@!42>! Again, <@!42>.'],
  ['@anna and @ann', '<@!123> and <@!12>'],
  ['Thanks @jo.n.Without @ann.b, no', 'Thanks <@!42>.Without @ann.b, no'],
  ['@annabel @ann_b @joan @nobody me@ann.org @ 5', '@annabel @ann_b @joan @nobody me@ann.org @ 5'],
  ['', ''],
])('"%s" is stored as "%s"', (typed, stored) => {
  expect(encodeMentionsInPost(typed, members)).toBe(stored);
});

test.each([
  ['<@!123> <@!12>', "<a href='profiles/123'>@anna</a> <a href='profiles/12'>@ann</a>", '<@!anna> <@!ann>'],
  ['<@!7><@!7>', '@HalvoraMember7@HalvoraMember7', '<@!HalvoraMember7><@!HalvoraMember7>'],
  ['<@!99> <@!8>', '<@!99> <@!8>', '<@!99> <@!8>'],
  ['<@!9>', "<a href='profiles/9'>@&lt;b&gt;$&amp;</a>", '<@!<b>$&>'],
  [undefined, undefined, undefined],
])('"%s" is shown as "%s" and edited as "%s"', (stored, shown, edited) => {
  const matches = getMentionMatchesFromPost(stored);
  expect(decodeMentionsInPost(stored, matches, members)).toBe(shown);
  expect(decodeMentionsForEditPost(stored, matches, members)).toBe(edited);
});

test.each([
  [[], undefined],
  [[{ data: 'data:image/png;base64,AAAA' }, { data: 'BBBB' }], { type: 0, content: 'AAAA' }],
  [[{ data: 'https://club.test/a.webp' }], { type: 0, content: 'https://club.test/a.webp' }],
])('the pictures %j are sent as %j', (images, media) => {
  expect(imageInputRestFormatter(images)).toEqual(media);
});

test('a post keeps the id of its group, which is stored on its own', async () => {
  const { store } = await openAppAs('online');
  const posts = [{ id: 1 }, { id: 2, communityGroup: { id: 5, name: 'Walkers' } }];
  store.dispatch(addCommunityGroupEntitiesFromPosts(posts, getDefaultApiEntityTransform('/posts', 'GET')));

  expect(posts.map(transformCommunityPost)).toStrictEqual([{ id: 1 }, { id: 2, communityGroupId: 5 }]);
  expect(store.getState().entities.communityGroup).toMatchObject({
    5: { name: 'Walkers', _source: { path: '/posts' } },
  });
});
