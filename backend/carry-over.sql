-- Fetches what people have made from the schemas old_public and old_accounts, in the columns that both sides have.
-- What the app itself brings is there already and stays. Rows that the new definition refuses end it, with nothing changed.

do $$
declare
  target record;
  entry record;
  refused integer;
  reason text;
begin
  -- Rows may arrive before those they point at.
  set local session_replication_role = replica;

  for target in
    select format('%I.%I', table_schema, table_name) as name,
      format('old_%s.%I', table_schema, table_name) as old,
      string_agg(quote_ident(column_name), ', ') as columns,
      max(column_name) filter (where is_identity = 'YES') as numbered
    from information_schema.tables
    join information_schema.columns as present using (table_schema, table_name)
    where table_schema in ('public', 'accounts') and table_type = 'BASE TABLE' and exists (
      select from information_schema.columns as past
      where past.table_schema = 'old_' || present.table_schema
        and (past.table_name, past.column_name) = (present.table_name, present.column_name))
    group by table_schema, table_name
  loop
    refused := 0;
    for entry in execute format('select to_json(o) as row from %s o', target.old) loop
      begin
        execute format('insert into %1$s (%2$s) overriding system value
          select %2$s from json_populate_record(null::%1$s, $1)
          on conflict do nothing', target.name, target.columns) using entry.row;
      exception when others then
        refused := refused + 1;
        reason := sqlerrm;
      end;
    end loop;
    if refused > 0 then
      raise exception '% has no place for % of its rows: %', target.name, refused, reason using errcode = 'KNROW';
    end if;

    if target.numbered is not null then
      execute format('select setval(pg_get_serial_sequence(%1$L, %2$L), max(%2$I)) from %1$s',
        target.name, target.numbered);
    end if;
  end loop;
end $$;

drop schema old_public, old_accounts cascade;
