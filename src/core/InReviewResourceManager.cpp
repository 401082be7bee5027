/*
 * Defines a manager that starts loading army resources with an Action and receives the result as a
 * named bundle.
 */
#include "core/InReviewResourceManager.h"

namespace QuvUI {

DESCRIBE(InReviewResourceManager) { CONSTANTS(cArmyAbName); }

void InReviewResourceManager::LoadArmyResources(const Action& /*dlg*/) { NOT_BUILT(); }

void InReviewResourceManager::OnArmyLoaded(const std::string& /*name*/, Ref<Bundle> /*bundle*/) {
  NOT_BUILT();
}

}  // namespace QuvUI
