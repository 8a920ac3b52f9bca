-- Exam papers as the server grades them, and what learners reached in them.

create table if not exists exam_paper (
  paper_key text not null,
  version integer not null default 1,
  -- name, exam_family, level, variant, pass_pct
  paper_meta jsonb not null default '{}',
  -- Their ids in official order.
  questions jsonb not null default '[]',
  primary key (paper_key, version)
);

-- The questions of all papers, each once.
create table if not exists exam_question (
  qid text primary key,
  section text not null,
  icon text,
  mode text,
  -- What makes an answer right; none when a person marks it.
  rule jsonb,
  correct jsonb,
  stem text not null,
  items jsonb not null,
  -- What the error book keeps of it beside its texts.
  kept jsonb not null,
  -- By language: title, options as {key, label}, analysis.
  texts jsonb not null
);

-- Without a rule nobody gets a row, whatever the host grants.
alter table exam_paper enable row level security;
alter table exam_question enable row level security;

create or replace view v_exam_paper_meta as select paper_key, paper_meta, version from exam_paper;
grant select on v_exam_paper_meta to learner, visitor;

-- One row for each graded attempt. Only the grading procedure writes here.
create table if not exists exam_result (
  id bigint generated always as identity primary key,
  user_id bigint not null,
  exam_key text not null,
  paper_key text not null,
  attempt integer not null check (attempt >= 1),
  -- Of the questions that could be judged; those that wait for a person are counted in grading_meta.
  total_count integer not null,
  correct_count integer not null,
  max_score numeric not null,
  total_score numeric not null,
  -- json keeps the order of the sections, which jsonb would not.
  grading_meta json not null default '{}',
  questions_snapshot jsonb not null default '[]',
  answers jsonb not null default '{}',
  grading_provider text not null,
  started_at timestamptz,
  submitted_at timestamptz not null default now(),
  created_at timestamptz not null default now(),
  unique (user_id, paper_key, attempt)
);
alter table exam_result enable row level security;
drop policy if exists own_rows on exam_result;
create policy own_rows on exam_result for select to learner using (user_id = caller_id());
grant select on exam_result to learner;

