import type { AppStateStatus } from 'react-native'

export interface Counted {
  service: 'CleverTap' | 'Firebase'
  name: string
  parameters: Record<string, unknown>
  of: string
}

const untouched = () => ({
  /** Storage that outlives the app, and the keychain. */
  kept: new Map<string, string>(),
  secrets: new Map<string, string>(),
  /** How often Android was told to offer what stands in a form for keeping. */
  passwordOffers: 0,
  hasNetwork: true,
  /** What went to the share sheet. */
  shared: [] as { message?: string; url?: string; title?: string; subject?: string }[],
  /** Addresses that were opened in other apps or in the phone's browser. */
  opened: [] as string[],
  /** The page in a window beside the app, which Android keeps until a link comes. */
  pageBeside: undefined as string | undefined,
  clipboard: '',
  /** Folders that stay on this phone. */
  notBackedUp: [] as string[],
  /** What web views were told: `{ command: 'injectJavaScript', given: [script] }`. */
  webOrders: [] as { command: string; given: unknown[] }[],
  hearWebOrder: (_script: string) => {},
  /** Those of the pages inside the app, by host and name. */
  cookies: new Map<string, string>(),
  hasOldWebView: false,
  /** How often all that pages keep in their own storage was taken away. */
  webStorageClears: 0,
  /** The address that started the app, if one did. */
  startLink: null as string | null,
  /** How the screen may be turned, in the numbers of the library. */
  orientationLock: undefined as number | undefined,
  /** The colour of Android's own buttons below the window; each new one begins with the phone's. */
  navigationButtons: undefined as 'light' | 'dark' | undefined,
  /** Of the film that leaves the app with the reader, in a small window; 0 without one. */
  shapeToTakeAlong: 0,
  shrinkWindow: (_isSmall: boolean) => {},
  /** The screen of a car and the app, one saying something to the other. */
  sayToApp: (_text: string) => {},
  sayToCar: (_text: string) => {},
  /** Who is told of addresses that other apps open here. */
  linkListeners: [] as ((event: { url: string }) => void)[],
  /** Who is told that the reader leaves the app or comes back to it. */
  stateListeners: [] as ((state: AppStateStatus) => void)[],
  /** Notifications that the reader sees although the app is open, by their ids. */
  notified: [] as string[],
  /** The notification that started the app, if one did. */
  startNotification: null as object | null,
  /** `askable`: the phone would still ask, and the reader would answer as below. `off`: only its settings help. */
  notificationPermission: 'granted' as 'granted' | 'askable' | 'off',
  answerToNotifications: 'granted' as 'granted' | 'off',
  /** The same for the reader's position, and where they are. */
  positionPermission: 'askable' as 'granted' | 'askable' | 'off',
  answerToPosition: 'granted' as 'granted' | 'off',
  position: { latitude: 4.598, longitude: -74.076 },
  /** Its reader can switch off the search for all apps. */
  findsPositions: true,
  /** How often the phone has asked them to switch it on. */
  positionDialogs: 0,
  /** Android phones without Google's app don't. */
  understandsSpeech: true,
  microphonePermission: 'askable' as 'granted' | 'askable' | 'off',
  answerToMicrophone: 'granted' as 'granted' | 'off',
  /** Whom the push service takes for the reader, and what it knows of them. */
  pushReader: '',
  pushTags: new Map<string, string>(),
  /** What the phone's side of it believes: it never hears that something was refused. */
  believedPushTags: new Map<string, string>(),
  /** The changes that it sends together, and what the service knew before them. */
  pushRequest: { at: 0, names: new Set<string>(), before: new Map<string, string>() },
  /** What it goes on knowing of the one who left last, for their other devices. */
  formerPushTags: new Map<string, string>(),
  messagesPaused: false,
  /** The number on the app's icon, which only iOS lets apps set. */
  badge: 0,
  /** What the services for analytics have counted, and whom each takes for the reader: their pseudonym, or nobody. */
  counted: [] as Counted[],
  /** The reader takes a picture of the screen. */
  takeScreenshot: () => {},
  /** The reader touches a button in a message of Firebase, which lies over the app. */
  touchMessage: (_link: string) => {},
  campaignProfile: {} as Record<string, unknown>,
  /** What the phone's store says of a newer version; it can't be asked while this is nothing. */
  storeOffer: undefined as object | undefined,
  /** How the reader's update was begun: 1 replaces the app at once. */
  updatesBegun: [] as unknown[],
  /** The phone's back button found nothing to go back to. */
  hasLeftApp: false,
})

/** What the phone's own side was asked for, and what it has kept. New for each journey. */
export const nativeSide = untouched()

export function resetNativeSide() {
  Object.assign(nativeSide, untouched())
}
