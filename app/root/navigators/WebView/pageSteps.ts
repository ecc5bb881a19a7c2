/** The member's steps from page to page, as far as back and forward need them. */
export type PageSteps = {
  address: string;
  step: number;
  highestStep: number;
  /** False after a step back or forward, whose page isn't a new one. */
  countsNext: boolean;
};

export const startAt = (address: string): PageSteps => ({ address, step: 0, highestStep: 0, countsNext: true });

/** The page tells its address, often several times. */
export function arriveAt(steps: PageSteps, address: string): PageSteps {
  const isNew = address !== steps.address && steps.countsNext;
  const step = isNew ? steps.step + 1 : steps.step;
  return { address, step, highestStep: isNew ? step : steps.highestStep, countsNext: true };
}

export const goBack = (steps: PageSteps): PageSteps => ({ ...steps, step: steps.step - 1, countsNext: false });
export const goForward = (steps: PageSteps): PageSteps => ({ ...steps, step: steps.step + 1, countsNext: false });

export const canGoBack = ({ step }: PageSteps) => step > 0;
export const canGoForward = ({ step, highestStep }: PageSteps) => step < highestStep;
