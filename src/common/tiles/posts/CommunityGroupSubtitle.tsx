/*
 * Names the group a post belongs to, after an introductory phrase or, when trending, alone and in
 * smaller type.
 */
import { StyleSheet, Text } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, fonts } = appTheme;

type CommunityGroupSubtitleProps = { communityGroupName?: string | null; trending?: boolean };

/**
 * A missing name reaches the message as `null`, an empty one as it is.
 */
export const CommunityGroupSubtitle = ({ communityGroupName, trending }: CommunityGroupSubtitleProps) => (
  <Text style={[styles.line, trending && styles.trending]}>
    {!trending && getMessage('communityGroupTitle.postedTo')}
    <Text style={styles.group}>
      {getMessage('communityGroupTitle.group', { GROUP_NAME: communityGroupName ?? null })}
    </Text>
  </Text>
);

/**
 * `group` sets just the font, as nested text inherits its size from the line around it.
 */
const styles = StyleSheet.create({
  line: { ...baseStyle.primaryLightSmall },
  trending: { fontSize: size(2), lineHeight: size(2) },
  group: { fontFamily: fonts.SANS_SERIF_BOLD },
});
