-- Messages to the team. Pages only ever add to them.

create table if not exists user_feedback (
  id bigint generated always as identity primary key,
  user_id bigint default caller_id(),
  login text default caller_login(),
  email text not null check (email ~ '^\S+@\S+$' and length(email) <= 254),
  message text not null check (length(message) between 1 and 5000),
  created_at timestamptz not null default now()
);
create index if not exists user_feedback_of_login on user_feedback (login, created_at);

-- Ten an hour are more than anybody has to say. Volatile, so that it counts the rows of the same request, too.
create or replace function may_write_feedback() returns boolean
language sql volatile security definer set search_path = public as $$
  select count(*) < 10 from user_feedback where login = caller_login() and created_at > now() - interval '1 hour'
$$;
grant execute on function may_write_feedback to learner, visitor;

alter table user_feedback enable row level security;
drop policy if exists add_only on user_feedback;
create policy add_only on user_feedback for insert to learner, visitor with check (may_write_feedback());
grant insert (email, message) on user_feedback to learner, visitor;
