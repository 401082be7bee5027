// Walks the last path that was found for the unit 0, backwards.
#pragma once

#include "engine/object/Component.h"

class Mover : public Component {
 public:
  void Move();
  void onFrame() override;

 private:
  static constexpr float speed = 10;
  std::vector<Vec3> pathList;
  Vec3 startPos, endPos, dir;
  int count = 0;  // of endPos in the path; -1 after the last point
  bool finished = false;
  DESCRIBED(Mover)
};
