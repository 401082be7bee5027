// Loads the bundle of troop templates for the build that a store reviews.
#pragma once

#include "core/patterns/Singleton.h"

class Bundle;

namespace QuvUI {

class InReviewResourceManager : public Gof::Singleton<InReviewResourceManager> {
 public:
  void LoadArmyResources(const Action& dlg);
  Bundle* ArmyAssetBundle() const { return mArmyAb; }

 private:
  static constexpr const char* cArmyAbName = "avatar/armies";

  void OnArmyLoaded(const std::string& name, Ref<Bundle> bundle);

  Ref<Bundle> mArmyAb;
  Action mAbDlg;
  DESCRIBED(InReviewResourceManager)
};

}  // namespace QuvUI
