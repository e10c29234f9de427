/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';

/** Examples of a family by title. */
export type Examples = Record<string, ComponentType>;

const files = require.context('..', true, /\.gallery\.tsx$/);

const nameOf = (file: string) => file.replace(/^.*\//, '').replace('.gallery.tsx', '').toLowerCase();

const fileOf = Object.fromEntries(files.keys().map((file) => [nameOf(file), file]));

export const families = Object.keys(fileOf).sort();

export const examplesOf = (family: string) => {
  const file = fileOf[family];
  return file ? files<{ examples: Examples }>(file).examples : undefined;
};
