-- What a learner is told about their work.

create or replace function rpc_learning_stats() returns jsonb language plpgsql stable as $$
declare
  days record;
  mistakes record;
  exams record;
  streak integer;
begin
  if caller_id() is null then
    return jsonb_build_object('ok', false, 'reason', 'not_logged_in');
  end if;

  select count(*) as number, coalesce(sum(questions), 0) as questions, coalesce(sum(correct), 0) as correct,
    coalesce(sum(duration_sec), 0) as seconds, coalesce(sum(points), 0) as points, max(day) as last
  into days from check_in where user_id = caller_id();

  select count(*) filter (where not mastered) as open, count(*) filter (where mastered) as mastered
  into mistakes from error_book where user_id = caller_id();

  select count(*) as number, coalesce(max(round(100 * total_score / nullif(max_score, 0))), 0) as best
  into exams from exam_result where user_id = caller_id();

  -- Days in a row up to the last one, which counts while the next day isn't over anywhere in the world.
  select count(*) into streak
  from (select day, row_number() over (order by day desc) as place from check_in where user_id = caller_id()) d
  where day = days.last - (place - 1)::integer and days.last >= (now() - interval '12 hours')::date - 1;

  return jsonb_build_object('ok', true, 'stats', jsonb_build_object(
    'study_days', days.number,
    'streak_days', streak,
    'questions', days.questions,
    'correct', days.correct,
    'accuracy', coalesce(round(100.0 * days.correct / nullif(days.questions, 0)), 0),
    'minutes', round(days.seconds / 60),
    'points', days.points,
    'practice_records', (select count(*) from learning_record where user_id = caller_id() and record_type = 'practice'),
    'exams', exams.number,
    'best_exam_pct', exams.best,
    'open_mistakes', mistakes.open,
    'mastered_mistakes', mistakes.mastered,
    'due_reviews', (select count(*) from review_item where user_id = caller_id() and due_at <= now())
  ));
end $$;

-- The latest days, practices, levels and exams together, newest first.
create or replace function rpc_recent_activities(p_limit integer default 20)
returns jsonb language plpgsql stable as $$
declare
  size integer := least(greatest(p_limit, 1), 200);
begin
  if caller_id() is null then
    return jsonb_build_object('ok', false, 'reason', 'not_logged_in');
  end if;
  return jsonb_build_object('ok', true, 'items', coalesce((
    select jsonb_agg(to_jsonb(activity)) from (
      (select 'check_in' as kind, day::text as ref_key, updated_at as at,
          round(100.0 * correct / nullif(questions, 0)) as progress, duration_sec,
          to_jsonb(questions) as questions, to_jsonb(correct) as correct
        from check_in where user_id = caller_id() order by updated_at desc limit size)
      union all
      (select record_type, ref_key, updated_at, progress, duration_sec, payload -> 'questions', payload -> 'correct'
        from learning_record where user_id = caller_id() order by updated_at desc limit size)
      union all
      (select 'exam', paper_key, created_at, round(100 * total_score / nullif(max_score, 0)),
          (grading_meta ->> 'duration_sec')::numeric, to_jsonb(total_count), to_jsonb(correct_count)
        from exam_result where user_id = caller_id() order by created_at desc limit size)
      order by at desc limit size
    ) activity
  ), '[]'));
end $$;

-- One review of a wrong answer. The counters change in place, so that reviews at the same moment all count; a review with an
-- id counts once.
create or replace function rpc_error_review(
  p_qid text,
  p_wrong boolean default false,
  p_mastered boolean default null,
  p_user_answer text default null,
  p_correct_answer text default null,
  p_analysis text default null,
  p_id text default null
) returns jsonb language plpgsql as $$
declare
  reviewed error_book;
begin
  if caller_id() is null then
    return jsonb_build_object('ok', false, 'reason', 'not_logged_in');
  end if;
  if is_new(p_id) then
    update error_book set
      review_count = review_count + 1,
      wrong_count = wrong_count + p_wrong::integer,
      mastered = coalesce(p_mastered, mastered),
      -- The book shows the last wrong answer.
      user_answer = case when p_wrong then coalesce(p_user_answer, user_answer) else user_answer end,
      correct_answer = coalesce(nullif(p_correct_answer, ''), correct_answer),
      analysis = coalesce(nullif(p_analysis, ''), analysis),
      last_seen_at = now()
    where user_id = caller_id() and qid = p_qid;
  end if;
  select * into reviewed from error_book where user_id = caller_id() and qid = p_qid;
  if reviewed.qid is null then
    return jsonb_build_object('ok', false, 'reason', 'not_found');
  end if;
  return jsonb_build_object('ok', true,
    'row', to_jsonb(reviewed) || jsonb_build_object('user_id', reviewed.user_id::text));
end $$;

grant execute on function rpc_learning_stats, rpc_recent_activities, rpc_error_review to learner, visitor;
