import { useEffect } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { attributionClient } from '@/platform/attribution/attribution';

const DELAY_MS = 10_000;

export function useAttributionReport() {
  useEffect(() => {
    async function report() {
      const attribution = await attributionClient.getAttribution();
      if (attribution) AnalyticsEvents.Attribution.send(attribution);
    }
    const timer = setTimeout(() => void report(), DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
}
