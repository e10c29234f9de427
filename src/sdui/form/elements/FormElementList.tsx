import type { ComponentProps, ReactElement } from 'react';
import { FlatList } from 'react-native';

import type { FormElement } from '../types';
import { Separator } from './ListHeader';

export type RenderElement = (item: { item: FormElement; index: number }) => ReactElement;

type FormElementListProps = Partial<Omit<ComponentProps<typeof FlatList<FormElement>>, 'data' | 'renderItem'>> & {
  elements: FormElement[];
  renderElement: RenderElement;
};

export const FormElementList = ({ elements, renderElement, ...list }: FormElementListProps) => (
  <FlatList
    scrollEnabled={false}
    ItemSeparatorComponent={Separator}
    keyExtractor={(_, index) => String(index)}
    {...list}
    data={elements}
    renderItem={renderElement}
  />
);
