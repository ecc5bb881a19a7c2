export {
  suggestedSolutionsTypes,
  type SuggestedSolutionsType,
  solutionTypes,
  type SolutionType,
  solutionSectionLayoutTypes,
  type SolutionSectionLayoutType,
  solutionItemLayoutTypes,
  type SolutionItemLayoutType,
} from './content';
