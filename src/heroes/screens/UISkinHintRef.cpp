#include "heroes/screens/UISkinHintRef.h"

namespace QuvUI {

DESCRIBE(UISkinHintRef) { FIELDS(goArrow); }

void UISkinHintRef::SetHintStep(const std::vector<Vec3>& /*positions*/,
                                const OnCalculateHintStep& /*step*/) const {
  NOT_BUILT();
}

}  // namespace QuvUI
