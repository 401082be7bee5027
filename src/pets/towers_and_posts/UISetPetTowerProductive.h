// The screen where a pet tower is filled with pet souls.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"

class BuildingInfoAttriBar;
class Button;
class CheckBox;
class Image;
class Label;
class Slider;

namespace Conf {
struct DefenseProductiveConf;
}  // namespace Conf

namespace QelPet {

class QelPetTower;
class UIRequiredSoulCard;

class UISetPetTowerProductive : public Component, public Gof::IQelObserver {
 public:
  static constexpr const char* cResName = "UISetPetTowerProductive";

  std::vector<Ref<CheckBox>> cktypes;  // one for each kind of filling
  Ref<Node> towerRoot;
  Ref<Image> sprCd;
  Ref<Label> txtCdTime;
  Ref<Slider> barFillVal;
  Ref<Label> txtFillVal;
  Ref<Button> btnFill;
  Ref<UIRequiredSoulCard> pfbRequiredCard;
  Ref<BuildingInfoAttriBar> damageAttriBar, rangeAttriBar;

  static void Open(QelPetTower* tower);
  void OnDataChanged() override;
  void OnTabClick(CheckBox* tab);
  void OnFillClick();
  void OnCloseClick();
  void InitTowerView();
  void InitUiRoots();

 private:
  std::shared_ptr<Conf::DefenseProductiveConf> Row() const;  // of the chosen kind
  void ShowFilling();
  void ShowSouls(bool any);
  int Needed() const;
  int Amount() const;  // that the chosen souls give

  Ref<QelPetTower> mPetTower;
  Ref<Node> mPicture;  // of the tower
  int fill_type = 0;
  std::vector<Ref<UIRequiredSoulCard>> mSoulCards;
  DESCRIBED(UISetPetTowerProductive)
};

}  // namespace QelPet
