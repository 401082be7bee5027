/*
 * Registers clips, tracks and events for reflection, measures how long a clip lasts and sets the
 * curve of one member.
 */
#include "engine/anim/Clip.h"

DESCRIBE_ENUM(Wrap) { MEMBERS(Once, Loop); }
DESCRIBE(ClipTrack) { FIELDS(path, member, curve); }
DESCRIBE(ClipEvent) { FIELDS(time, handler, text); }
DESCRIBE(Clip, Asset) { FIELDS(tracks, events, wrap, duration); }

float Clip::length() const {
  // A set duration wins even over later keys. Without one, a last key at 1.5 and an event at 2
  // give 2.
  if (duration > 0) return duration;
  float last = 0;
  for (const ClipTrack& track : tracks) last = std::max(last, track.curve.end());
  for (const ClipEvent& event : events) last = std::max(last, event.time);
  return last;
}

void Clip::curve(const std::string& path, const std::string& member, Curve curve) {
  const auto same = [&](const ClipTrack& one) { return one.path == path && one.member == member; };
  const auto place = std::ranges::find_if(tracks, same);
  if (place == tracks.end()) {
    tracks.push_back({path, member, std::move(curve)});
  } else {
    // Replaced where it stands, so the other tracks keep their places.
    place->curve = std::move(curve);
  }
}
