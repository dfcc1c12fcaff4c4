/*
 * Draws the last group of rows: rating the app, writing to support, and opening the legal pages.
 * Each handler sends its analytics event first and then hands over to a utility that opens
 * something outside this screen. The group title takes no press handler, unlike those of the goal,
 * app and account groups.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsSettingsAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { FeedbackUtils } from '@/framework/feedback/FeedbackUtils';
import { LinkingUtils } from '@/framework/links/LinkingUtils';
import { settings } from '@/platform/settings';
import { Icons } from '@/app/ui/icons';
import { useTheme, withAlpha } from '@/app/ui/theme';
import { capsToTitleCase } from '@/app/ui/text/titleCase';
import { CustomRowButton } from '../rows/CustomRowButton';
import { RowGroup } from '../rows/RowGroup';

/**
 * Taken off its object once, at load time, so it is called without a receiver and must not depend
 * on 'this'.
 */
const { action } = AnalyticsEvents.Settings;

export function HelpRows() {
  const { t } = useTranslation();
  const colors = useTheme();
  const [isRating, setRating] = useState(false);
  // One element is enough for both legal rows, as React elements are immutable and can be rendered
  // in several places.
  const externalLinkIcon = <Icons.px24.ArrowCircleTopRight fill={withAlpha(colors.muted, 0.24)} />;

  function rate() {
    action(AnalyticsSettingsAction.rateTheApp);
    // Set before the call, so the row shows loading while the review prompt is being opened. The
    // callback is the one place that clears it, so the row keeps loading until openReviewRate
    // calls back.
    setRating(true);
    FeedbackUtils.openReviewRate(() => setRating(false));
  }

  function contactSupport() {
    // Sent before the mail is opened, because the app may go to the background at that point.
    action(AnalyticsSettingsAction.contactSupport);
    void FeedbackUtils.openReviewMail();
  }

  function openTerms() {
    action(AnalyticsSettingsAction.termsAndConditions);
    LinkingUtils.openUrl(settings.TERMS_URL);
  }

  function openPrivacy() {
    action(AnalyticsSettingsAction.privacyPolicy);
    LinkingUtils.openUrl(settings.PRIVACY_URL);
  }

  return (
    <RowGroup title={capsToTitleCase(t('settings.other'))}>
      <CustomRowButton
        Icon={Icons.px24.Star}
        title={t('settings.rate')}
        isLoading={isRating}
        onPress={rate}
      />
      <CustomRowButton
        Icon={Icons.px24.Message}
        title={t('settings.support')}
        onPress={contactSupport}
      />
      <CustomRowButton
        Icon={Icons.px24.InfoSettings}
        title={t('settings.termsConditions')}
        onPress={openTerms}
      >
        {externalLinkIcon}
      </CustomRowButton>
      <CustomRowButton
        Icon={Icons.px24.Shield}
        title={t('settings.confidentiality')}
        onPress={openPrivacy}
      >
        {externalLinkIcon}
      </CustomRowButton>
    </RowGroup>
  );
}
