import { screenIds } from '@/config/screenIds';
import { members, type Roads, signIn } from '../road';
import { openCommunity } from './community';

export default {
  'A member joins a group, reads a post and leaves it': async (phone) => {
    await openCommunity(phone);
    await phone.press('CommunityDiscoverGroups');
    await phone.press('discoverGroup-first-steps');
    await phone.press('CommunityJoinGroup');
    await phone.see('Most recent');
    await phone.press('GroupPost1');
    await phone.see('PostAuthor');
    await phone.back();
    await phone.press('PageHeaderOptionsButton');
    await phone.press('CommunityGroupLeave');
    await phone.see('CommunityJoinGroup');
  },

  'A member changes biography, cover and avatar; its notice waits on its own tab': async (phone, club) => {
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
    club.hold('/profile');
    await phone.press('Save');
    await phone.press('PlannerTab');
    await club.heal();
    await phone.press('ElantoOptionsMenu');
    await phone.press('Reset your plan');
    await phone.press('Reset my plan');
    await phone.press('HomeTab');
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

  'A member blocks somebody': async (phone) => {
    await signIn(phone, members.online);
    await phone.press('ProfileAvatar');
    await phone.press('MyFollowingTab');
    await phone.press('SoupSeasonSue');
    await phone.press('PageHeaderOptionsButton');
    await phone.press('BlockInteraction');
    await phone.press(/^Block$/);
    await phone.press('ConfirmAlert');
    await phone.see('This member has been blocked');
    await phone.press('OK, thanks');
    await phone.see('ProfileAvatar');
  },

  'A member sees their profile as others do': async (phone) => {
    await signIn(phone, members.online);
    await phone.press('MoreTab');
    await phone.press('SettingsButton');
    await phone.press('ProfilePreviewButton');
    await phone.see('OwenInTheKitchen');
    await phone.press('Follow');
    await phone.see('This link doesn’t work in preview mode.');
  },

  'The page for a member who has gone works as a screen of its own, which nothing opens': async (phone) => {
    await signIn(phone, members.online);
    await phone.open('goToPage', screenIds.INACTIVE_MEMBER);
    await phone.see('This member is no longer available.');
    await phone.press('PageHeaderBackButton');
    await phone.see('HomeTab');
  },
} satisfies Roads;
