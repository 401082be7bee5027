#include "base_ui/simulators/AGWallSimulator.h"

namespace ZVTools {

DESCRIBE(AGWallSimulator, ASimulator) {}

bool AGWallSimulator::CircleDatas(const std::vector<Ref<Wall>>& /*maps*/, WallList& /*rcWalls*/,
                                  Wall* /*first*/, Wall* /*curWall*/,
                                  const std::shared_ptr<AGWallData>& /*preData*/, int /*MaxX*/,
                                  int /*MaxY*/) {
  NOT_BUILT();
}

bool AGWallSimulator::IsValidWallExist(const WallList& /*srcLst*/, Wall* /*w*/) { NOT_BUILT(); }

DESCRIBE_ENUM(AGWallSimulator::AGSK) { MEMBERS(None, Idle, Selected, Done); }

DESCRIBE(AGWallSimulator::AGWallData) { FIELDS(data, pre, state, ckWalls); }

void AGWallSimulator::AGWallData::Clear() { NOT_BUILT(); }

}  // namespace ZVTools
