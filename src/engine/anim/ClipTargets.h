// What the tracks of a clip drive below the node on which it plays, looked up once.
#pragma once

#include "engine/anim/Clip.h"
#include "engine/anim/Member.h"

class ClipTargets {
 public:
  void show(const Clip& clip, const Node& node, float time);

 private:
  std::vector<Member> members_;  // one for each track
};
