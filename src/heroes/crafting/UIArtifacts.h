// The cells for artifacts beside a hero, with outlines of those that fit.
#pragma once

#include "engine/object/Component.h"

class UICell;

namespace QuvUI {

class UIArtifacts : public Component {
 public:
  const std::vector<Ref<UICell>>& Cells();
  void SetCellSketches(int heroId);

 private:
  std::vector<Ref<UICell>> mCells;
  DESCRIBED(UIArtifacts)
};

}  // namespace QuvUI
