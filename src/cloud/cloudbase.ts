import type { CloudApp, CloudSdk } from './sdk';

/** The one place that loads and initialises the cloud SDK on a page. */
export interface KorvaCloud {
  CONFIG: { envId: string; region: string; publishableKey: string };
  SDK_URL: string;
  isConfigured(): boolean;
  isReady(): boolean;
  loadSDK(): Promise<CloudSdk>;
  init(): Promise<CloudApp>;
}

declare global {
  interface Window {
    KorvaCloud?: KorvaCloud;
    cloudbase?: CloudSdk;
  }
}
