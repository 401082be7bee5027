#include "engine/anim/Clip.h"

DESCRIBE_ENUM(Wrap) { MEMBERS(Once, Loop); }

DESCRIBE(ClipTrack) { FIELDS(path, member, curve); }

DESCRIBE(ClipEvent) { FIELDS(time, handler, text); }

DESCRIBE(Clip, Asset) { FIELDS(tracks, events, wrap, duration); }

float Clip::length() const { NOT_BUILT(); }

void Clip::curve(const std::string& /*path*/, const std::string& /*member*/, Curve /*curve*/) {
  NOT_BUILT();
}
