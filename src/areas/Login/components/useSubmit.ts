import { useState } from 'react';

/** Sends a form once at a time and tells while it does. */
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
