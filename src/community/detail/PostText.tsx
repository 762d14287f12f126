import { StyleSheet } from 'react-native';
import type { CommunityPost } from '@/common/tiles/posts/records';
import { CONFIG } from '@/config/buildConfig';
import { createPath } from '@/config/createPath';
import { webRoutes } from '@/config/webRoutes';
import { getMessage } from '@/messages/catalogue';
import { openURL } from '@/navigation/links/openURL';
import { IconLabelButton } from '@/ui/buttons/IconLabelButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { MemberText } from './MemberText';

export const PostText = ({ post }: { post: CommunityPost }) => {
  const { id, containerId = '', mentions, deletionInfo } = post;
  const body = post.text || post.description;
  if (body) return <MemberText text={body} mentions={deletionInfo ? undefined : mentions} />;
  if (post._type !== 'WeighInPost')
    return <LocaleText id="communityDetail.deletedText" style={styles.gone} />;

  const path = createPath(webRoutes.MY_HALVORA_GROUP_DETAIL, { containerId, postId: id });
  return (
    <IconLabelButton
      icon={iconNames.COMMENT_BORDER}
      label={getMessage('communityDetail.goToMyHalvoraGroup')}
      showArrow
      onPress={() => openURL(`${CONFIG.web?.member?.host ?? ''}${path}`)}
    />
  );
};

const styles = StyleSheet.create({ gone: { ...appTheme.baseStyle.primaryOriginal, padding: size(4) } });
