import { members, type Roads, signIn } from '../road';
import { openCommunity } from './community';

export default {
  'A member joins a group and leaves it': async (phone) => {
    await openCommunity(phone);
    await phone.press('CommunityDiscoverGroups');
    await phone.press('discoverGroup-first-steps');
    await phone.press('CommunityJoinGroup');
    await phone.see('Most recent');
    await phone.press('PageHeaderOptionsButton');
    await phone.press('CommunityGroupLeave');
    await phone.see('CommunityJoinGroup');
  },

  'A member changes biography, cover and avatar': async (phone) => {
    await signIn(phone, members.online);
    await phone.press('ProfileAvatar');
    await phone.press('PageHeaderEditUserProfileButton');
    await phone.press('EditUsernameBioButton');
    await phone.press('Edit cover photo.');
    await phone.press('Select cover photo 6');
    await phone.press('Save');
    await phone.press('Edit profile picture');
    await phone.press('Pictures');
    await phone.press('Save');
    await phone.type('EditBiographyField', 'Hello');
    await phone.press('Save');
    await phone.press('Continue');
    await phone.see(['ProfileBiography', 'Hello']);
  },

  'A member finds the bookmarks under More': async (phone) => {
    await signIn(phone, members.online);
    await phone.press('MoreTab');
    await phone.press('BookmarksButton');
    await phone.see('Vittara essentials');
    await phone.back();
    await phone.see('Online member events');
  },

  'A member reports and blocks somebody whom they follow': async (phone) => {
    await signIn(phone, members.online);
    await phone.press('ProfileAvatar');
    await phone.press('MyFollowingTab');
    await phone.press('SoupSeasonSue');
    await phone.press('PageHeaderOptionsButton');
    await phone.press('ReportInteraction');
    await phone.press('Self-promotion');
    await phone.press('Report and block');
    await phone.press('ConfirmAlert');
    await phone.press('OK, thanks');
    await phone.see('ProfileAvatar');
  },
} satisfies Roads;
