/*
 * Fetches the troop bundle asynchronously, keeps the newest one that arrived and tells the caller
 * through a single stored callback.
 */
#include "boot/login/InReviewResourceManager.h"

#include "engine/store/Bundle.h"
#include "scripting/QelCsProxy.h"

namespace QuvUI {

DESCRIBE(InReviewResourceManager) { CONSTANTS(cArmyAbName); }

void InReviewResourceManager::LoadArmyResources(const Action& dlg) {
  mAbDlg = dlg;
  if (mArmyAb) mAbDlg();
  QuvLua::QelCsProxy::Instance()->LoadAssetBundleAsync(
      cArmyAbName, {this, &InReviewResourceManager::OnArmyLoaded});
}

void InReviewResourceManager::OnArmyLoaded(const std::string& /*name*/, Ref<Bundle> bundle) {
  if (bundle) {
    if (mArmyAb && mArmyAb != bundle) mArmyAb->unload();  // what came from it stays in use
    mArmyAb = bundle;
  }
  // Runs after a failed load too, with any earlier bundle still held.
  mAbDlg();
}

}  // namespace QuvUI
