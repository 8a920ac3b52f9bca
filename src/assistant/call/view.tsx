/*
 * Draws the call dialog from its props alone and keeps no state. `voiceCall` renders it again with
 * every change and receives the two buttons through `onMicrophone` and `onEnd`. It also looks up
 * the microphone and the log by their ids, to set the focus and the loudness and to scroll, so
 * those ids must stay the same in both places.
 */
import phoneOff from 'icon:lucide/phone-off';
import { keepFocusInside } from '@/lib/page/focus';
import { Icon } from '@/ui/icon';
import { TeachersFace } from '../teacher/row';

export type CallState = {
  /**
   * Only switches the class `on`; the dialog stays in the page between calls.
   */
  isOn: boolean;
  status: string;
  /** The teacher talks, something is awaited, or the learner may talk. */
  face: '🔊' | '⏳' | '🎤';
  /**
   * Rows are keyed by index, which holds as long as lines are only appended or the whole log is
   * emptied. Lines by 提示 stand in this log alone, while the other two also go to the conversation.
   */
  log: { who: '老师' | '你' | '提示'; text: string }[];
};

type Props = CallState & { onMicrophone(): void; onEnd(): void };

export const CallView = ({ isOn, status, face, log, onMicrophone, onEnd }: Props) => (
  <div
    id="korvCall"
    class={isOn ? 'sheet-back on' : 'sheet-back'}
    lang="zh-CN"
    role="dialog"
    aria-modal="true"
    aria-labelledby="korvCallTitle"
    onKeyDown={(event) => keepFocusInside(event.currentTarget, event)}
  >
    <div class="sheet call">
      <span class="person-face">
        <TeachersFace size={84} />
      </span>
      <h2 id="korvCallTitle">岚溪老师 · 语音通话</h2>
      <p id="korvCallStatus" role="status">
        {status}
      </p>
      <button id="korvCallMic" type="button" aria-label="麦克风" data-face={face} onClick={onMicrophone}>
        {face}
      </button>
      <p class="soft small">点麦克风可以打断老师</p>
      <div id="korvCallLog">
        {log.map(({ who, text }, i) => (
          <p key={i}>
            <b>{who}：</b>
            {text}
          </p>
        ))}
      </div>
      <button id="korvCallEnd" type="button" class="btn btn-wide" onClick={onEnd}>
        <Icon of={phoneOff} size={20} />
        结束通话
      </button>
    </div>
  </div>
);
