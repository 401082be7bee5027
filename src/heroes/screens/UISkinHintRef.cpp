/*
 * Places an arrow at the position whose index a callback supplies, and hides it when that index
 * has no position.
 */
#include "heroes/screens/UISkinHintRef.h"

#include "engine/object/Node.h"

namespace QuvUI {

DESCRIBE(UISkinHintRef) { FIELDS(goArrow); }

void UISkinHintRef::SetHintStep(const std::vector<Vec3>& positions,
                                const OnCalculateHintStep& step) const {
  if (!goArrow || !step) return;
  const int index = step();
  // With three positions, indexes 0 to 2 show the arrow, while -1 or 3 hides it.
  const bool shown = index >= 0 && index < std::ssize(positions);
  goArrow->active(shown);
  if (!shown) return;
  // The positions are converted to the space of the arrow's parent, because localPosition is
  // measured there; z is then flattened to the parent's plane.
  Vec3 place = goArrow->parent()->toLocal(positions[static_cast<std::size_t>(index)]);
  place.z = 0;
  goArrow->localPosition(place);
}

}  // namespace QuvUI
