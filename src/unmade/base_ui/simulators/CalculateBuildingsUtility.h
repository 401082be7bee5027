// Settings of two tools for developers, which count buildings and find those that overlap.
#pragma once

#include "engine/object/Component.h"
#include "game/objects/QELObjectID.h"

// Holds the state of two tool windows, with no behaviour of its own. Both keep a list of
// overlapping buildings and an index for it; the first adds a count of buildings by id and level.
// Their rectangles start out alike, 80 down from the top.
class QELBuilding;

namespace ZVTools {

class CalculateBuildingsUtility : public Component {
 public:
  // One row of the count, for one id at one level. A fresh row means no walls of level 0.
  struct BuildCountConf {
    QELObjectID bid = BID_Wall;
    int level = 0;
    int number = 0;

    std::string ToString() const;
    DESCRIBED(BuildCountConf)
  };

  static constexpr const char* cMaskName = "GUIMask";

  Rect uiRect{0, 80, 300, 220};
  bool mShowList = false;
  QELObjectID tgtId = BID_Wall;
  Vec2 mScrollBar;
  std::vector<BuildCountConf> mBldCfgs;
  int mOverlapIdx = 0;
  std::vector<Ref<QELBuilding>> mOverlapBuildings;
  DESCRIBED(CalculateBuildingsUtility)
};

class OverlapBuildingUtility : public Component {
 public:
  static constexpr const char* cMaskName = "GUIMask";

  Rect uiRect{0, 80, 300, 220};
  int mOverlapIdx = 0;
  std::vector<Ref<QELBuilding>> mOverlapBuildings;
  DESCRIBED(OverlapBuildingUtility)
};

}  // namespace ZVTools
