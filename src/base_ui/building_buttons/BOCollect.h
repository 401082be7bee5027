// Buttons that bring in what a building holds: resources, the arch's daily award, the smithy's
// daily iron.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class Image;
class Node;
class QELBuilding;
class ResourceCollector;
class UILabelEx;
class Vault;

class BOCollect : public BuildingOperate {
 public:
  Ref<Node> goldIcon, foodIcon;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_Collect"; }
  void onFrame() override;

 private:
  void RefreshUI();

  Ref<ResourceCollector> mCollector;  // one of these two, or none
  Ref<Vault> mVault;
  DESCRIBED(BOCollect)
};

class BOGetDailyAward : public BuildingOperate {
 public:
  Ref<Image> bgSprite;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_GetDailyAward"; }

 private:
  void ReflushUI(bool got);

  Delegate<void(bool)> reflushUIDelegate;
  bool hasGot = false;  // today's
  DESCRIBED(BOGetDailyAward)
};

class BOGetDailyIron : public BuildingOperate {
 public:
  Ref<UILabelEx> lbl;
  Ref<Image> bgSprite;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_GetDailyIron"; }
  void CallbackGetIron(int iron);  // all that the player has now

 private:
  void RefreshUI();

  Delegate<void(int)> callbackGetIronDelegate;
  bool hasGot = false;  // today's
  DESCRIBED(BOGetDailyIron)
};
