#include "battle/effects/ZVAnimationEventHelper.h"

namespace QuvUI {

DESCRIBE(ZVAnimationEventHelper, Component) {
  PARTS(keys);
  HANDLERS(OnFrameEventEnter);
}

void ZVAnimationEventHelper::OnFrameEventEnter(const std::string& /*aname*/) { NOT_BUILT(); }

Ref<Clip> ZVAnimationEventHelper::GetClip(const std::vector<Ref<Clip>>& /*clips*/,
                                          const std::string& /*aname*/) {
  NOT_BUILT();
}

void ZVAnimationEventHelper::onStart() { NOT_BUILT(); }

void ZVAnimationEventHelper::SetAnimatorEvents() { NOT_BUILT(); }

DESCRIBE(ZVAnimationEventHelper::KeyAnimEventConf) { FIELDS(aName, keyTime); }

}  // namespace QuvUI
