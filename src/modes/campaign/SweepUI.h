// Sweeps a challenge without a battle, and shows what it has brought. The challenges against the
// computer share it with those of the alliance.
#pragma once

#include "engine/object/Component.h"

class Label;
class Node;
class UIItemRef;
class ZVSnsEvent;
enum class VipAssets_PrivilegeType : int;
namespace Inv {
struct Item;
}

class SweepUI : public Component {
 public:
  Event<VipAssets_PrivilegeType> evtComplete;  // after each sweep for the alliance
  Ref<Node> rootResultUI;
  Ref<Label> txtTitle;
  Ref<Node> rootContext;  // of the loot
  Ref<Label> txtContext;

  static SweepUI* sInstance();

  void Open();
  void Close();
  void DoSweep(VipAssets_PrivilegeType type, const std::string& dungeonID);
  void DoSweepV2(VipAssets_PrivilegeType type, const std::string& challenge_id);  // of the table
  void ClearItems();
  void OnVipChanged(const std::shared_ptr<ZVSnsEvent>& evt);

  void onWake() override;
  void onStart() override;

 private:
  void Begin();
  void Refuse(int code);
  void ShowItems(const std::shared_ptr<std::vector<std::shared_ptr<Inv::Item>>>& loot);

  std::vector<Ref<UIItemRef>> mUiItems;
  DESCRIBED(SweepUI)
};
