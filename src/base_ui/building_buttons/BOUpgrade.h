// Buttons that build, change and remove a building.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class Label;
class Node;
class QELBuilding;

class BOInfo : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_Info"; }
  DESCRIBED(BOInfo)
};

// Its two flags are a snapshot taken by Compare. The panel receives them as arguments, so they
// must be fresh before it opens.
class BOUpgrade : public BuildingOperate {
 public:
  Ref<Label> lblUpgradeNum;
  Ref<Node> goldIcon, foodIcon, gemIcon, warPointsIcon, ironIcon, arenaIcon;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_Upgrade"; }
  void OnUpgrade();  // the player has confirmed it in the info panel

 private:
  void Compare();  // with what the player has now
  // Result of showPrice for the upgrade cost; handed to the info panel by OnClick.
  bool mEnoughResource = false;
  // Stays false when the scene has no town centre, and then OnUpgrade does nothing.
  bool mEnoughTownCenterLevel = false;
  DESCRIBED(BOUpgrade)
};

class BOCancel : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_Cancel"; }
  DESCRIBED(BOCancel)
};

// The price depends on the time left, so the label is rewritten in onFrame and not set once in
// Init.
class BOFinishNow : public BuildingOperate {
 public:
  Ref<Label> lblGemNum;

  void OnClick() override;
  std::string type() const override { return "OPERATE_FinishNow"; }
  void onFrame() override;
  DESCRIBED(BOFinishNow)
};

// Uses the building's upgrade cost and resource as the price of removal.
class BORemove : public BuildingOperate {
 public:
  Ref<Label> lblRemoveNum;
  Ref<Node> goldIcon, foodIcon;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_Remove"; }
  DESCRIBED(BORemove)
};

class BOSell : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_Sell"; }

 private:
  // Gets the player's answer to the question from OnClick; false leaves the building as it is.
  void OnConfirm(bool ret);
  DESCRIBED(BOSell)
};
