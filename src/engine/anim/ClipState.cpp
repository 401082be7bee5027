/*
 * Moves the time of a clip and collects the events on the way: the step is added, the time is
 * folded or clamped to the length, and the events are chosen by the old and the new time.
 */
#include "engine/anim/ClipState.h"

DESCRIBE(ClipState) { FIELDS(clip, time, speed, wrap, fresh); }

bool ClipState::atEnd() const {
  if (wrap == Wrap::Loop) return false;
  return (speed > 0 && time >= length()) || (speed < 0 && time <= 0);
}

int ClipState::move(float seconds, const std::vector<ClipEvent>& events,
                    std::vector<ClipEvent>& passed) {
  const float all = length(), from = time, way = seconds * speed;
  int rounds = 0;
  time += way;
  if (wrap == Wrap::Loop && all > 0) {
    // With a length of 2, 1.5 and a step of 1 give 2.5: one round, time 0.5. Backwards, 0.5
    // becomes -0.5: round -1, time 1.5.
    rounds = num::toInt(std::floor(time / all));
    time = num::clamp(time - static_cast<float>(rounds) * all, 0.0f, all);
  } else {
    time = num::clamp(time, 0.0f, all);
  }
  // An event is called once, however often a long step goes round.
  const bool starts = std::exchange(fresh, false);
  const auto onTheWay = [&](float at) {
    // The move that arrived here has already passed this event, so it counts only on a fresh
    // start.
    if (at == from) return starts;
    const bool ahead = way >= 0 ? at > from : at < from;
    const bool reached = way >= 0 ? at <= time : at >= time;
    return rounds == 0 ? ahead && reached : ahead || reached;
  };
  std::ranges::copy_if(events, std::back_inserter(passed), onTheWay, &ClipEvent::time);
  std::ranges::stable_sort(passed, {}, [&](const ClipEvent& one) {
    const float away = way >= 0 ? one.time - from : from - one.time;
    return std::pair(away < 0, away);  // behind the start only after going round
  });
  return std::abs(rounds);
}
