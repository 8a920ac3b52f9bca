/*
 * Lays out the empty page that the detail script later fills. The kind decides the texts, the way
 * back, the script and the button's id, while `data-field` names each place after a tag, a fact or
 * a fixed part such as `reqs`. The screen finds its places by these names, so both sides have to
 * change together. Fixed headings carry `data-i18n` keys instead and are not touched by the entry.
 */
import type { TextKey } from '@/lib/text-key';
import { DiscoverPage } from '../page';
import type { PictureName } from '../pictures';
import type { OpportunityKind } from './kinds';

type DetailPageProps = {
  /**
   * Its tags and facts become places in the order given, so this also sets the order on the page.
   */
  kind: OpportunityKind;
  /** The branch of the entries' texts. */
  entries: `discover.${string}`;
  /**
   * Chooses the banner's picture; the emoji on the stage comes from the entry.
   */
  picture: PictureName;
  /** Looks once more whether the reader has applied. */
  guarded?: boolean;
};

/** The page of one opportunity. Its script writes the entry into the places that carry the names of its fields. */
export function OpportunityPage({ kind, entries, picture, guarded }: DetailPageProps) {
  // The cast is needed because the key is put together from parts. Such keys do not stand in the
  // markup, which is why the kind's branch is also passed in `texts`.
  const text = (name: string) => `${kind.texts}.${name}` as TextKey;
  // Turns a field into its label's key: `deadline` of a competition gives
  // `discover.competitionDetail.factDeadline`. A new fact therefore needs a text under that name.
  const label = (field: string) => text(`fact${field[0]!.toUpperCase()}${field.slice(1)}`);
  // The first tag gets the stronger badge, and it is the same one that the screen marks as over.
  const [first, second] = kind.tags;
  return (
    <DiscoverPage
      title={text('docTitle')}
      class="opportunity"
      css={['/css/opportunity.css']}
      banner={{ title: text('bannerTitle'), sub: text('bannerSub'), picture, entry: true }}
      back={{ href: kind.list, text: text('back') }}
      texts={[kind.texts, entries, 'discover.notices']}
      scripts={[`/js/discover/${kind.name}-detail.js`]}
      start="/js/discover/detail-boot.js"
      last={guarded ? '/js/discover/applied-guard.js' : undefined}
    >
      <div class="title-row">
        <h1 data-field="title" />
        <div class="row">
          <span class="badge badge-indigo" data-field={first} />
          <span class="badge badge-quiet" data-field={second} />
        </div>
        <button type="button" class="btn btn-secondary btn-small" id="btnFav" />
      </div>
      <div class="offer">
        <div class="stage" id="entryStage">
          <img id="entryEmoji" class="emoji" width="116" height="116" alt="" />
        </div>
        <dl class="facts card">
          {kind.facts.map((field) => (
            <div key={field} class={field === 'deadline' ? 'until' : undefined}>
              <dt data-i18n={label(field)} />
              <dd data-field={field} />
              {field === 'deadline' && <dd data-field="next" hidden />}
            </div>
          ))}
        </dl>
      </div>
      <div class="about">
        <section>
          <h2 data-i18n={text('secIntro')} />
          <p data-field="desc" />
          <a class="note" id="entryNotice" href={kind.list} hidden>
            <span data-field="notice" /> <b data-i18n="discover.notices.more" />
          </a>
        </section>
        <section>
          <h2 data-i18n={text('secReqs')} />
          <ul data-field="reqs" />
        </section>
        <section>
          <h2 data-i18n={text('secSteps')} />
          <ul data-field="steps" />
        </section>
        <div class="apply">
          <button type="button" class="btn btn-wide" id={kind.buttonId} data-i18n={text('applyBtn')} />
          <p class="note note-amber" id="applyNote" hidden />
        </div>
      </div>
    </DiscoverPage>
  );
}
