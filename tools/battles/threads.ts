import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { Worker, isMainThread, parentPort, workerData } from 'node:worker_threads';

const THREADS = Number(process.env['THREADS']) || Math.max(1, availableParallelism() - 1);
const MARK = 'jobs';

/** Has jobs done side by side. The file that is named is the tool's own, whose threads call `work`. */
export async function share<J, R>(
  jobs: readonly J[],
  file: string,
  threads = THREADS,
  onResult?: (one: R) => void,
): Promise<R[]> {
  const left = [...jobs];
  const results: R[] = [];
  const thread = (): Promise<void> =>
    new Promise((done, failed) => {
      const worker = new Worker(fileURLToPath(file), {
        workerData: MARK,
        // What battles tell the console would hide the results.
        stdout: true,
        execArgv: ['--import', './tools/navigator.mjs'],
      });
      const next = (): void => {
        const job = left.shift();
        // eslint-disable-next-line unicorn/require-post-message-target-origin -- a thread, not a window
        if (job) worker.postMessage(job);
        else void worker.terminate().then(() => done());
      };
      worker.on('message', (one: R) => {
        results.push(one);
        onResult?.(one);
        next();
      });
      worker.on('error', failed);
      next();
    });
  await Promise.all(Array.from({ length: Math.min(jobs.length, threads) }, thread));
  return results;
}

/** In a thread that `share` has begun: does what it is told. */
export function work<J, R>(what: (job: J) => Promise<R>): void {
  if (isMainThread || workerData !== MARK) return;
  console.log = () => undefined;
  // eslint-disable-next-line unicorn/require-post-message-target-origin -- a thread, not a window
  parentPort?.on('message', (job: J) => void what(job).then((one) => parentPort?.postMessage(one)));
}
