import { Auth } from '@/framework/auth/Auth';
import { getAuthErrorMetadata } from '@/framework/auth/authErrors';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';

/** If it is too early to replace the previous code, returns the seconds until that is possible. */
export async function requestCode(email: string): Promise<number | undefined> {
  const { otpRequest } = AnalyticsEvents.Auth;
  otpRequest('start');
  try {
    await Auth.sendEmailOtp({ email, shouldCreateUser: false });
    otpRequest('success');
    return undefined;
  } catch (error) {
    otpRequest('failed');
    const [, seconds] = /after (\d+) seconds?/.exec(getAuthErrorMetadata(error).errorMessage) ?? [];
    if (!seconds) throw error;
    return Number(seconds);
  }
}
