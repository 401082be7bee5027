/*
 * Serves up to three requests a frame on the fire of the wall it belongs to. A flag is cleared as
 * it is read; without a wall or a fire, onFrame returns before that and the requests stay pending.
 */
#include "unmade/base_ui/simulators/BaleFireHelper.h"

#include "base/walls_and_items/Wall.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"

namespace ZVTools {

DESCRIBE(BaleFireHelper, Component) { PARTS(bSetOrgPos, bSetOffset, bReset, wallLv); }

void BaleFireHelper::onFrame() {
  auto* const wall = get<Wall>();
  if (!wall || !wall->cfxBalefire) return;
  Node& fire = wall->cfxBalefire->node();
  // The origin is taken before the offset, so asking for both in one frame gives an offset of
  // zero.
  if (std::exchange(bSetOrgPos, false)) wall->orgPos = fire.localPosition();
  if (std::exchange(bSetOffset, false)) {
    if (wallLv >= 0 && wallLv < wall->offsets.size()) {
      wall->offsets[wallLv] = fire.localPosition() - wall->orgPos;
    } else {
      Log::error("Warning please alloc the offset size!");
    }
  }
  if (std::exchange(bReset, false)) fire.localPosition(wall->orgPos);
}

}  // namespace ZVTools
