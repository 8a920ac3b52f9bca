/**
 * Draws the dialog box as bare markup: title and body are empty, the buttons take their words from
 * data-i18n keys, and no handler is attached here. The title's id must match aria-labelledby,
 * which names the dialog.
 */
export default () => (
  <div class="modal-overlay" id="modalOverlay">
    <div class="modal-box" role="dialog" aria-modal="true" aria-labelledby="modalTitle">
      <div class="modal-header">
        <h3 class="modal-title" id="modalTitle" />
        <button
          class="modal-close-btn btn btn-icon btn-quiet"
          type="button"
          data-i18n-aria-label="common.close"
        >
          ×
        </button>
      </div>
      <div class="modal-body" />
      <div class="modal-footer">
        <button class="modal-btn modal-cancel btn btn-secondary" type="button" data-i18n="common.cancel" />
        <button class="modal-btn modal-confirm btn" type="button" data-i18n="common.confirm" />
      </div>
    </div>
  </div>
);
