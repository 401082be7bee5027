/*
 * Lets the player fill a pet tower with souls to start its boost. Open ties the screen to a tower,
 * which the views read, so it must be set before they are built. InitUiRoots picks a tab;
 * fill_type, the tab's index plus one, then selects the table row, the soul cards and what is
 * sent. The data of each card reports to OnDataChanged, which redraws bar and button. The reply to
 * a filling and the end of the countdown both lead back to InitUiRoots.
 */
#include "pets/towers_and_posts/UISetPetTowerProductive.h"

#include "base/walls_and_items/ApplyDefenseItemEvent.h"
#include "base/walls_and_items/DefenseProductiveData.h"
#include "base/walls_and_items/WallRuneManager.h"
#include "base_ui/building_info/BuildingInfoAttriBar.h"
#include "battle/units/AttackComponent.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DefenseProductiveConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/cards/UIRequiredSoulCard.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PetSoul.h"
#include "pets/towers_and_posts/QelPetTower.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/texts_and_pictures/BuildingPicture.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UISetPetTowerProductive, Component, Gof::IQelObserver) {
  PARTS(cktypes, towerRoot, sprCd, txtCdTime, barFillVal, txtFillVal, btnFill, pfbRequiredCard,
        damageAttriBar, rangeAttriBar);
  HANDLERS(OnFillClick, OnCloseClick);
}

void UISetPetTowerProductive::Open(QelPetTower* tower) {
  // Asked before openScreen, after which a window would be live in any case. The tabs get their
  // handlers on the first opening only; added again, they would run OnTabClick several times for
  // one change.
  const bool isNew = !*live<UISetPetTowerProductive>;
  const auto screen = openScreen<UISetPetTowerProductive>("pets/atlasuis", cResName);
  if (!screen) return;
  for (std::size_t i = 0; isNew && i < screen->cktypes.size(); ++i) {
    const Ref<CheckBox>& tab = screen->cktypes[i];
    tab->changed += {screen, [screen, tab](bool) { screen->OnTabClick(tab); }};
  }
  screen->mPetTower = tower;
  screen->node().active(true);  // the grid passes over what is hidden
  screen->InitTowerView();
  screen->InitUiRoots();
}

void UISetPetTowerProductive::InitTowerView() {
  if (!towerRoot) return;
  // The old picture goes first, or each opening would leave one more on the root.
  if (mPicture) mPicture->destroy();
  mPicture = showBuildingPicture(*towerRoot, mPetTower->objectID, {180, 180}, mPetTower->level());
}

// A running boost shows its own tab and locks them all; otherwise the first tab is chosen. A boost
// with fill_type 2 gives index 1, and fill_type here becomes 2 again. An index outside the tabs
// falls back to 0.
void UISetPetTowerProductive::InitUiRoots() {
  const bool active = mPetTower->IsDefenseProductiveActive();
  const int count = static_cast<int>(cktypes.size());
  const int filled = active ? mPetTower->ProductiveData()->fill_type - 1 : 0;
  const int chosen = filled >= 0 && filled < count ? filled : 0;
  fill_type = chosen + 1;
  for (int i = 0; i < count; ++i) {
    cktypes[i]->checked(i == chosen);
    cktypes[i]->enabled(!active);
  }
  ShowFilling();
}

void UISetPetTowerProductive::OnTabClick(CheckBox* tab) {
  // A tab that loses its tick is ignored, so fill_type follows the one that gains it.
  if (!tab->checked()) return;
  const auto place = std::find(cktypes.begin(), cktypes.end(), tab);
  fill_type = static_cast<int>(place - cktypes.begin()) + 1;
  ShowFilling();
}

std::shared_ptr<Conf::DefenseProductiveConf> UISetPetTowerProductive::Row() const {
  return Conf::BuildingConfManager::Instance()->GetDefenseProductive(mPetTower->objectID,
                                                                     fill_type);
}

void UISetPetTowerProductive::ShowFilling() {
  const auto row = Row();
  const auto show = [](BuildingInfoAttriBar* bar, const char* key, const std::string& value,
                       int more) {
    if (!bar || !bar->description) return;
    // The bonus is a hundredth of the row's value: 250 adds 2.5 in brackets, while 0 or a missing
    // row adds nothing.
    const std::string bonus = more > 0 ? "(+" + text::shown(float(more) / 100) + ")" : "";
    bar->description->text(labelled(Conf::LangMappingKeys::GetString(key), value + bonus));
  };
  const AttackComponent& attack = *mPetTower->attackComponent();
  show(damageAttriBar, "ITT_DAMAGE", std::to_string(attack.damage()), row ? row->damage_val : 0);
  show(rangeAttriBar, "ITT_RANGE", text::shown(attack.range()), row ? row->range_val : 0);
  // The cards come before the redraw, because OnDataChanged sums up what they hold. While a boost
  // runs there are none.
  ShowSouls(row != nullptr && !mPetTower->IsDefenseProductiveActive());
  OnDataChanged();
}

