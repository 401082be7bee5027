// One thing that crafting needs, an item or a resource: how much there is, and how much it takes.
#pragma once

#include "engine/object/Component.h"

class ItemDataManager;
class Label;
class Node;
class UIItemRef;
class UIResouceRef;
struct RequiredConfig;
struct ResConfig;
namespace Inv {
struct Item;
}

class UIRequiredRef : public Component {
 public:
  Ref<UIItemRef> uiRef;
  Ref<Node> root;  // holds the icon of a resource
  Ref<Label> txtName, txtRequireds;

  // Without the item of that guid, which is being crafted.
  void setRequiredConfig(const std::string& selfGuid, const std::shared_ptr<RequiredConfig>& rCf,
                         bool includeUpgrade);
  void setRequiredConfig(const std::string& selfGuid, const ResConfig& rCf);
  void refreshUI();
  void removeRequiredConfig();
  void destroyResouceRef();
  void SetRequiredDesc(bool bShow);

  bool IsValid() const { return mIsValid; }
  bool HasEnough() const { return leftNum >= gainNum; }
  int UsedMoreLevel() const { return mOverLevel; }  // how far above the level asked for

 private:
  Ref<UIResouceRef> uiResRef;
  std::vector<std::shared_ptr<Inv::Item>> leftRefs;  // that can pay for it
  int leftNum = 0, gainNum = 0;                      // there is, it takes
  int mOverLevel = 0;
  bool mIsValid = false;
  Ref<ItemDataManager> mDataMgr;
  DESCRIBED(UIRequiredRef)
};
