/** What the classroom uses of the video service, whichever stands behind it. */

/** "main" is the camera, "sub" a shared screen. */
export type StreamType = 'main' | 'sub';
type RemoteStream = { userId: string; streamType: StreamType };
export type Device = 'microphone' | 'camera' | 'screen';

export type RoomEvents = {
  REMOTE_VIDEO_AVAILABLE: RemoteStream;
  REMOTE_AUDIO_AVAILABLE: RemoteStream;
  REMOTE_USER_EXIT: { userId: string };
  ERROR: { code: string | number; message: string };

  // What not every service tells:
  /** `rtt` in milliseconds. */
  NETWORK_QUALITY: { rtt?: number; networkQuality?: number | string };
  /** The other one is there, perhaps without sound and picture. */
  REMOTE_USER_ENTER: { userId: string };
  /** The line to the service is lost, or back. */
  CONNECTION: { connected: boolean };
  /** A device has stopped by itself, or by the browser's own button. */
  LOCAL_STOPPED: { device: Device };
  /** The service has closed the room for this person; microphone and camera are free. */
  PUT_OUT: { reason: 'replaced' | 'closed' | 'unknown' };
  /** The browser plays no sound before somebody touches the page. */
  SOUND_WAITS: { waits: boolean };
};
/** Views are ids of elements. */
export interface RoomClient {
  on<K extends keyof RoomEvents>(event: K, handler: (event: RoomEvents[K]) => void): void;
  enterRoom(room: { roomId: number }): Promise<void>;
  startLocalAudio(options: { publish: boolean }): Promise<void>;
  stopLocalAudio(): Promise<void>;
  startLocalVideo(options: { view: string }): Promise<void>;
  stopLocalVideo(): Promise<void>;
  startScreenShare(options: { view: string }): Promise<void>;
  stopScreenShare(): Promise<void>;
  startRemoteVideo(stream: RemoteStream & { view: string }): Promise<void>;
  startRemoteAudio(stream: RemoteStream): Promise<void>;
  exitRoom(): Promise<void>;
}

export interface Trtc {
  create(access: { sdkAppId: number; userId: string; userSig: string }): RoomClient;
  EVENT: { [K in keyof RoomEvents]?: K };
}

declare global {
  interface Window {
    TRTC?: Trtc;
  }
}
