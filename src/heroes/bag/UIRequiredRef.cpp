#include "heroes/bag/UIRequiredRef.h"

DESCRIBE(UIRequiredRef, Component) { PARTS(uiRef, root, txtName, txtRequireds); }

void UIRequiredRef::setRequiredConfig(const std::string& /*selfGuid*/,
                                      const std::shared_ptr<RequiredConfig>& /*rCf*/,
                                      bool /*includeUpgrade*/) {
  NOT_BUILT();
}

void UIRequiredRef::setRequiredConfig(const std::string& /*selfGuid*/, const ResConfig& /*rCf*/) {
  NOT_BUILT();
}

void UIRequiredRef::refreshUI() { NOT_BUILT(); }

void UIRequiredRef::removeRequiredConfig() { NOT_BUILT(); }

void UIRequiredRef::destroyResouceRef() { NOT_BUILT(); }

void UIRequiredRef::SetRequiredDesc(bool /*bShow*/) { NOT_BUILT(); }
