-- People may ask to be forgotten. `call forget('zoe@example.com')`, or with the number of an account on a host that keeps its
-- own, takes away all that belongs to it. Its lessons stay with their teacher, without a name; those to come are cancelled.
create or replace procedure forget(who text) language plpgsql as $$
declare
  account text := trim(who);
  place record;
begin
  if account like '%@%' then
    execute 'select id::text from accounts.account where email = lower($1)' into account using account;
    if account is null then
      raise exception 'No account has the address "%".', who;
    end if;
    delete from user_feedback where lower(email) = lower(trim(who));
  end if;

  update live_lesson set
    learner_name = null,
    cancelled_by = case when slot_at > now() then coalesce(cancelled_by, 'learner') else cancelled_by end
  where id in (select lesson_id from lesson_login where login = account);

  -- Whoever a row belongs to stands in a column of one of these names.
  for place in
    select attrelid::regclass as rows, attname as owner from pg_attribute join pg_class on pg_class.oid = attrelid
    where relnamespace = 'public'::regnamespace and relkind = 'r' and not attisdropped
      and attname in ('user_id', 'login', 'caller', 'who')
  loop
    execute format('delete from %s where %I::text = $1', place.rows, place.owner) using account;
  end loop;

  if to_regclass('accounts.account') is not null then
    execute 'delete from accounts.account where id::text = $1' using account;
  end if;
end $$;
