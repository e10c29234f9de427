import { Spacer } from '../../../design/foundations/layout/Spacer';
import { ContentNavHeader } from '../ContentNavHeader';
import { FilterPillBar, type FilterPillBarProps } from './FilterPillBar';

export const FilterHeader = ({ title, ...filters }: FilterPillBarProps & { title: string }) => (
  <>
    <ContentNavHeader title={title} />
    <Spacer.V spacing={3} />
    <FilterPillBar {...filters} />
  </>
);
