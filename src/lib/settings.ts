/**
 * The public settings of a deployment, by name. The build fills `__SETTINGS__` from environment variables
 * (`envId` from `KORVA_ENV_ID`, and so on) and passes nothing else into the pages.
 */
export const defaults = {
  /** Cloud environment; empty switches the cloud off. */
  envId: 'korvanest-local',
  publishableKey: '',
  /** Address of the cloud SDK. The native shell compares it byte for byte, so it never gets a query. */
  sdkUrl: '/sdk/cloudbase.js',
  /** The video service of live lessons. */
  videoSdkUrl: '/sdk/trtc.js',
  /** Origins of the web gateway and of the static hosting; empty means the site's own. */
  gatewayOrigin: '',
  hostingOrigin: '',
  /** The origin of recordings for mock exams. */
  mediaOrigin: 'https://media.korvanest.example',
  /** Support contacts; a line without a value is not shown. */
  contactWhatsapp: '',
  contactWechat: '',
  contactEmail: '',
  contactPhone: '',
  supportUrl: '',
  /** Account of the device-only sign-in prototype; empty switches its shortcuts off. */
  demoEmail: '',
  testAccount: '',
  testPassword: '',
  demoCode: '',
  /** Version query of every fetched file: one value per release. */
  release: 'dev',
};

export type Settings = typeof defaults;

declare const __SETTINGS__: Settings | undefined;

export const settings: Settings = typeof __SETTINGS__ === 'undefined' ? defaults : __SETTINGS__;
