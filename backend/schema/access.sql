-- Who may do what: the two roles, and the caller, for row rules and procedures.
-- Every file here is run again on a hosted database that has it already. A new column is written into its table alone.

do $$
begin
  -- Somebody with an account, and anybody else.
  if to_regrole('learner') is null then create role learner nologin; end if;
  if to_regrole('visitor') is null then create role visitor nologin; end if;
end $$;

-- Hosts grant much by themselves. All of it is taken back, and each file here grants what its tables and procedures are for.
do $$
declare
  door text;
begin
  for door in
    select format('%s %s', case relkind when 'S' then 'sequence' else 'table' end, oid::regclass)
    from pg_class where relnamespace = 'public'::regnamespace and relkind in ('r', 'p', 'v', 'm', 'f', 'S')
      and pg_has_role(relowner, 'usage')
    union all
    select format('routine %s', oid::regprocedure)
    from pg_proc where pronamespace = 'public'::regnamespace and pg_has_role(proowner, 'usage')
      and not exists (select from pg_depend where objid = pg_proc.oid and deptype = 'e')
  loop
    execute format('revoke all on %s from public, learner, visitor', door);
  end loop;
end $$;
revoke create on schema public from public, learner, visitor;
alter default privileges revoke all on tables from public, learner, visitor;
alter default privileges revoke all on sequences from public, learner, visitor;
alter default privileges revoke all on functions from public, learner, visitor;
alter default privileges in schema public revoke all on tables from public, learner, visitor;
alter default privileges in schema public revoke all on sequences from public, learner, visitor;
alter default privileges in schema public revoke all on functions from public, learner, visitor;
grant usage on schema public to learner, visitor;

-- The caller's account, from the login that the server has checked; none for an anonymous login.
create or replace function caller_id() returns bigint
language sql stable as $$
  select case when id ~ '^\d+$' then id::bigint end from current_setting('app.caller', true) as id
$$;

-- The caller's login as text, that of a visitor too.
create or replace function caller_login() returns text
language sql stable as $$ select nullif(current_setting('app.caller', true), '') $$;

-- The language that the caller reads: fr, en or zh-CN.
create or replace function caller_language() returns text
language sql stable as $$
  select case when code in ('fr', 'en', 'zh-CN') then code else 'fr' end
  from current_setting('app.language', true) as code
$$;

grant execute on function caller_id, caller_login, caller_language to learner, visitor;

-- Of these tables everybody reads and writes only their own rows, and a visitor none at all.
create or replace procedure keep_private(variadic names text[])
language plpgsql as $$
declare
  name text;
begin
  foreach name in array names loop
    execute format('alter table %I enable row level security', name);
    execute format('drop policy if exists own_rows on %I', name);
    execute format(
      'create policy own_rows on %I to learner using (user_id = caller_id()) with check (user_id = caller_id())',
      name);
    execute format('grant select, insert, update on %I to learner', name);
  end loop;
end $$;

-- Everybody may add to some tables, and nobody may flood them: `few('login', 10)` lets ten rows an hour have the same login,
-- and with 'ever' ten in all. It counts the rows of the same request, too.
create or replace function few() returns trigger
language plpgsql security definer set search_path = public as $$
declare
  alike integer;
begin
  execute format('select count(*) from %1$I where %2$I = ($1).%2$I %3$s', tg_table_name, tg_argv[0],
    case when tg_nargs = 2 then $recent$and created_at > now() - interval '1 hour'$recent$ end) into alike using new;
  if alike >= tg_argv[1]::integer then
    raise exception 'Too many at once; try again later.' using errcode = '53400';
  end if;
  return new;
end $$;

create or replace function keep_updated_at() returns trigger
language plpgsql as $$
begin
  new.updated_at = now();
  return new;
end $$;
