import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { Notifications } from '@/framework/notifications/Notifications';
import { type TriggerNotification } from '@/platform/notifications/notifications.types';
import { PBSegmentedControl } from '@/app/ui/developer/controls';
import { type DevRow, DevRows } from './DevRows';
import { DevScreen } from './DevScreen';

const NO_ID = 'ID not specified';

function toRow(item: LocalNotificationItem): DevRow {
  const { id = NO_ID, analyticsProps } = item;
  const title = item.getTitle();
  const value = {
    id,
    isAvailable: item.getIsAvailable(),
    fireDate: dayjs(item.getDate()).format(),
    title,
    alertTitle: title,
    alertBody: item.getDescription(),
    analyticsProps,
  };
  return { title: `${id} ${title}`, value };
}

const scheduledToRow = (scheduled: TriggerNotification): DevRow => {
  const { notification, trigger } = scheduled;
  const time = dayjs(trigger.timestamp).format();
  return { title: `${notification.id || NO_ID} ${time} ${notification.title}`, value: scheduled };
};

export function DevNotifications() {
  const [tab, setTab] = useState(0);
  const [itemRows] = useState(() => Notifications.getItems().map(toRow));
  const [scheduledRows, setScheduledRows] = useState<DevRow[]>([]);

  useEffect(() => {
    Notifications.Service.getScheduledLocalNotifications(pending =>
      setScheduledRows(pending.map(scheduledToRow)),
    );
  }, []);

  return (
    <DevScreen title="Notifications">
      <PBSegmentedControl
        items={['Schema', 'Scheduled']}
        selectedIndex={tab}
        onSelectionChange={setTab}
        style={styles.tabs}
      />
      <DevRows key={tab} rows={tab === 0 ? itemRows : scheduledRows} />
    </DevScreen>
  );
}

const styles = StyleSheet.create({ tabs: { marginTop: 8, marginHorizontal: 16 } });
