import { Auth } from '@/framework/auth/Auth';
import { getAuthErrorMetadata } from '@/framework/auth/authErrors';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';

/** Returns the seconds to wait if the previous code is still valid. */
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
