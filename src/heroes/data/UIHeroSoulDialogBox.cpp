/*
 * Shows one hero soul with its hero, skill and star values, and lets the player raise the star or
 * discard the soul. Open creates the box and hands over the item; InitView stores it, and
 * RefreshUi draws everything from it, so nothing may be drawn before. A star upgrade goes through
 * HeroSoulManager, and its reply draws the box again or closes it. Discarding is left to the
 * callback given to Open.
 */
#include "heroes/data/UIHeroSoulDialogBox.h"

#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroItemConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "heroes/bag/UIItemDialogBox.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroSoulManager.h"
#include "heroes/data/UIHeroSoulRef.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/UIPopupDesc.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

namespace {

// What the present star gives, what the next one costs, and what it adds.
std::string starLines(int heroId, const QuvUI::ZVSerializableHint& hints) {
  const auto line = [&](const char* key, const std::vector<int>& numbers) {
    const std::vector<text::Argument> words(numbers.begin(), numbers.end());
    return text::format(hints.GetHint(key), words);
  };
  const auto hero = player().GetHeroData(heroId);
  // A hero whom the player does not have counts as star 0, and the line about the present star is
  // left out.
  const int star = hero ? hero->star : 0;
  std::string lines = hero ? line("curStarHint", {star}) + "\n" : "";
  const auto stars = Conf::HeroItemConfManager::Instance()->GetStarConf(heroId);
  const auto now = stars ? stars->GetUpConf(star) : nullptr;
  if (!now) return lines;
  lines += line("curHints", {now->extra_atk, now->extra_hp}) + "\n";
  // The cost of the next star stands in the row of the present one. Less than 1 means that there
  // is no further star, so the text ends here.
  if (now->item_stack_1 < 1) return lines + LangMappingKeys::GetString("ITEM_MaxLv");
  lines += line("curReqHint", {now->item_stack_1}) + "\n";
  const auto next = stars->GetUpConf(star + 1);
  // Rows hold totals, and the difference is shown: attack 100 now and 150 at the next star gives
  // 50. A missing next row gives 0.
  return lines + line("nextHints", {next ? next->extra_atk - now->extra_atk : 0,
                                    next ? next->extra_hp - now->extra_hp : 0});
}

}  // namespace

namespace QuvUI {

DESCRIBE(UIHeroSoulDialogBox, Component) {
  PARTS(uiHint, txtName, pfbSoulRef, txtPropDesc, txtAtName, txtDtName, txtSkillName, btnDiscard,
        btnUpStar, btnCompound);
  HANDLERS(OnUpStarClick, OnDiscardClick, OnCompoundClick, OnHeroSoulInfoClick, OnCloseClick);
}

bool UIHeroSoulDialogBox::Open(const std::shared_ptr<Inv::Item>& item, const ItemDlg& onDiscard) {
  if (!std::dynamic_pointer_cast<Inv::HeroSoul>(item)) return false;
  // The box goes under the same parent as the item dialog when that one is open.
  UIItemDialogBox* const dialog = UIItemDialogBox::sInstance();
  const auto box = openScreen<UIHeroSoulDialogBox>("LegacyUis", "UIHeroSoulDialogBox",
                                                   dialog ? dialog->node().parent() : nullptr);
  if (!box) return false;
  // The callback must be set before InitView, because SetButtons shows the discard button only
  // when there is one.
  box->mDestroyCall = onDiscard;
  box->InitView(item);
  return true;
}

void UIHeroSoulDialogBox::Close() {
  // The shared reference is emptied before the node is destroyed, so a second Close finds nothing
  // to do.
  if (const Ref<UIHeroSoulDialogBox> box = std::exchange(*live<QuvUI::UIHeroSoulDialogBox>, {}))
    box->node().destroy();
}

void UIHeroSoulDialogBox::InitView(const std::shared_ptr<Inv::Item>& item) {
  const auto soul = std::dynamic_pointer_cast<Inv::HeroSoul>(item);
  if (!soul) return;
  mData = soul;
  pfbSoulRef->itRef = soul;
  pfbSoulRef->node().active(true);
  RefreshUi();
}

void UIHeroSoulDialogBox::RefreshUi() {
  if (mData->ItCf()) txtName->text(QELUtility::GetItemName(mData.get()));
  pfbSoulRef->refresh();
  SetDesc();
  SetButtons();
}

void UIHeroSoulDialogBox::OnUpStarClick() {
  // The same test greys the button in SetButtons.
  if (!mData || !mData->HasHint()) return;
  const auto used =
      ItemDataManager::Instance()->getSameItemsByCode("", mData->item_code, Inv::Item::InTheBag, 0);
  QuvData::HeroSoulManager::Instance()->SendHeroUpgradeStar(
      mData->RelativeHid(), used, {this, &UIHeroSoulDialogBox::OnUpStarReceived});
}

void UIHeroSoulDialogBox::OnDiscardClick() {
  // Soul and callback are copied first, since closing destroys this box and its members must not
  // be needed afterwards.
  const std::shared_ptr<Inv::HeroSoul> soul = mData;
  const ItemDlg discard = mDestroyCall;
  OnCloseClick();
  discard(soul);
}

void UIHeroSoulDialogBox::OnCompoundClick() { ZVTools::ZVGdb::L("OnCompoundClick..."); }

void UIHeroSoulDialogBox::OnHeroSoulInfoClick() {
  OnCloseClick();
  UIPopupDesc::OpenAbUi(SnsGlobal::instance()->dialogUI->node().parent(), "LegacyUis",
                        "UIHeroSoulPopupDesc", nullptr);
}

void UIHeroSoulDialogBox::OnCloseClick() {
  pfbSoulRef->node().active(false);
  node().destroy();
}

void UIHeroSoulDialogBox::SetDesc() {
  const int heroId = mData->RelativeHid();
  txtAtName->text(QuvUIUtility::GetHeroName(heroId));
  const auto row = Conf::HeroConfManager::Instance()->GetConf(QELObjectID(heroId));
  // The name of the skill is looked up under HM_ and the text of its enum value; without a hero
  // row the label is blank.
  txtSkillName->text(row ? LangMappingKeys::GetString("HM_" + enumText(row->skillID)) : "");
  const auto config = mData->ItCf();
  std::string words = (config ? LangMappingKeys::GetString(config->desc) : "") + "\n";
  // A sample shows only its description, without the player's star or costs.
  if (!mData->IsSample()) words += starLines(heroId, uiHint);
  txtPropDesc->text(words);
}

void UIHeroSoulDialogBox::SetButtons() {
  // For a sample the buttons stay as they were laid out.
  if (!mData || mData->IsSample()) return;
  btnDiscard->active(bool(mDestroyCall));
  btnUpStar->active(true);
  btnCompound->active(false);
  // The grid is arranged only after the buttons have been switched on or off.
  if (auto* const grid = btnUpStar->parent()->get<UICenterGrid>()) grid->Reposition();
  QuvUIUtility::SetSpriteGray(btnUpStar, mData->HasHint() ? 0 : 1, true);
}

void UIHeroSoulDialogBox::OnUpStarReceived(
    const std::shared_ptr<QuvData::ServerHeroSoulData>& /*reply*/) {
  RefreshUi();
  mData->NotifyDataChanged();  // the screen below may show it, too
  // Closing comes last, as it destroys the box. It happens when the souls are used up or no
  // further upgrade is on offer; otherwise the box stays open for the next star.
  if (mData->stack < 1 || !mData->HasHint()) OnCloseClick();
}

}  // namespace QuvUI
