/*
 * Draws one of the three onboarding questions and reports each choice. It keeps no state: the step
 * and the draft come from the caller, and a click hands back a whole new draft through `change`,
 * after which the caller has to draw again. Country and identity hold one code each, while
 * interests are a list that a click adds to or takes from.
 */
import type { Persona } from './record';
import { countries, identities, industries } from './tables';

/**
 * All three are required, so an unanswered question is an empty string or an empty list, not a
 * missing field.
 */
export type Draft = Required<Pick<Persona, 'country' | 'identity' | 'interests'>>;

/**
 * `name` both selects the options below and serves as the class of their container. The order
 * matters, because the caller's checks for missing answers go by position.
 */
const steps = [
  { title: '你来自哪个国家？', hint: '这有助于我们推荐相关的合作机会', name: 'countries' },
  { title: '你的身份是？', hint: '选择最符合你的描述', name: 'identities' },
  { title: '你对哪些行业感兴趣？', hint: '可多选，我们会优先推荐相关内容', name: 'industries' },
] as const;
/**
 * With three questions this is 2, the step at which the caller finishes instead of moving on.
 */
export const lastStep = steps.length - 1;

type StepsProps = {
  step: number;
  draft: Draft;
  change(draft: Draft): void;
};

type OptionProps = { icon: string; name: string; desc?: string; chosen: boolean; onClick(): void };

/**
 * The choice is told through `aria-pressed`, so it reaches screen readers as well; the icon is
 * hidden from them.
 */
const Option = ({ icon, name, desc, chosen, onClick }: OptionProps) => (
  <button type="button" class="option" aria-pressed={chosen} onClick={onClick}>
    <span aria-hidden="true">{icon}</span>
    <span>
      <b>{name}</b>
      {desc && <small>{desc}</small>}
    </span>
  </button>
);

/** The three questions, one at a time. */
export function Steps({ step, draft, change }: StepsProps) {
  const { title, hint, name } = steps[step]!;
  // Removes the industry if that shortens the list, and otherwise appends it. With trade and
  // energy chosen, a click on trade leaves one of two, so energy stays alone; a click on culture
  // leaves both, so it becomes the third.
  const toggled = (industry: { code: string; name: string }) => {
    const others = draft.interests.filter(({ code }) => code !== industry.code);
    return others.length < draft.interests.length ? others : [...others, industry];
  };
  return (
    <>
      <header>
        <span aria-hidden="true">🎯</span>
        <h2 id="personalization-title">发现你的中国</h2>
        <p>告诉我们你的需求，为你个性化推荐</p>
      </header>
      <div class="marks" aria-hidden="true">
        {steps.map(({ name }, i) => (
          <i key={name} class={i <= step ? 'on' : ''} />
        ))}
      </div>
      <h3>{title}</h3>
      <p>{hint}</p>
      <div class={name}>
        {name === 'countries' &&
          countries.map(({ code, name, flag }) => (
            <Option
              key={code}
              icon={flag}
              name={name}
              chosen={draft.country === code}
              onClick={() => change({ ...draft, country: code })}
            />
          ))}
        {name === 'identities' &&
          identities.map(({ code, ...identity }) => (
            <Option
              key={code}
              {...identity}
              chosen={draft.identity === code}
              onClick={() => change({ ...draft, identity: code })}
            />
          ))}
        {name === 'industries' &&
          industries.map(({ code, ...industry }) => (
            <Option
              key={code}
              {...industry}
              chosen={draft.interests.some((one) => one.code === code)}
              onClick={() => change({ ...draft, interests: toggled({ code, name: industry.name }) })}
            />
          ))}
      </div>
    </>
  );
}
