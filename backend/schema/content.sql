-- The published library. Everybody reads what is published; no page writes here.

create table if not exists vocab_entry (
  stable_key text primary key,
  hsk_level text not null,
  word text not null,
  pinyin text not null,
  meaning jsonb not null default '{}',
  is_published boolean not null default false
);

create table if not exists grammar_point (
  stable_key text primary key,
  hsk_level text not null,
  name text not null,
  explanation jsonb not null default '{}',
  example text not null default '',
  is_published boolean not null default false
);

create table if not exists curriculum_level (
  code text primary key,
  display_name jsonb not null default '{}',
  description jsonb not null default '{}',
  sort_order integer not null default 0,
  metadata jsonb not null default '{}',
  is_published boolean not null default false
);

create table if not exists lesson (
  stable_key text primary key,
  hsk_level text not null,
  title jsonb not null default '{}',
  sort_order integer not null default 0,
  is_published boolean not null default false
);

create table if not exists lesson_sentence (
  lesson_key text not null references lesson on delete cascade,
  sort_order integer not null,
  sentence text not null,
  pinyin text not null,
  meaning jsonb not null default '{}',
  primary key (lesson_key, sort_order)
);

do $$
declare
  name text;
begin
  foreach name in array array['vocab_entry', 'grammar_point', 'curriculum_level', 'lesson'] loop
    execute format('drop policy if exists published on %I', name);
    execute format('create policy published on %I for select to learner, visitor using (is_published)', name);
  end loop;

  -- Whoever can read a lesson can read its sentences.
  drop policy if exists published on lesson_sentence;
  create policy published on lesson_sentence for select to learner, visitor
    using (exists (select from lesson where stable_key = lesson_key));

  foreach name in array array['vocab_entry', 'grammar_point', 'curriculum_level', 'lesson', 'lesson_sentence'] loop
    execute format('alter table %I enable row level security', name);
    execute format('grant select on %I to learner, visitor', name);
  end loop;
end $$;

-- Practice questions. Who has no account sees them without their answers.
create table if not exists question_bank (
  id text primary key,
  level text not null,
  difficulty integer not null default 1,
  question_type text not null,
  presentation_type text not null,
  prompt jsonb not null,
  options jsonb not null default '[]',
  correct_answer text not null,
  explanation jsonb not null default '{}',
  tags jsonb not null default '[]',
  metadata jsonb not null default '{}',
  target_vocabulary jsonb not null default '[]',
  vocabulary_reference jsonb,
  source text not null default '',
  is_published boolean not null default false,
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now()
);
-- What the app still has of its own questions is published again with its content. The team's have another source.
update question_bank set is_published = false where source = 'korvanest' and is_published;
alter table question_bank enable row level security;
drop policy if exists published on question_bank;
create policy published on question_bank for select to learner, visitor using (is_published);
grant select on question_bank to learner;
grant select (
  id, level, difficulty, question_type, presentation_type, prompt, options, tags, metadata, target_vocabulary,
  vocabulary_reference, source, is_published, created_at, updated_at
) on question_bank to visitor;