-- An answer as a rule compares it. `src/questions/rule.ts` reads alike.
create or replace function exam_reading(manner text, answer jsonb) returns jsonb
language sql immutable as $$
  select case
    when manner is null then answer
    when manner = 'set' then case when jsonb_typeof(answer) = 'array' then
      (select jsonb_agg(distinct one collate "C" order by one collate "C") from jsonb_array_elements_text(answer) as one) end
    when jsonb_typeof(answer) <> 'string' then null
    when manner = 'text' then to_jsonb(regexp_replace(plain, '[\u0001-\u002f\u003a-\u0040\u005b-\u0060\u007b-\u00bf\u00d7\u00f7\u02b0-\u036f\u2000-\u2bff\u3000-\u3004\u3008-\u3020\u3030\u30fb\ufe00-\ufe0f]', '', 'g'))
    when manner = 'pinyin' then to_jsonb(syllables ||
      translate(regexp_replace(plain, '[^1-4\u0300\u0301\u0304\u030c]', '', 'g'), U&'\0304\0301\030C\0300', '1234'))
    when manner = 'syllables' then to_jsonb(syllables)
  end
  from replace(replace(lower(normalize(answer #>> '{}', nfkd)), 'œ', 'oe'), 'æ', 'ae') as plain,
    regexp_replace(regexp_replace(plain, 'u\u0308|u:|v', 'ü', 'g'), '[^a-zü]', '', 'g') as syllables
$$;

-- Whether an answer is right. Null: only a person can tell, and there is something to read.
create or replace function exam_judgement(rule jsonb, answer jsonb) returns boolean
language sql immutable as $$
  select case
    when rule is null then case when coalesce(exam_reading('text', answer), '""') = '""' then false end
    when rule ? 'hits' then (
      select count(*) from jsonb_array_elements_text(rule -> 'accepted') as one where position(one in given #>> '{}') > 0
    ) >= (rule ->> 'hits')::integer
    else exists (select from jsonb_array_elements(rule -> 'accepted') as one where one = given)
  end
  from exam_reading(rule ->> 'reading', answer) as given
$$;

-- An answer as one reads it: the texts of the chosen options, pairs, or what was typed.
create or replace function exam_answer_text(options jsonb, answer jsonb) returns text
language sql immutable as $$
  select coalesce(case jsonb_typeof(answer)
    when 'object' then (select string_agg(key || '→' || value, '  ') from jsonb_each_text(answer))
    when 'array' then (
      select string_agg(exam_answer_text(options, one), '、' order by place)
      from jsonb_array_elements(answer) with ordinality as list(one, place))
    else coalesce(
      (select option ->> 'label' from jsonb_array_elements(options) as option
        where option ->> 'key' = answer #>> '{}'),
      answer #>> '{}')
  end, '')
$$;

-- What a page learns of a graded attempt.
create or replace function exam_reply(graded exam_result) returns jsonb
language sql stable as $$
  select jsonb_build_object(
    'result_id', graded.id::text,
    'attempt', graded.attempt,
    'result', jsonb_build_object(
      'total', graded.total_count,
      'correct', graded.correct_count,
      'pending', graded.grading_meta -> 'pending',
      'pct', pct,
      'passed', pct >= coalesce((paper_meta ->> 'pass_pct')::numeric, 60),
      'sections', graded.grading_meta -> 'sections',
      'grading_provider', graded.grading_provider,
      'attempt', graded.attempt),
    'paper', jsonb_build_object('paper_meta', paper_meta))
  from exam_paper, round(graded.total_score * 100 / greatest(graded.max_score, 1), 1) as pct
  where paper_key = graded.paper_key order by version desc limit 1
$$;

-- Grades the caller's raw answers, keeps the result, and puts what was wrong into the error book.
-- The same attempt sent again gives the result it already has.
create or replace function grade_exam(
  p_paper_key text,
  p_attempt integer,
  p_started_at timestamptz,
  p_submitted_at timestamptz,
  p_answers jsonb
) returns jsonb
-- Learners cannot read the right answers nor write results; this procedure can.
language plpgsql security definer set search_path = public, pg_temp as $$
declare
  learner_id bigint := caller_id();
  language text := caller_language();
  paper exam_paper;
  graded exam_result;
begin
  if learner_id is null then
    raise exception 'Only an account can keep results.' using errcode = '42501';
  end if;
  select * into paper from exam_paper where paper_key = p_paper_key order by version desc limit 1;
  if not found then
    raise exception 'There is no exam paper "%".', p_paper_key using errcode = 'P0002';
  end if;

  perform pg_advisory_xact_lock(hashtextextended(p_paper_key, learner_id));
  -- The same sitting, sent again: its start tells, whatever number it comes with; without one, the number does.
  select * into graded from exam_result
  where user_id = learner_id and paper_key = p_paper_key and started_at is not distinct from p_started_at
    and (attempt = p_attempt or started_at is not null)
  order by attempt limit 1;
  if found then
    return exam_reply(graded);
  end if;

  with judged as (
    select place, qid, section, mode, answer, exam_judgement(rule, answer) as correct,
      texts -> language || jsonb_build_object('stem', stem, 'correct', question.correct, 'asked', jsonb_build_object(
        'locale', language, 'title', texts -> language -> 'title', 'section', section, 'items', items)) as snapshot,
      kept || jsonb_build_object('qid', qid, 'paper', p_paper_key, 'answer', answer,
        'stem', concat_ws('  ', icon, texts -> language ->> 'title', stem)) as kept
    from jsonb_array_elements_text(paper.questions) with ordinality as list(id, place)
    join exam_question as question on qid = id, lateral (select p_answers -> qid as answer) as given
  ), by_section as (
    -- What waits for a person has no verdict, and counts neither as right nor as wrong.
    select section, min(place) as place, json_strip_nulls(json_build_object(
      'correct', count(*) filter (where correct),
      'total', count(correct),
      'pending', nullif(count(*) - count(correct), 0))) as tally
    from judged group by section
  ), result as (
    insert into exam_result (user_id, exam_key, paper_key, attempt, total_count, correct_count, max_score, total_score,
      grading_meta, questions_snapshot, answers, grading_provider, started_at, submitted_at)
    select learner_id, p_paper_key, p_paper_key,
      -- An attempt of another sitting keeps its number; this one takes the next.
      (select case when bool_or(attempt = p_attempt) then max(attempt) + 1 else p_attempt end
        from exam_result where user_id = learner_id and paper_key = p_paper_key),
      count(correct), count(*) filter (where correct), count(correct), count(*) filter (where correct),
      json_build_object(
        'sections', (select json_object_agg(section, tally order by place) from by_section),
        'per_question', json_agg(json_build_object('qid', qid, 'correct', correct, 'mode', mode) order by place),
        'pending', count(*) - count(correct),
        'duration_sec', greatest(0, round(extract(epoch from p_submitted_at - p_started_at)))),
      jsonb_agg(jsonb_build_object('qid', qid, 'section_key', section, 'mode', mode, 'snapshot', snapshot)
        order by place),
      coalesce(p_answers, '{}'), 'grade_exam_v1', p_started_at, coalesce(p_submitted_at, now())
    from judged
    returning *
  ), mistakes as (
    insert into error_book (user_id, qid, scene, source, question_snapshot, user_answer, correct_answer, analysis)
    select learner_id, qid, 'exam', p_paper_key,
      kept || jsonb_build_object(
        'options', jsonb_path_query_array(options, '$[*].label'),
        'analysis', snapshot -> 'analysis',
        'asked', snapshot -> 'asked'),
      exam_answer_text(options, answer), exam_answer_text(options, snapshot -> 'correct'), snapshot ->> 'analysis'
    from judged, lateral (select snapshot -> 'options' as options) as own where not correct
    on conflict (user_id, qid) do update set
      scene = excluded.scene,
      source = excluded.source,
      question_snapshot = excluded.question_snapshot,
      user_answer = excluded.user_answer,
      correct_answer = excluded.correct_answer,
      analysis = excluded.analysis,
      -- Wrong again: there is something to learn again.
      wrong_count = error_book.wrong_count + 1,
      mastered = false,
      last_seen_at = now()
  )
  select * into graded from result;

  return exam_reply(graded);
end $$;
grant execute on function grade_exam to learner;
