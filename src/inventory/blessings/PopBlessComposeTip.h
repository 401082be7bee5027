// Asks before blessings are composed: one into another, or all at once.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class Label;
struct BlessingItemData;

class PopBlessComposeTip : public NewEventDispatcher {
 public:
  Ref<Label> LabTitle, LabMsg;

  void init(int quality);  // all at once
  void init(const std::shared_ptr<BlessingItemData>& used,
            const std::shared_ptr<BlessingItemData>& target);
  void onClickOK();
  void onClickCancel();
  const std::string& UsedGuid() const { return usedGuid; }
  const std::string& TargetGuid() const { return targetGuid; }
  void Clear();

 private:
  std::string usedGuid, targetGuid;
  bool isVip = false;
  DESCRIBED(PopBlessComposeTip)
};
