// Looks for rings of walls. Nothing asks for them yet.
#pragma once

#include "base_ui/simulators/ASimulator.h"
#include "game/map/MapPos.h"

class Wall;

namespace ZVTools {

class AGWallSimulator : public ASimulator {
 public:
  enum class AGSK : int { None = 0, Idle = 1, Selected = 2, Done = 3 };

  struct AGWallData {
    Ref<Wall> data;
    Ref<Wall> pre;
    AGSK state = AGSK::Done;
    std::vector<Ref<Wall>> ckWalls;  // checked from this one

    void Clear();
    DESCRIBED(AGWallData)
  };
  using WallList = std::vector<std::shared_ptr<AGWallData>>;

  static constexpr std::array<MapPos, 4> sDirs{{{-1, 0}, {1, 0}, {0, -1}, {0, 1}}};

  void Update() override {}
  // The map holds a wall or none for each cell, row by row.
  bool CircleDatas(const std::vector<Ref<Wall>>& maps, WallList& rcWalls, Wall* first,
                   Wall* curWall, const std::shared_ptr<AGWallData>& preData, int MaxX, int MaxY);
  static bool IsValidWallExist(const WallList& srcLst, Wall* w);
  DESCRIBED(AGWallSimulator)
};

}  // namespace ZVTools
