/*
 * Draws the cards for the learner's profile: a wizard of three questions and a picker for the
 * level alone. Neither keeps state or stores anything. The wizard gets its step and the answers so
 * far as props, and asks its owner through `show` to draw it again with new ones, or through `end`
 * to close with the answers. Both cards build their choices from the same option button.
 */
import { interests, languages, levels, type Profile } from './profile-choices';

/**
 * Only `id` and `label` are in every list: languages have a flag and no description, levels have a
 * description and no picture.
 */
type Choice = { id: string; label: string; desc?: string; icon?: string; flag?: string };
/**
 * The answers the wizard collects. `onboarded` is left out because no question sets it.
 */
type Field = 'level' | 'nativeLang' | 'interest';

/**
 * The order of the questions. `step` is an index into this list, and the marks and the last button
 * follow its length.
 */
const steps: { field: Field; title: string; hint: string; choices: Choice[] }[] = [
  { field: 'level', title: '你的中文水平？', hint: '帮我们为你推荐合适的内容', choices: levels },
  { field: 'nativeLang', title: '你的母语是？', hint: '我们会用你熟悉的语言展示', choices: languages },
  { field: 'interest', title: '你最想做什么？', hint: '选择你最感兴趣的方向', choices: interests },
];

type OptionProps = { of: Choice; name: string; chosen: boolean; onClick: () => void };

/**
 * The chosen state is given twice, as a class for the eye and as `aria-pressed` for screen
 * readers. An icon goes before a flag, and with neither the span is left out.
 */
const Option = ({ of, name, chosen, onClick }: OptionProps) => (
  <button
    type="button"
    class={`option ${name}${chosen ? ' selected' : ''}`}
    aria-pressed={chosen}
    data-id={of.id}
    onClick={onClick}
  >
    {(of.icon ?? of.flag) && <span aria-hidden="true">{of.icon ?? of.flag}</span>}
    <span>
      <b>{of.label}</b>
      {of.desc && <small>{of.desc}</small>}
    </span>
  </button>
);

type WizardProps = {
  step: number;
  /**
   * Answers so far, replaced and never changed in place. Picking HSK 2 in step 0 calls `show` with
   * the same step and a copy whose `level` is 'hsk2'. Going back keeps the later answers.
   */
  draft: Profile;
  show: (step: number, draft: Profile) => void;
  /**
   * Called from the last step, or by the skip button in step 0, which hands over the draft as it
   * stands, answered or not.
   */
  end: (draft: Profile) => void;
};

export function ProfileWizard({ step, draft, show, end }: WizardProps) {
  // `step` must be from 0 to 2; beyond that there is no entry to take apart and drawing throws.
  const { field, title, hint, choices } = steps[step]!;
  const last = step === steps.length - 1;
  // The button is marked with `aria-disabled`, which does not stop clicks, so its handler calls
  // this only once the current field has an answer.
  const next = () => (last ? end(draft) : show(step + 1, draft));
  return (
    <div class="kn-card">
      <div class="kn-marks" aria-hidden="true">
        {steps.map((_, i) => (
          <span key={i} class={`${i <= step ? 'filled' : ''}${i === step ? ' current' : ''}`} />
        ))}
      </div>
      <div>
        <h2>{title}</h2>
        <p class="soft">{hint}</p>
      </div>
      <div id="kn-onboarding-options" class={`kn-options${field === 'nativeLang' ? ' kn-pairs' : ''}`}>
        {choices.map((choice) => (
          <Option
            key={choice.id}
            of={choice}
            name="kn-opt"
            chosen={draft[field] === choice.id}
            onClick={() => show(step, { ...draft, [field]: choice.id })}
          />
        ))}
      </div>
      <div class="row">
        {step > 0 && (
          <button
            type="button"
            id="kn-onboard-prev"
            class="btn btn-quiet"
            onClick={() => show(step - 1, draft)}
          >
            上一步
          </button>
        )}
        <button
          type="button"
          id="kn-onboard-next"
          class="btn"
          aria-disabled={!draft[field]}
          onClick={() => draft[field] && next()}
        >
          {last ? '开始使用 🚀' : '下一步'}
        </button>
      </div>
      {step === 0 && (
        <button type="button" id="kn-onboard-skip" class="btn btn-quiet btn-small" onClick={() => end(draft)}>
          跳过，稍后设置
        </button>
      )}
    </div>
  );
}

type PickerProps = { level: string | null; choose: (level: string) => void; close: () => void };

/**
 * A click on a level reports its id at once, with no separate confirmation. A null `level` leaves
 * all options unmarked.
 */
export const LevelPicker = ({ level, choose, close }: PickerProps) => (
  <div class="kn-card">
    <h2>选择你的中文水平</h2>
    <div id="kn-level-options" class="kn-options">
      {levels.map((choice) => (
        <Option
          key={choice.id}
          of={choice}
          name="kn-level-opt"
          chosen={choice.id === level}
          onClick={() => choose(choice.id)}
        />
      ))}
    </div>
    <button type="button" id="kn-level-close" class="btn btn-secondary btn-wide" onClick={close}>
      取消
    </button>
  </div>
);
