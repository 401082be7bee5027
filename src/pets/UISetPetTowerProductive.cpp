#include "pets/UISetPetTowerProductive.h"

namespace QelPet {

DESCRIBE(UISetPetTowerProductive, Component, Gof::IQelObserver) {
  PARTS(cktypes, towerRoot, sprCd, txtCdTime, barFillVal, txtFillVal, btnFill, pfbRequiredCard,
        damageAttriBar, rangeAttriBar);
  HANDLERS(OnFillClick, OnCloseClick);
}

void UISetPetTowerProductive::Open(QelPetTower* /*tower*/) { NOT_BUILT(); }

void UISetPetTowerProductive::OnDataChanged() { NOT_BUILT(); }

void UISetPetTowerProductive::OnTabClick(CheckBox* /*tab*/) { NOT_BUILT(); }

void UISetPetTowerProductive::OnFillClick() { NOT_BUILT(); }

void UISetPetTowerProductive::OnCloseClick() { NOT_BUILT(); }

void UISetPetTowerProductive::InitTowerView() { NOT_BUILT(); }

void UISetPetTowerProductive::InitUiRoots() { NOT_BUILT(); }

bool UISetPetTowerProductive::OnSoulClick(UIRequiredSoulCard* /*card*/) { NOT_BUILT(); }

}  // namespace QelPet
