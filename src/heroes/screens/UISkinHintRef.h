// An arrow that points at the current one of several steps.
#pragma once

class Node;

namespace QuvUI {

struct UISkinHintRef {
  using OnCalculateHintStep = Delegate<int()>;

  Ref<Node> goArrow;

  void SetHintStep(const std::vector<Vec3>& positions, const OnCalculateHintStep& step) const;
  DESCRIBED(UISkinHintRef)
};

}  // namespace QuvUI
