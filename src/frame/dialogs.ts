/** Functions that every page with the dialog script has. */
export type ModalOptions = {
  confirmText?: string;
  cancelText?: string;
  showConfirm?: boolean;
  showCancel?: boolean;
};

declare global {
  interface Window {
    /** The body is markup: callers escape whatever they put into it. */
    openModal?(
      title: string,
      markup: string,
      onConfirm?: () => void,
      onCancel?: () => void,
      options?: ModalOptions,
    ): void;
    confirmDialog?(title: string, markup: string, onConfirm?: () => void): void;
    showToast?(message: string, milliseconds?: number): void;
    initBackToTop?(): void;
  }
}
