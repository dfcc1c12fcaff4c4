import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { DevPasswordModal, type DevPasswordModalHandle } from '@/app/ui/developer/DevPasswordModal';
import { advanceTapSequence, INITIAL_TAP_PROGRESS } from '@/app/ui/developer/tapSequence';

/** Invisible areas that open the password dialog for developers when pressed in a certain order. */
export function SecretButtons() {
  const progress = useRef(INITIAL_TAP_PROGRESS);
  const modal = useRef<DevPasswordModalHandle>(null);

  function tap(zoneIndex: number) {
    const { isComplete, ...next } = advanceTapSequence(progress.current, zoneIndex);
    progress.current = next;
    if (isComplete) modal.current?.open();
  }

  return (
    <>
      {ZONES.map((zone, index) => (
        <Pressable
          key={index}
          aria-hidden
          accessible={false}
          focusable={false}
          tabIndex={-1}
          onPress={() => tap(index)}
          style={[styles.zone, zone]}
        />
      ))}
      <DevPasswordModal ref={modal} />
    </>
  );
}

const styles = StyleSheet.create({
  zone: { position: 'absolute' },
  top: { top: 0, left: '25%', width: '50%', height: '16.7%' },
  bottomLeft: { bottom: 0, left: 0, width: '16.7%', height: '25%' },
  bottomRight: { bottom: 0, right: 0, width: '16.7%', height: '25%' },
});

const ZONES = [styles.top, styles.bottomLeft, styles.bottomRight];
