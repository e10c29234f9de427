import { contentUrl } from '../config/config';

export const getPublicAWSUrl = (imageName: string) => `${contentUrl}/images/${imageName}`;

export const getIconUrl = (iconName: string) => `${contentUrl}/library/icons/${iconName}`;
