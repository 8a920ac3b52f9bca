-- What to repeat, and when: spaced repetition of knowledge items such as "vocab:…" or "grammar:…".

create table if not exists review_item (
  user_id bigint not null,
  item_key text not null,
  level text,
  -- Right answers in a row, each on its due day.
  repetitions integer not null default 0,
  lapses integer not null default 0,
  interval_days numeric not null default 0,
  due_at timestamptz not null default now(),
  reviewed_at timestamptz,
  primary key (user_id, item_key)
);
create index if not exists review_item_due on review_item (user_id, due_at);

create table if not exists review_attempt (
  id bigint generated always as identity primary key,
  user_id bigint not null,
  question_id text not null,
  item_keys text[] not null,
  level text,
  is_correct boolean not null,
  grade numeric not null,
  duration_ms numeric not null,
  answer_payload jsonb not null,
  session_id text,
  source text not null,
  created_at timestamptz not null default now()
);

call keep_private('review_item', 'review_attempt');

-- Notes an answer and plans the next review of every item it was about. An answer with an id counts once, and may arrive
-- long after it was given.
-- `p_grade` tells how well it went, from 0 (no idea) to 5 (at once); from 3 on the item is known.
create or replace function rpc_record_review_attempt(
  p_question_id text,
  p_item_keys text[],
  p_is_correct boolean,
  p_level text default null,
  p_duration_ms numeric default 0,
  p_answer_payload jsonb default '{}',
  p_session_id text default null,
  p_source text default 'practice',
  p_grade numeric default null,
  p_id text default null,
  p_answered_at timestamptz default now()
) returns jsonb language plpgsql as $$
declare
  given numeric := least(greatest(coalesce(p_grade, 4), 0), 5);
  grade numeric := case when p_is_correct then given else least(given, 1) end;
  answered_at timestamptz := least(p_answered_at, now());
  key text;
begin
  if caller_id() is null then
    return jsonb_build_object('ok', false, 'reason', 'not_logged_in');
  end if;
  if is_new(p_id) then
    insert into review_attempt (user_id, question_id, item_keys, level, is_correct, grade, duration_ms,
      answer_payload, session_id, source, created_at)
    values (caller_id(), p_question_id, p_item_keys, p_level, p_is_correct, grade, p_duration_ms,
      p_answer_payload, p_session_id, p_source, answered_at);
    for key in select distinct unnest(p_item_keys) order by 1 loop
      perform plan_review(key, p_level, grade, answered_at);
    end loop;
  end if;
  return jsonb_build_object('ok', true, 'items', (
    select coalesce(jsonb_agg(jsonb_build_object(
      'item_key', item_key, 'due_at', due_at, 'interval_days', interval_days) order by item_key), '[]')
    from review_item where user_id = caller_id() and item_key = any(p_item_keys)));
end $$;

-- By the same steps as the word reviews on the device, in src/lib/review-plans.ts.
create or replace function plan_review(key text, new_level text, grade numeric, answered_at timestamptz)
returns void language plpgsql as $$
declare
  item review_item;
begin
  insert into review_item (user_id, item_key, due_at) values (caller_id(), key, answered_at) on conflict do nothing;
  select * into item from review_item where user_id = caller_id() and item_key = key for update;

  if grade < 3 then
    if item.repetitions > 0 then
      item.lapses := item.lapses + 1;
    end if;
    item.repetitions := 0;
    item.interval_days := 0;
    item.due_at := answered_at + interval '10 minutes';
  elsif item.due_at <= answered_at then
    item.interval_days := case item.interval_days when 0 then 1 when 1 then 3 else round(item.interval_days * 2.5) end;
    item.repetitions := item.repetitions + 1;
    -- What was learned in the evening may be asked the next morning.
    item.due_at := answered_at + item.interval_days * interval '1 day' - interval '12 hours';
  end if; -- A right answer ahead of time proves little and leaves the plan as it is.

  update review_item set
    level = coalesce(new_level, review_item.level),
    repetitions = item.repetitions,
    lapses = item.lapses,
    interval_days = item.interval_days,
    due_at = item.due_at,
    reviewed_at = answered_at
  where user_id = caller_id() and item_key = key;
end $$;

-- The items to repeat now, the longest due first. From an interval of 30 days on they stay without.
create or replace function rpc_due_review_items(p_level text default null, p_limit integer default 50)
returns jsonb language plpgsql stable as $$
begin
  if caller_id() is null then
    return jsonb_build_object('ok', false, 'reason', 'not_logged_in');
  end if;
  return jsonb_build_object('ok', true, 'items', coalesce((
    select jsonb_agg(to_jsonb(due) - 'user_id')
    from (
      select * from review_item
      where user_id = caller_id() and due_at <= now() and interval_days < 30 and (p_level is null or level = p_level)
      order by due_at, item_key
      limit least(greatest(p_limit, 1), 200)
    ) due
  ), '[]'));
end $$;

grant execute on function plan_review, rpc_record_review_attempt, rpc_due_review_items to learner, visitor;
