import { featureComponent } from '@/components/shared/featureComponent';

/** Ways to what newcomers need. The feed provides them. */
export const { Component: SolutionSections, provide: provideSolutionSections } = featureComponent(() => null);