// Cards are made anew each time. The old ones must leave mSoulCards even if none follow, or Amount
// would go on counting them.
void UISetPetTowerProductive::ShowSouls(bool any) {
  pfbRequiredCard->node().active(false);
  for (const Ref<UIRequiredSoulCard>& card : mSoulCards) {
    if (card) card->node().destroy();
  }
  mSoulCards.clear();
  if (!any) return;
  for (const auto& soul : PetManager::Instance()->GetSoulsByFillType(fill_type)) {
    auto* const card = Node::instantiate(pfbRequiredCard.get(), pfbRequiredCard->node().parent());
    const auto data = std::make_shared<UIRequiredSoulCard::RequiredSoulData>();
    data->item = soul;
    data->Observer()->AddObserver(this);
    card->SetMode(true);
    // The check passes while the sum is still short, so the last soul may overshoot: with 100
    // needed and souls worth 30, three make 90 and a fourth makes 120.
    card->SetCheckObserver({this, [this](const auto&) { return Amount() < Needed(); }});
    card->SetRequiredData(data);
    card->node().active(true);
    mSoulCards.emplace_back(card);
  }
  if (auto* const grid = pfbRequiredCard->node().parent()->get<UICenterGrid>()) grid->Reposition();
}

// A missing row gives 0, which the callers take as a tower that cannot be filled.
int UISetPetTowerProductive::Needed() const {
  const auto row = Row();
  return row ? row->fill_amount : 0;
}

// Each card adds its soul's fill_amount times the number chosen: 2 souls of 30 and 1 of 50 make
// 110. An item without a soul row adds nothing.
int UISetPetTowerProductive::Amount() const {
  int amount = 0;
  for (const Ref<UIRequiredSoulCard>& card : mSoulCards) {
    const auto row = std::dynamic_pointer_cast<PetSoulConf>(card->Data()->item->ItCf());
    if (row) amount += row->fill_amount * card->Data()->curNum;
  }
  return amount;
}

void UISetPetTowerProductive::OnDataChanged() {
  const int needed = Needed(), amount = Amount();
  const float part = needed > 0 ? float(amount) / float(needed) : 0;
  // A share below 0.005 is drawn as 0.01, so the bar is not quite empty at the start: 0 of 200
  // gives 0.01, 50 of 200 gives 0.25.
  if (barFillVal) barFillVal->value(part < 0.005f ? 0.01f : part);
  const auto& filling = mPetTower->ProductiveData();
  const bool waits = filling && filling->free_end_time >= serverNow();
  // The fill button and the countdown take turns: one is shown while the other is hidden.
  btnFill->node().active(!waits);
  sprCd->node().active(waits);
  txtCdTime->node().active(waits);
  if (waits) {
    auto* const countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(txtCdTime);
    countdown->SetEndTime(filling->free_end_time + 1);  // it still counts in its last second
    countdown->SetCompleteDlg({this, &UISetPetTowerProductive::InitUiRoots});
    return;
  }
  // Gray until the souls suffice; OnFillClick makes the same test itself.
  QuvUIUtility::SetSpriteGray(&btnFill->node(), needed > 0 && amount >= needed ? 0 : 1, true);
}

// Sends just the souls with a count of at least 1. Nothing is sent if the sum falls short, or if
// there is no row and Needed is 0.
void UISetPetTowerProductive::OnFillClick() {
  if (Needed() < 1 || Amount() < Needed()) return;
  std::vector<std::shared_ptr<Inv::Item>> used;
  for (const Ref<UIRequiredSoulCard>& card : mSoulCards) {
    if (card->Data()->curNum < 1) continue;
    const auto& item = used.emplace_back(std::make_shared<Inv::Item>());
    // Souls are told apart by kind, so the item code serves as the guid too.
    item->item_guid = item->item_code = card->Data()->item->item_code;
    item->stack = card->Data()->curNum;
  }
  const auto filled = [this](const std::shared_ptr<QuvData::ServerDefenseProductiveData>& reply) {
    if (reply) reply->ShowMessage();
    // The tower may be gone when the reply comes. An empty reply shows no message, but the screen
    // is still set up again from the tower's record.
    if (mPetTower) InitUiRoots();
  };
  QuvData::WallRuneManager::Instance()->SendApplyDefenseProductive(mPetTower->uID, fill_type, used,
                                                                   {this, filled});
}

// The screen is hidden, not destroyed, so its tab handlers remain for the next opening.
void UISetPetTowerProductive::OnCloseClick() { node().active(false); }

}  // namespace QelPet
