import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { Emphasis } from '../pageTexts';

const { baseStyle } = appTheme;

const Bullet = ({ children }: { children: ReactNode }) => (
  <View style={styles.line}>
    <Text aria-hidden style={baseStyle.formalOriginal}>
      {'  •  '}
    </Text>
    <Text style={styles.text}>{children}</Text>
  </View>
);

export const Consequences = () => (
  <View style={styles.list}>
    <Bullet>{getMessage('deleteAccount.bulletPoint0')}</Bullet>
    <Bullet>{getMessage('deleteAccount.bulletPoint1')}</Bullet>
    <Bullet>{getMessage('deleteAccount.bulletPoint2')}</Bullet>
    <Bullet>
      {getMessage('deleteAccount.bulletPoint3pt1')}
      <Emphasis id="deleteAccount.online" />
      {getMessage('deleteAccount.bulletPoint3pt2')}
    </Bullet>
    <Bullet>
      {getMessage('deleteAccount.bulletPoint4pt1')}
      <Emphasis id="deleteAccount.group" />
      {getMessage('deleteAccount.bulletPoint4pt2')}
    </Bullet>
  </View>
);

const styles = StyleSheet.create({
  list: { gap: size(2) },
  line: { flexDirection: 'row' },
  text: { ...baseStyle.formalOriginal, flex: 1 },
});
