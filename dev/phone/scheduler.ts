type Run = (isLate: boolean) => unknown;
type Task = { run: Run | null };

const isRun = (value: unknown): value is Run => typeof value === 'function';

/** React's tasks, one after the other. */
export const createScheduler = (callApp: (run: () => unknown) => unknown) => ({
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_scheduleCallback(_priority: number, run: Run): Task {
    const task: Task = { run };
    const work = () => {
      const rest = callApp(() => task.run?.(false));
      task.run = isRun(rest) ? rest : null;
      if (task.run) setImmediate(work);
    };
    setImmediate(work);
    return task;
  },
  unstable_cancelCallback(task?: Task) {
    if (task) task.run = null;
  },
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => {},
  unstable_now: () => performance.now(),
  unstable_getCurrentPriorityLevel: () => 3,
});
