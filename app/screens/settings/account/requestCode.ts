import { Auth } from '@/framework/auth/Auth';
import { getAuthErrorMetadata } from '@/framework/auth/authErrors';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';

/**
 * Has a code sent by e-mail. Answers how many seconds the service wants to wait before it sends the next,
 * where it does: the last one is still good then.
 */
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
