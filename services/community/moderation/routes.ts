/*
 * Takes members' blocks and reports, and lists, adds or lifts their blocks of other members.
 * Handlers look up the subject first, then turn away members acting on themselves, and change the
 * shared community state only after every check has passed. Blocked writings and blocked members
 * are kept in separate lists under the blocking member's id, and the lookups that filter posts and
 * comments read both.
 */
import { type Context, Hono } from 'hono';
import { accountOf } from '../../account/lookUp';
import { done, type Env, entryOf, invalid, memberIn, notFound, page, readBody, refuse } from '../../http';
import type { Store } from '../../state';
import { commentById, postById } from '../posts/lookUp';
import { hasReported, isStaff } from './lookUp';

const writingReasons = [1, 2, 3, 4, 5, 6];
const otherReason = 255;
const memberReasons = [1, 2, 3, 4, 5, otherReason];

/**
 * The set drops a repeat and keeps the first place, so blocking twice changes nothing: [4, 7] with
 * 7 stays [4, 7]. A member without a list yet starts from an empty one.
 */
const withOne = <Item>(items: Item[] | undefined, item: Item) => [...new Set([...(items ?? []), item])];

export function moderationRoutes(store: Store) {
  // The route pattern lets through only "posts" and "comments", so whatever isn't "posts" is a
  // comment. A comment is found together with its post, of which only the comment is needed here.
  const writingIn = (c: Context) =>
    c.req.param('kind') === 'posts'
      ? postById(store, c.req.param('id'))
      : commentById(store, c.req.param('id'))?.comment;
  const isMember = (id: unknown) => entryOf(store.state.community.profiles, id) !== undefined;
  const blockedBy = (c: Context<Env>) => store.state.community.blockedMembers[c.get('memberId')] ?? [];
  const blockAnswer = (id: string) => ({ id, userName: accountOf(store, id).userName });
  const notYourself = (c: Context) => invalid(c, 'Members can only block and report others');

  return new Hono<Env>()
    .post('/v1/:kind{posts|comments}/:id/blocks', (c) => {
      const memberId = c.get('memberId');
      const writing = writingIn(c);
      if (!writing) return notFound(c);
      if (writing.authorId === memberId) return notYourself(c);
      const { blockedWritings } = store.state.community;
      blockedWritings[memberId] = withOne(blockedWritings[memberId], writing.id);
      return done(c);
    })
    .post('/v1/:kind{posts|comments}/:id/reports', (c) => {
      const memberId = c.get('memberId');
      const writing = writingIn(c);
      // A missing reason becomes NaN, which isn't among the known reasons and so is refused below.
      const reportReason = Number(c.req.query('reportReason'));
      if (!writing) return notFound(c);
      if (writing.authorId === memberId) return notYourself(c);
      if (!writingReasons.includes(reportReason)) return invalid(c, 'A report needs its reason');
      // A second report of the same writing is answered like the first but not stored again.
      if (!hasReported(store, memberId, writing.id)) {
        store.state.community.reports.push({ memberId, subjectId: String(writing.id), reportReason });
      }
      return done(c);
    })
    .post('/v1/profile-reports/', async (c) => {
      const memberId = c.get('memberId');
      const body = await readBody(c);
      const [subjectId, reportReason] = [String(body.profileId), Number(body.reportReason)];
      const userDefinedReason = String(body.userDefinedReason ?? '').trim();
      if (!isMember(subjectId)) return notFound(c);
      if (subjectId === memberId) return notYourself(c);
      // The last reason needs the member's own words: 255 with only spaces is refused, because the
      // text was trimmed above, while 3 passes without any.
      if (!memberReasons.includes(reportReason) || (reportReason === otherReason && !userDefinedReason)) {
        return invalid(c, 'A report needs its reason');
      }
      store.state.community.reports.push({ memberId, subjectId, reportReason, userDefinedReason });
      return c.body(null, 201);
    })
    .get('/v1/profile-blocks', (c) => c.json(page(c, blockedBy(c).map(blockAnswer))))
    .get('/v1/profile-blocks/:id', (c) =>
      blockedBy(c).includes(memberIn(c)) ? c.json({ data: blockAnswer(memberIn(c)) }) : notFound(c),
    )
    .post('/v1/profile-blocks/:id', (c) => {
      const [memberId, otherId] = [c.get('memberId'), memberIn(c)];
      if (!isMember(otherId)) return notFound(c);
      if (otherId === memberId) return notYourself(c);
      if (isStaff(store, otherId)) return refuse(c, 403, 'forbidden', 'The club’s staff can’t be blocked');
      const { blockedMembers, following } = store.state.community;
      blockedMembers[memberId] = withOne(blockedBy(c), otherId);
      // A block ends the following in both directions, and lifting it later doesn't bring that
      // back. Someone who followed nobody gets an empty list.
      following[memberId] = following[memberId]?.filter((id) => id !== otherId) ?? [];
      following[otherId] = following[otherId]?.filter((id) => id !== memberId) ?? [];
      return c.body(null, 201);
    })
    .delete('/v1/profile-blocks/:id', (c) => {
      store.state.community.blockedMembers[c.get('memberId')] = blockedBy(c).filter(
        (id) => id !== memberIn(c),
      );
      return done(c);
    });
}
