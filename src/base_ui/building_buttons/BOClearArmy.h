// The button that ends the alliance castle's wait between two requests for troops, for an item.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"
#include "net/requests/ZVSnsEvent.h"

class EmpireCastle;
class Label;
class QELBuilding;
namespace Inv {
struct Item;
}

// From the gameplay table.
struct BOClearArmy_EmpireAccConf {
  std::string empire_acc_code;  // of the item
  DESCRIBED(BOClearArmy_EmpireAccConf)
};

class BOClearArmy : public BuildingOperate {
 public:
  using EmpireAccConf = BOClearArmy_EmpireAccConf;

  class UseAccSupportEvent : public ZVSnsEvent {
   public:
    struct ServerData {
      int code = 0;
      std::shared_ptr<Inv::Item> item;  // as the bag has it now
      DESCRIBED(ServerData)
    };

    void SetData(const std::string& item_guid, int build_id);
    std::shared_ptr<ServerData> Data();

   private:
    static constexpr const char* api_name = "build.accSupport";
    DESCRIBED(UseAccSupportEvent)
  };

  Ref<Label> txtNum;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_ClearArmy"; }

 private:
  Ref<EmpireCastle> mCastle;
  DESCRIBED(BOClearArmy)
};
