/** Servers write "A" for nine or more and "C" for none. What is no number is none that can be sold. */
export const seatsLeft = (seats?: string | number | null) =>
  seats === 'A' ? 9 : Math.max(0, Number(seats) || 0);
