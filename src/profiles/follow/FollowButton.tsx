import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text } from 'react-native';
import { type FollowedMember, followMember, unfollowMember } from '@/common/interactions/followingActions';
import { getMessage } from '@/messages/catalogue';
import { useNativeDriver } from '@/platform/display/animate';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

const SEQUENCE_MS = 1100;
const LARGE = { width: 176, height: 48 };
const TILE = { width: 101, height: 35 };

/** Each state's look, and how the button comes into it. */
const faces = {
  following: {
    label: 'Unfollow',
    color: colors.pink ?? colors.pink200,
    ink: colors.primaryDark,
    wipe: colors.green500,
    wipedAt: 1100,
  },
  notFollowing: {
    label: 'Follow',
    color: colors.brandRed,
    ink: colors.primaryLight,
    wipe: colors.primaryDark,
    wipedAt: 1000,
  },
};
const faceOf = (isFollowing: boolean) => (isFollowing ? faces.following : faces.notFollowing);

const label = ({ label: text, ink }: ReturnType<typeof faceOf>) => (
  <Text maxFontSizeMultiplier={1.2} style={[baseStyle.formal, { color: ink }]}>
    {text}
  </Text>
);

type Props = {
  isFollowing?: boolean;
  userInfo: FollowedMember;
  tileButton?: boolean;
  /** In the preview a press does nothing else. */
  showPreviewAlert?: () => void;
  testID?: string;
};

/** Turns at once, and back again should the service refuse. */
export const FollowButton = ({
  isFollowing = false,
  userInfo,
  tileButton,
  showPreviewAlert,
  testID,
}: Props) => {
  const [clock] = useState(() => new Animated.Value(0));
  const [turningTo, setTurningTo] = useState<boolean>();
  const change = useWrite((follow: boolean) => (follow ? followMember : unfollowMember)(userInfo), {
    reportAs: 'Error following or unfollowing a member',
    onFailed: () => setTurningTo(undefined),
  });

  const isTurning = turningTo !== undefined;
  useEffect(() => {
    if (!isTurning) return;
    const timing = { toValue: SEQUENCE_MS, duration: SEQUENCE_MS, easing: Easing.linear, useNativeDriver };
    const sequence = Animated.timing(clock, timing);
    sequence.start(({ finished }) => finished && setTurningTo(undefined));
    return () => {
      sequence.stop();
      clock.setValue(0);
    };
  }, [isTurning, clock]);

  const shown = turningTo ?? change.pendingWith?.[0] ?? isFollowing;
  const press = () => {
    if (isTurning || change.isPending) return;
    setTurningTo(!isFollowing);
    change.run(!isFollowing);
  };

  const box = tileButton ? TILE : LARGE;
  const next = faceOf(shown);
  const resting = isTurning ? faceOf(!shown) : next;
  const over = (inputRange: number[], outputRange: number[]) =>
    clock.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const wipe = (backgroundColor: string, from: number, to: number) => (
    <Animated.View
      style={[
        styles.layer,
        { backgroundColor, transform: [{ translateX: over([from, to], [-box.width, 0]) }] },
      ]}
    />
  );

  return (
    <Button
      accessibilityRole="checkbox"
      accessibilityState={{ checked: shown, busy: isTurning || change.isPending }}
      accessibilityLabel={getMessage('userProfile.followAccessibility', { USER: userInfo.userName ?? '' })}
      testID={testID}
      hitSlop={tileButton ? size(2) : undefined}
      onPress={showPreviewAlert ?? press}
      backgroundStyle={[styles.face, box, { backgroundColor: resting.color }]}
    >
      {isTurning ? (
        <>
          <Animated.View style={[styles.layer, { opacity: over([0, 200], [1, 0]) }]}>
            {label(resting)}
          </Animated.View>
          {wipe(next.wipe, 0, 300)}
          {wipe(next.color, 900, next.wipedAt)}
          <Animated.View style={[styles.layer, { opacity: over([0, 400, 800, 1000], [0, 1, 1, 0]) }]}>
            <Icon name={iconNames.CHECKMARK} size={size(4)} color={colors.primaryLight} />
          </Animated.View>
          <Animated.View style={[styles.layer, { opacity: over([900, SEQUENCE_MS], [0, 1]) }]}>
            {label(next)}
          </Animated.View>
        </>
      ) : (
        label(resting)
      )}
    </Button>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  face: { ...centred, borderRadius: 2, overflow: 'hidden' },
  layer: { ...StyleSheet.absoluteFill, ...centred },
});
