/** Makes files small before they leave the device. What can't be read becomes an empty text; nothing here fails. */
import { fitCanvas, jpeg, shrinkImage } from '@/lib/page/shrink-image';
import type { AssistantAttachmentRecord } from '../router';
import { frameTime, isText, type PendingAttachmentRecord } from './rules';

const longestEdge = 1024;
const longestText = 1200;
/** Some videos never tell that they can be shown. */
const videoPatience = 4000;

const videoFrame = (url: string, edge = longestEdge): Promise<string> =>
  new Promise((resolve) => {
    const video = document.createElement('video');
    const take = () => {
      try {
        resolve(jpeg(fitCanvas(video.videoWidth, video.videoHeight, edge), video));
      } catch {
        resolve('');
      }
    };
    video.muted = true;
    video.playsInline = true;
    video.preload = 'metadata';
    video.onloadeddata = () => {
      try {
        video.currentTime = frameTime(video.duration);
      } catch {
        take();
      }
    };
    video.onseeked = take;
    video.onerror = () => resolve('');
    setTimeout(take, videoPatience);
    video.src = url;
    video.load();
  });

const readText = (file: File): Promise<string> =>
  file.text().then(
    (text) => text.slice(0, longestText),
    () => '',
  );

async function prepare({ file, kind, url }: PendingAttachmentRecord): Promise<AssistantAttachmentRecord> {
  const { name } = file;
  if (kind === 'image' || kind === 'video') {
    const dataUrl = await (kind === 'image' ? shrinkImage(url, longestEdge) : videoFrame(url));
    if (dataUrl)
      return { kind: 'image', name: kind === 'video' ? `${name} (image extraite)` : name, dataUrl };
  } else if (kind === 'file' && isText(name)) {
    const text = await readText(file);
    if (text) return { kind: 'text', name, text };
  }
  return { kind: 'doc', name };
}

/** What of each file is sent, in their order. */
export const prepareAttachments = (pending: PendingAttachmentRecord[]) => Promise.all(pending.map(prepare));
