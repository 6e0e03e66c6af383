/*
 * Builds the agreement and the policy once, when the module loads, by handing a name to the shared
 * text builders.
 */
import type { LegalText } from './LegalText';
import {
  collectionSections,
  handlingSections,
  policyIntroduction,
  recommendationSection,
  updateSection,
} from './privacySections';
import { serviceAgreementOf } from './serviceAgreementText';

export const formerServiceAgreement = serviceAgreementOf('Velunor');

/**
 * Sections appear in the order in which they are spread here.
 */
export const formerPrivacyPolicy: LegalText = {
  introduction: policyIntroduction('Brisel'),
  sections: [
    ...collectionSections('Brisel'),
    ...handlingSections('Brisel', ['六', '七', '八', '九', '十']),
    recommendationSection,
    updateSection,
  ],
};
