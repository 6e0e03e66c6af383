/*
 * Drives a wheel of 2000 rows with made-up touch events and reads the chosen row from what screen
 * readers are told. `Numbers` keeps the row in state, as an owner has to, so the second gesture
 * starts where the first ended.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Wheels } from './Wheels';

function Numbers() {
  const [row, setRow] = useState(50);
  return (
    <Wheels
      columns={[{ key: '', rowCount: 2000, labelOf: (place) => `第${place}行`, row }]}
      onRow={(_, newRow) => setRow(newRow)}
    />
  );
}

const wheel = () => screen.getByRole('slider');
const chosen = () => wheel().props['aria-valuetext'] as string;
const touch = (type: 'Grant' | 'Move' | 'Release', y: number, time: number) =>
  fireEvent(wheel(), `responder${type}`, {
    nativeEvent: { identifier: '1', pageY: y, timestamp: time, touches: [] },
  });

test('a finger drags the wheel from row to row, and a push carries it further', () => {
  render(<Numbers />);
  // Only rows near the chosen one may be drawn, not all 2000.
  expect(screen.getAllByText(/行$/).length).toBeLessThan(30);
  touch('Grant', 500, 0);
  touch('Move', 425, 300);
  // The finger rests for 300 ms before it lifts, so no speed is left: 75 upwards take row 50 to
  // 52.
  touch('Release', 425, 600);
  expect(chosen()).toBe('第52行');

  touch('Grant', 500, 1000);
  touch('Move', 480, 1010);
  touch('Move', 440, 1030);
  // 60 upwards within 31 ms is a shorter way than before, so only the speed can carry the wheel
  // from 52 past 60.
  touch('Release', 440, 1031);
  expect(Number(/\d+/.exec(chosen())![0])).toBeGreaterThan(60);
});
