export interface PushTap {
  notification: {
    notificationId: string;
    additionalData?: object;
    launchURL?: string;
  };
}

/** The push service's client. Nothing but `start` may be called before it has started. */
export interface PushClient {
  /** Collects nothing until consent is given. */
  start(appKey: string, onTap: (tap: PushTap) => void): void;
  login(externalId: string): void;
  giveConsent(): void;
  /** Lets messages come, and asks the person for the permission if it is missing. */
  optIn(): void;
  optOut(): void;
  getUserId(): Promise<string | null>;
  addTag(key: string, value: string): void;
  /** Gives a function that stops it. */
  onUserChange(listener: (externalId: string | undefined) => void): () => void;
}
