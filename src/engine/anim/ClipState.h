// How one player stands with one clip. Time, speed and wrap can be written while it plays.
#pragma once

#include "engine/anim/Clip.h"

struct ClipState {
  Ref<Clip> clip;
  float time = 0;   // seconds from the start of the clip
  float speed = 1;  // below 0 backwards
  Wrap wrap = Wrap::Once;

  float length() const { return clip ? clip->length() : 0; }
  bool atEnd() const;  // nothing is left to play in its direction

  // Moves on by so many seconds at its own speed, adds the events that lie on the way, and gives
  // how often it went round.
  int move(float seconds, const std::vector<ClipEvent>& events, std::vector<ClipEvent>& passed);
  bool fresh = true;  // an event at the very start is still to come
  DESCRIBED(ClipState)
};
