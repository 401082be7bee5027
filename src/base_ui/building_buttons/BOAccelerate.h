// Buttons that speed things up: boosts for gems, and the HUD's row of items that shorten an
// upgrade.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"
#include "ui/dialogs/GemPromptBox.h"

class Label;
class QELBuilding;
namespace Conf {
struct AccelerateData;
}

class BOAccelerate : public BuildingOperate {
 public:
  // What the gem prompt calls once the player agrees: for collectors, and for barracks.
  class CCAccelerate : public GemPromptBox_IConfirmUseDiamond {
   public:
    Ref<QELBuilding> mBuilding;
    int mGemCost = 0;
    Delegate<void(int code)> evtConfirmCall;

    void Confirm() override;
    int payDiamondCount() const override { return mGemCost; }
    DESCRIBED(CCAccelerate)
  };
  class CCTrainAccelerate : public BOAccelerate::CCAccelerate {
   public:
    void Confirm() override;
    DESCRIBED(CCTrainAccelerate)
  };

  Ref<Label> lblAccGem, lblInfo, lblTime;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_Accelerate"; }
  void onFrame() override;
  void OnOperateFlyEnd() override;
  void OnPurchaseFinished(int code);

 private:
  static constexpr float OneSecond = 1;

  void RefreshUI();

  float mElapseTime = 0;
  std::shared_ptr<Conf::AccelerateData> mData;  // the boost that is running
  bool isAvailable = false;                     // another can be bought
  DESCRIBED(BOAccelerate)
};

class BOMoreUpgrades : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_MoreUpgrades"; }
  DESCRIBED(BOMoreUpgrades)
};
