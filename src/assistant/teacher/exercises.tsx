import type { DeviceKey } from '@/lib/device/keys';
import { readText, safeStore, writeText } from '@/lib/device/storage';
import { showAnswer } from './answer';
import type { Ask } from './conversation';
import { requests } from './markup';
import type {} from './page-names';
import { addRow } from './row';
import { nextScene } from './scenes';

/** The picture that was last described. */
const pictureKey = 'korvLastPic' as DeviceKey;

const lost = '出错了… 请检查网络后重试 😅';

export function exercises(ask: Ask): void {
  window.korvTrans = async () => {
    window.korvMode = 'translate';
    window.korvPicCap = '';
    window.addMessage?.(requests.translation, true);
    await showAnswer(ask(requests.translation, 'translate'), lost);
  };

  window.korvPic = async () => {
    const store = safeStore();
    const { picture, description } = nextScene(readText(store, pictureKey));
    writeText(store, pictureKey, picture);
    addRow('user', {
      face: '🧑',
      children: (
        <figure lang="zh-CN">
          {/* The size keeps the room free until the picture is there, so that the end of the conversation stays in view. */}
          <img class="msg-pic" src={picture} alt="看图说话图片" width={640} height={480} />
          <figcaption class="pic-cap">这张图片里有什么？</figcaption>
        </figure>
      ),
    });
    window.korvPicCap = description;
    await showAnswer(ask(requests.picture, 'chat', description), lost);
  };
}
