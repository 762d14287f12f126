/*
 * Shows a sync button that turns a burst of presses into one call and animates while a sync runs.
 * The plain button gets its state as props; the container feeds it the network state, a busy flag
 * and the function to run. A press while connected only starts a timer, and the sync begins when
 * that runs out. The running sync then comes back as isSyncing, which disables the button.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { AnimationPlayer } from '@/platform/media/AnimationPlayer';
import { useAppSelector } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import { useWrite } from '@/ui/loading/useWrite';
import { showNoNetworkOverlay } from '@/ui/network/showNoNetworkOverlay';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { syncActivities } from '@/wearables/sync/syncActivities';

const { animations, baseStyle, colors } = appTheme;

/** Presses closer together than this count once. */
const BURST_MS = 500;

type SyncButtonProps = { isConnected: boolean; isSyncing: boolean; syncActivities: () => void };

export const SyncButton = ({ isConnected, isSyncing, syncActivities }: SyncButtonProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const wait = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Unmounting within the wait drops the sync that was about to start.
  useEffect(() => () => clearTimeout(wait.current), []);
  const press = () => {
    // Each press restarts the wait: taps at 0, 400 and 800 ms give one call at 1300 ms. Clearing
    // comes before the connection check, so a press made offline also cancels a sync still waiting
    // from before.
    clearTimeout(wait.current);
    if (isConnected) wait.current = setTimeout(syncActivities, BURST_MS);
    else showNoNetworkOverlay();
  };

  // While offline, a sync under way keeps the button disabled and busy, but the arrows rest and
  // the plain text shows.
  const isMoving = isSyncing && isConnected;
  return (
    <Button
      isRepeatable
      disabled={isSyncing}
      accessibilityLabel={getMessage('syncButton.sync')}
      accessibilityState={{ busy: isSyncing }}
      onPress={press}
      style={styles.button}
      backgroundStyle={styles.face}
    >
      <AnimationPlayer source={animations.syncButton} isPlaying={isMoving} loop style={styles.arrows} />
      <Text style={styles.text}>{getMessage(isMoving ? 'syncButton.syncing' : 'syncButton.sync')}</Text>
    </Button>
  );
};

export const SyncButtonContainer = () => {
  // A sync that sends nothing has no banner of its own, and a tap must not just do nothing.
  const sync = useWrite(syncActivities, { failsIf: (sent) => sent === null });
  // An import id in the store keeps the button busy even when the write started here is no longer
  // pending.
  const isImporting = useAppSelector(({ activityImports }) => Boolean(activityImports.activityImportId));
  return (
    <SyncButton
      isConnected={useAppSelector(({ network }) => network.isConnected)}
      isSyncing={isImporting || sync.isPending}
      syncActivities={sync.run}
    />
  );
};

const styles = StyleSheet.create({
  // Above the wide touch area of the options button beside it.
  button: { marginLeft: 'auto', marginRight: size(5), zIndex: 1 },
  face: { alignItems: 'center', minWidth: size(12) },
  arrows: { width: size(8), height: size(8) },
  text: { ...baseStyle.formalLight, marginTop: -size(2), paddingBottom: size(1), color: colors.brandRed },
});
