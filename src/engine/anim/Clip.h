// A named animation: curves that drive a node and what stands below it, and events that call
// handlers on the way. Many players share one clip; each keeps its own time.
#pragma once

#include "engine/anim/Curve.h"
#include "engine/object/Asset.h"

enum class Wrap { Once, Loop };

// What a curve drives: the node at `path` below the player (empty: its own node), and there
//   localPosition.x, localAngles.z, localScale.y, active   of the node
//   alpha, ratio, color.r                                  of the first component that has it
//   PetMaterialHelper.alpha                                of the component of that class
struct ClipTrack {
  std::string path, member;
  Curve curve;
  DESCRIBED(ClipTrack)
};

// Calls a handler of the player's node with a text.
struct ClipEvent {
  float time = 0;
  std::string handler, text;
  DESCRIBED(ClipEvent)
};

class Clip : public Asset {
 public:
  std::vector<ClipTrack> tracks;
  std::vector<ClipEvent> events;
  Wrap wrap = Wrap::Once;
  float duration = 0;  // seconds; 0 is up to the last key or event

  float length() const;
  // Sets the curve of one member, in place of an earlier one.
  void curve(const std::string& path, const std::string& member, Curve curve);
  DESCRIBED(Clip)
};
