import { StyleSheet, Text, View } from 'react-native';
import type { CommunityGroup } from '@/common/tiles/posts/records';
import { LocaleText } from '@/ui/controls/LocaleText';
import { ImageView } from '@/ui/pictures/ImageView';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { getRoundedMembersCount } from './getRoundedMembersCount';

const { baseStyle, colors } = appTheme;

export const GroupTitle = ({ group: { icon, name, hasJoined, membersCount } }: { group: CommunityGroup }) => (
  <View style={styles.row}>
    <ImageView source={{ uri: icon }} style={circle(size(hasJoined ? 12 : 14))} />
    <View style={styles.texts}>
      <Text accessibilityRole="header" style={hasJoined ? baseStyle.details : baseStyle.primaryElegantSmall}>
        {name}
      </Text>
      {membersCount !== undefined && (
        <LocaleText
          id="communityGroup.groupMembers"
          params={{ AMOUNT: getRoundedMembersCount(membersCount) }}
          style={styles.count}
        />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(3), padding: size(4) },
  texts: { flex: 1 },
  count: { ...baseStyle.primaryFootnoteLight, color: colors.darkTone56 },
});
