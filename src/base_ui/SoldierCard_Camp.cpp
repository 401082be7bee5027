/*
 * Describes a camp's soldier card to the engine, along with two listener interfaces, one for
 * selection and one for changes. The selection listener comes in through Init together with the
 * card's data, while the change listener is set by a call of its own. UpdateData and UpdateCount
 * take parts of the same data again, without the listener or the id.
 */
#include "base_ui/SoldierCard_Camp.h"

DESCRIBE(SoldierCard_Camp::ISoldierCardSelect) {}

DESCRIBE(SoldierCard_Camp::ISoldierCardChange) {}

DESCRIBE(SoldierCard_Camp, Component) {
  PARTS(m_Count, m_Icon, m_Background, m_MagicBG);
  // PART gives the name to look up, since the member mBtnDel is not called btnDel.
  PART(mBtnDel, "btnDel");
  PARTS(pfbStar, mClipBox, armyGrayScale, txtLv, txtCd, goFollowIcon);
  HANDLERS(OnClick, OnRemovedArmyClick, OnRemovedCampArmy);
}

void SoldierCard_Camp::Init(ISoldierCardSelect* /*receiver*/, int /*id*/, int /*count*/,
                            int /*level*/, const std::string& /*name*/) {
  NOT_BUILT();
}

void SoldierCard_Camp::UpdateData(int /*count*/, int /*level*/, const std::string& /*name*/) {
  NOT_BUILT();
}

void SoldierCard_Camp::UpdateCount(int /*count*/) { NOT_BUILT(); }

void SoldierCard_Camp::SetCardGray(float /*grey*/) { NOT_BUILT(); }

void SoldierCard_Camp::ForceSetGray() { NOT_BUILT(); }

void SoldierCard_Camp::SetCustomLevel(int /*level*/) { NOT_BUILT(); }

void SoldierCard_Camp::SetLayer(const std::string& /*layerName*/) { NOT_BUILT(); }

// Overload for a layer given by number; the other takes it by name.
void SoldierCard_Camp::SetLayer(int /*layer*/) { NOT_BUILT(); }

bool SoldierCard_Camp::IsPet() const { NOT_BUILT(); }

void SoldierCard_Camp::SetCardChangedEvent(ISoldierCardChange* /*receiver*/) { NOT_BUILT(); }

void SoldierCard_Camp::OnClick() { NOT_BUILT(); }

void SoldierCard_Camp::InitSpaceBar(BuildingInfoAttriBar* /*bar*/, int /*num*/) { NOT_BUILT(); }

void SoldierCard_Camp::InitGrid(Grid* /*grid*/) { NOT_BUILT(); }

// Takes the callback by const reference, apart from the two listener interfaces.
void SoldierCard_Camp::InitDeleteArmy(const DeleteDlg& /*callback*/) { NOT_BUILT(); }

void SoldierCard_Camp::OnRemovedArmyClick() { NOT_BUILT(); }

void SoldierCard_Camp::OnRemovedCampArmy() { NOT_BUILT(); }

void SoldierCard_Camp::SetMagicHero(Hero* /*hero*/) { NOT_BUILT(); }

void SoldierCard_Camp::RefreshMagicCard() { NOT_BUILT(); }

void SoldierCard_Camp::SetCooldown(int /*endTime*/) { NOT_BUILT(); }

void SoldierCard_Camp::ClearCooldown() { NOT_BUILT(); }

void SoldierCard_Camp::SetFollowIcon() { NOT_BUILT(); }

void SoldierCard_Camp::RemoveArmy(bool /*ret*/) { NOT_BUILT(); }

void SoldierCard_Camp::RemoveCampArmy(bool /*ret*/) { NOT_BUILT(); }

void SoldierCard_Camp::OnCooldownComplete() { NOT_BUILT(); }
