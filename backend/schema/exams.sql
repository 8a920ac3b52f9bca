-- Exam papers as the server grades them, and what learners reached in them.

create table if not exists exam_paper (
  paper_key text not null,
  version integer not null default 1,
  -- name, exam_family, level, variant, pass_pct
  paper_meta jsonb not null default '{}',
  -- In official order; each with the answers that are right, and its texts by language. Nobody can read them.
  questions jsonb not null default '[]',
  primary key (paper_key, version)
);

create or replace view v_exam_paper_meta as select paper_key, paper_meta, version from exam_paper;
grant select on v_exam_paper_meta to learner, visitor;

-- One row for each graded attempt. Only the grading procedure writes here.
create table if not exists exam_result (
  id bigint generated always as identity primary key,
  user_id bigint not null,
  exam_key text not null,
  paper_key text not null,
  attempt integer not null check (attempt >= 1),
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
create policy own_rows on exam_result to learner using (user_id = caller_id());
grant select on exam_result to learner;

create or replace function exam_answer_is_right(question jsonb, answer jsonb) returns boolean
language sql immutable as $$
  select case
    when question ? 'keywords' then (
      select count(*) from jsonb_array_elements_text(question -> 'keywords') as keyword
      where position(keyword in
        regexp_replace(lower(normalize(answer #>> '{}', nfkd)), '[[:space:][:punct:]，。！？、；：“”‘’（）《》…—·]', '', 'g')) > 0
    ) >= (question ->> 'minHits')::integer
    else exists (select from jsonb_array_elements(question -> 'accepted') as accepted where accepted = answer)
  end
$$;

-- An answer as one reads it: the text of the chosen option, or what was typed.
create or replace function exam_answer_text(snapshot jsonb, answer jsonb) returns text
language sql immutable as $$
  select coalesce(
    (select option ->> 'label' from jsonb_array_elements(snapshot -> 'options') as option
      where option ->> 'key' = answer #>> '{}'),
    answer #>> '{}',
    '')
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
  -- The same sitting, sent again; its attempt may have got a higher number the first time.
  select * into graded from exam_result
  where user_id = learner_id and paper_key = p_paper_key and started_at is not distinct from p_started_at
    and (attempt = p_attempt or attempt > p_attempt and started_at is not null)
  order by attempt limit 1;
  if found then
    return exam_reply(graded);
  end if;

  with judged as (
    select place, question ->> 'qid' as qid, question ->> 'section' as section, question ->> 'mode' as mode,
      question -> 'texts' -> language -> 'snapshot' as snapshot,
      coalesce(exam_answer_is_right(question, p_answers -> (question ->> 'qid')), false) as correct
    from jsonb_array_elements(paper.questions) with ordinality as list(question, place)
  ), by_section as (
    select section, min(place) as place,
      json_build_object('correct', count(*) filter (where correct), 'total', count(*)) as tally
    from judged group by section
  ), total as (
    select count(*) as total, count(*) filter (where correct) as correct,
      json_agg(json_build_object('qid', qid, 'correct', correct, 'mode', mode) order by place) as per_question,
      jsonb_agg(jsonb_build_object('qid', qid, 'section_key', section, 'mode', mode, 'snapshot', snapshot)
        order by place) as snapshots
    from judged
  )
  insert into exam_result (user_id, exam_key, paper_key, attempt, total_count, correct_count, max_score, total_score,
    grading_meta, questions_snapshot, answers, grading_provider, started_at, submitted_at)
  select learner_id, p_paper_key, p_paper_key,
    -- An attempt of another sitting keeps its number; this one takes the next.
    (select case when bool_or(attempt = p_attempt) then max(attempt) + 1 else p_attempt end
      from exam_result where user_id = learner_id and paper_key = p_paper_key),
    total, correct, total, correct,
    json_build_object(
      'sections', (select json_object_agg(section, tally order by place) from by_section),
      'per_question', per_question,
      'duration_sec', greatest(0, round(extract(epoch from p_submitted_at - p_started_at)))),
    snapshots, coalesce(p_answers, '{}'), 'grade_exam_v1', p_started_at, coalesce(p_submitted_at, now())
  from total
  returning * into graded;

  insert into error_book (user_id, qid, scene, source, question_snapshot, user_answer, correct_answer, analysis)
  select learner_id, question ->> 'qid', 'exam', p_paper_key, texts -> 'book',
    exam_answer_text(texts -> 'snapshot', p_answers -> (question ->> 'qid')),
    exam_answer_text(texts -> 'snapshot', texts -> 'snapshot' -> 'correct'),
    texts -> 'snapshot' ->> 'analysis'
  from jsonb_array_elements(paper.questions) as question, lateral (select question -> 'texts' -> language as texts) as own
  where not coalesce(exam_answer_is_right(question, p_answers -> (question ->> 'qid')), false)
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
    last_seen_at = now();

  return exam_reply(graded);
end $$;
grant execute on function grade_exam to learner;
