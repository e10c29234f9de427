/*
 * Maps two route names to the screens that they open.
 */
import { StaticStory } from './story/StaticStory';
import { UniversalContentScreen } from './UniversalContentScreen';

export const pages = { 'Content/UniversalContent': UniversalContentScreen, StaticStory };
