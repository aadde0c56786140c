/** A message as the push service hands it over. Whoever has the phone's address can send one. */
export interface PushMessage {
  readonly [field: string]: unknown;
}

export interface PushListener {
  /** One has come while the app is in use; the system shows none then. */
  readonly onMessage: (message: PushMessage) => void;
  /** The user has tapped one, also one that started the app. */
  readonly onOpened: (message: PushMessage) => void;
  /** The phone has got another address. */
  readonly onToken: (token: string) => void;
}

export interface LocalNotification {
  readonly title: string;
  readonly subText: string;
  readonly bigText: string;
  readonly soundName: string;
  /** Comes back with the tap. */
  readonly userInfo: PushMessage;
}
