import { useTranslation } from 'react-i18next';
import { DeleteAccountUtils } from '@/framework/account/DeleteAccountUtils';
import { AnalyticsSettingsAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { settings } from '@/platform/settings';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { CustomRowButton } from '../rows/CustomRowButton';
import { RowGroup } from '../rows/RowGroup';

const { DOVU_API_BASE_URL, KERNO_API_KEY } = settings;

export function AccountRows({ onTitlePress }: { onTitlePress: () => void }) {
  const { t } = useTranslation();
  const { C14 } = useTheme();
  const { user } = useAppSelector(Selectors.Auth.getState);

  function deleteAll() {
    AnalyticsEvents.Settings.action(AnalyticsSettingsAction.deleteAccount);
    if (!user) return DeleteAccountUtils.deleteLocalData();
    const url = `${DOVU_API_BASE_URL}account/delete`;
    DeleteAccountUtils.deleteAccountAndLocalData(url, KERNO_API_KEY);
  }

  return (
    <RowGroup title={t('settings.account')} onTitlePress={onTitlePress}>
      <CustomRowButton
        Icon={Icons.px24.Trash}
        iconColor={C14}
        titleColor={C14}
        title={t('deleteAccount.title')}
        onPress={deleteAll}
      >
        {null}
      </CustomRowButton>
    </RowGroup>
  );
}
