/** The system takes no longer than this to remove a window. */
const REMOVAL = 500;

type Turn = { show: () => void };

/**
 * An iPhone shows one window at a time over a view, and loses any other that is opened before the last has gone. So
 * windows take turns: the one that enters is told when it may show itself, and gives the turn up with the answer.
 */
export function createWindowTurns() {
  const turns: Turn[] = []; // the first one has the screen

  const end = (turn: Turn) => {
    const wasFirst = turns[0] === turn;
    turns.splice(turns.indexOf(turn), 1);
    if (wasFirst) turns[0]?.show();
  };

  return function enter(show: () => void): () => void {
    const turn = { show };
    turns.push(turn);
    if (turns[0] === turn) show();
    return () => {
      if (turns[0] === turn) setTimeout(end, REMOVAL, turn);
      else end(turn);
    };
  };
}
