/** The outcome of an operation, or a failure with code `TIMEOUT` when it takes longer. The operation itself goes on. */
export function withTimeout<T>(operation: PromiseLike<T>, milliseconds: number, label: string): Promise<T> {
  return new Promise((resolve, reject) => {
    const late = Object.assign(new Error(`${label}超时（${milliseconds}ms）`), { code: 'TIMEOUT' });
    const timer = setTimeout(() => reject(late), milliseconds);
    Promise.resolve(operation)
      .then(resolve, reject)
      .then(() => clearTimeout(timer));
  });
}
