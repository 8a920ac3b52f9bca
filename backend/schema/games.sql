-- What was played in word games. Devices add up.

-- What a device has told of a day or a mistake. It tells its own figures again and again while they grow.
create table if not exists game_told (
  user_id bigint not null,
  id text not null,
  figures jsonb not null default '{}',
  primary key (user_id, id)
);

call keep_private('game_told');

-- Of the figures that a device tells, what it hasn't told before.
create or replace function newly_told(p_id text, p_figures jsonb) returns jsonb language plpgsql as $$
declare
  told jsonb;
  news jsonb;
begin
  perform check_sender(p_id);
  insert into game_told (user_id, id) values (caller_id(), p_id) on conflict do nothing;
  select figures into told from game_told where user_id = caller_id() and id = p_id for update;
  select
    jsonb_object_agg(name, greatest(figure::numeric - coalesce((told ->> name)::numeric, 0), 0)),
    jsonb_object_agg(name, greatest(figure::numeric, (told ->> name)::numeric))
  into news, told
  from jsonb_each_text(p_figures) as each (name, figure);
  update game_told set figures = told where user_id = caller_id() and id = p_id;
  return news;
end $$;

-- Adds to what was played of a game on one day. `p_payload` says which game and day it is, and has the score.
create or replace function rpc_add_game_day(
  p_id text,
  p_ref_key text,
  p_plays integer,
  p_hits integer,
  p_misses integer,
  p_duration_sec numeric,
  p_payload jsonb
) returns jsonb language plpgsql as $$
declare
  news jsonb;
  known jsonb;
  hits integer;
  questions integer;
begin
  if caller_id() is null then
    return jsonb_build_object('ok', false, 'reason', 'not_logged_in');
  end if;
  news := newly_told(p_id, jsonb_build_object(
    'plays', p_plays, 'hits', p_hits, 'misses', p_misses, 'duration_sec', p_duration_sec));
  if (news ->> 'plays')::integer = 0 then
    return jsonb_build_object('ok', true);
  end if;

  insert into learning_record (user_id, record_type, ref_key) values (caller_id(), 'practice', p_ref_key)
  on conflict do nothing;
  select payload into known from learning_record
  where user_id = caller_id() and record_type = 'practice' and ref_key = p_ref_key for update;
  hits := coalesce((known ->> 'hits')::integer, 0) + (news ->> 'hits')::integer;
  questions := hits + coalesce((known ->> 'misses')::integer, 0) + (news ->> 'misses')::integer;

  update learning_record set
    progress = coalesce(round(100.0 * hits / nullif(questions, 0)), 0),
    duration_sec = duration_sec + (news ->> 'duration_sec')::numeric,
    payload = p_payload || jsonb_build_object(
      'plays', coalesce((known ->> 'plays')::integer, 0) + (news ->> 'plays')::integer,
      'hits', hits,
      'misses', questions - hits,
      'best', greatest((known ->> 'best')::numeric, (p_payload ->> 'best')::numeric),
      'questions', questions,
      'correct', hits)
  where user_id = caller_id() and record_type = 'practice' and ref_key = p_ref_key;
  return jsonb_build_object('ok', true);
end $$;

-- Adds a mistake to the error book, as often as it was made.
create or replace function rpc_add_game_mistake(
  p_id text,
  p_qid text,
  p_source text,
  p_question_snapshot jsonb,
  p_correct_answer text,
  p_wrong_count integer,
  p_last_seen_at timestamptz
) returns jsonb language plpgsql as $$
declare
  times integer;
begin
  if caller_id() is null then
    return jsonb_build_object('ok', false, 'reason', 'not_logged_in');
  end if;
  times := newly_told(p_id, jsonb_build_object('wrong_count', p_wrong_count)) ->> 'wrong_count';
  if times > 0 then
    insert into error_book as known (
      user_id, qid, scene, source, question_snapshot, correct_answer, wrong_count, last_seen_at)
    values (
      caller_id(), p_qid, 'game', p_source, p_question_snapshot, p_correct_answer, times, p_last_seen_at)
    on conflict (user_id, qid) do update set
      question_snapshot = excluded.question_snapshot,
      correct_answer = excluded.correct_answer,
      wrong_count = known.wrong_count + excluded.wrong_count,
      -- What was mastered after this mistake stays so.
      mastered = known.mastered and known.last_seen_at > excluded.last_seen_at,
      last_seen_at = greatest(known.last_seen_at, excluded.last_seen_at);
  end if;
  return jsonb_build_object('ok', true);
end $$;

-- Notes a step of the path. What was reached on another device is never lost.
create or replace function rpc_keep_game_step(
  p_ref_key text,
  p_progress numeric,
  p_duration_sec numeric,
  p_payload jsonb
) returns jsonb language plpgsql as $$
begin
  if caller_id() is null then
    return jsonb_build_object('ok', false, 'reason', 'not_logged_in');
  end if;
  insert into learning_record as known (user_id, record_type, ref_key, progress, duration_sec, payload)
  values (caller_id(), 'level_station', p_ref_key, p_progress, p_duration_sec, p_payload)
  on conflict (user_id, record_type, ref_key) do update set
    progress = greatest(known.progress, excluded.progress),
    duration_sec = excluded.duration_sec,
    payload = excluded.payload || (
      select coalesce(jsonb_object_agg(name, figure), '{}') from (
        select name, greatest((known.payload ->> name)::numeric, (excluded.payload ->> name)::numeric) as figure
        from unnest(array['stars', 'best', 'plays']) as names (name)
      ) as figures where figure is not null);
  return jsonb_build_object('ok', true);
end $$;

grant execute on function newly_told, rpc_add_game_day, rpc_add_game_mistake, rpc_keep_game_step to learner, visitor;
