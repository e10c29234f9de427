/*
 * Describes an investor whose application was stopped by three open issues. Each issue carries a
 * label, a message and the codes of the fields to edit, and the application holds the answers that
 * they are about. Everything is plain data, without a begin step.
 */
import type { DemoInvestor } from '../world/demoInvestor.ts';

/**
 * The two birthdays differ on purpose of the first issue: the person has April 12 (04/12/1988,
 * month first), the application December 4 (1988-12-04), so day and month are swapped. The
 * visaExpiry of 2026-04-01 belongs to the third issue. Correcting either value here would leave
 * its issue without a cause.
 */
export const investor: DemoInvestor = {
  purpose: 'must correct three things in his application',
  person: {
    userId: 'hugo',
    email: 'hugo@example.com',
    firstName: 'Hugo',
    lastName: 'Okafor',
    phone: '5554443322',
    birthday: '04/12/1988',
    ssnLast4: '4322',
    address: { line1: '36 Mill Street', line2: '', city: 'Concord', state: 'NH', zipCode: '03301' },
    issues: {
      open: [
        {
          code: 'identity',
          label: 'date of birth and Social Security number',
          message: 'They did not match official records.',
          editFields: ['DOB', 'SSN'],
        },
        {
          code: 'residence',
          label: 'address',
          message: 'We could not confirm where you live.',
          editFields: ['ADDRESS'],
        },
        {
          code: 'visa',
          label: 'visa expiration',
          message:
            'The visa that you told us about expires soon, and you can only keep an account if you may stay in the country for at least three more months. If your visa was renewed, please enter the new date as it is printed on the document. If it was not, please write to us before you continue: we will help you.',
          editFields: ['VISA_EXPIRATION'],
        },
      ],
    },
  },
  application: {
    birthday: '1988-12-04',
    citizenship: 'visa',
    citizenshipCountry: 'NG',
    birthCountry: 'NG',
    visaType: 'O1',
    visaExpiry: '2026-04-01',
    employmentStatus: 'employed',
    employerInfo: { jobTitle: 'Cellist', employerName: 'Granite Symphony' },
  },
  accounts: [{ accountId: 'H1', type: 'individual', label: 'Individual', opened: '2025-10-06' }],
  banks: [{ id: 'bank-H1', accountId: 'H1', label: 'Granite Checking', lastDigits: '7714' }],
  deposits: [['H1', '2025-10-08', { corestone: 4200, cash: 300 }]],
};
