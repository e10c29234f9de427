import { BasicTemplate } from './BasicTemplate';
import { ImageBackground } from './ImageBackground';
import { SplashBody, TemplateBody } from './TemplateBody';
import { TemplateFooter } from './TemplateFooter';
import { TemplateHeader } from './TemplateHeader';

export const Templates = {
  Basic: BasicTemplate,
  ImageBackground,
};

export const TemplateElements = {
  Header: TemplateHeader,
  Body: TemplateBody,
  SplashBody,
  Footer: TemplateFooter,
};
