// A unit waits for its way: to the best of some targets, or to a place.
#pragma once

#include "game/objects/QELAvatar.h"

struct FindPathRequest {
  Ref<QELAvatar> avatar;
  std::shared_ptr<std::vector<Ref<QELObject>>> targetList;  // none when it goes to a place
  Vec3 tgtPos;

  FindPathRequest() = default;
  FindPathRequest(QELAvatar* avatar, const std::vector<Ref<QELObject>>& targets)
      : avatar(avatar), targetList(std::make_shared<std::vector<Ref<QELObject>>>(targets)) {}
  FindPathRequest(QELAvatar* avatar, Vec3 position) : avatar(avatar), tgtPos(position) {}
  DESCRIBED(FindPathRequest)
};
