import { useState } from 'react';

/** Submits a form, one request at a time. */
export const useSubmit = (send: () => Promise<unknown> | undefined) => {
  const [isSubmitting, setIsSubmitting] = useState(false);
  const submit = async () => {
    if (isSubmitting) return;
    setIsSubmitting(true);
    try {
      await send();
    } finally {
      setIsSubmitting(false);
    }
  };
  return { isSubmitting, submit: () => void submit() };
};
