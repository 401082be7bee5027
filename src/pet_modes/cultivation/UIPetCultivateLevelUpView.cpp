/*
 * Previews what a pet gains from the souls picked for it, without changing the pet's level or
 * experience. InitView binds the pet, the entries and their cards; a change in an entry then
 * arrives at OnDataChanged. That method sums the picked experience into exp, lets RefreshExpBar
 * work out the level reached, and hands the result to SetBattleDesc and SetManna. The order is
 * fixed, because RefreshExpBar reads exp and the other two need its result. Cards ask
 * OnCheckSoulExpReceived whether one more soul still fits.
 */
#include "pet_modes/cultivation/UIPetCultivateLevelUpView.h"

#include "config/pets/PetConf.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetRepressConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pet_modes/cards/UIRequiredSoulCard.h"
#include "pet_modes/cultivation/UICultivatePet.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PetSoul.h"
#include "pets/collection/UpgradeItemConf.h"
#include "scripting/LuaBugDefine.h"

namespace QelPet {

using Conf::LangMappingKeys;

DESCRIBE(UIPetCultivateLevelUpView::ExpRef) { FIELDS(curLv, leftExp, upgrade_exp); }

DESCRIBE(UIPetCultivateLevelUpView, Component, Gof::IQelObserver) {
  PARTS(uiRoot, uiTitlePet, curExpBar, addExpBar, txtExp, uiManna, txtReq, pfbReqCard, uiPrtAtk,
        uiPrtHp, uiPrtAtkHp, uiPrtAtkCd, txtNewLv);
}

void UIPetCultivateLevelUpView::onDestroy() { ClearView(); }

void UIPetCultivateLevelUpView::InitView(const std::shared_ptr<PetItem>& pet,
                                         const std::vector<RequiredData>& entries) {
  // Has to run before mItems is replaced, as the former entries would otherwise go on calling this
  // view. On the first call the list is empty and nothing happens.
  for (const RequiredData& entry : mItems) entry->Observer()->RemoveObserver(this);
  mData = pet;
  // The title card drops its registration before itRef changes and registers again afterwards, so
  // that it follows the pet now shown.
  uiTitlePet->RemovePetViewNotify();
  uiTitlePet->itRef = pet;
  uiTitlePet->AddPetViewNotify();
  uiTitlePet->refresh();
  mItems = entries;
  UICultivatePet::NewRequiredCardList(mCards, mItems, pfbReqCard, true);
  SetManna(nullptr);
  OnDataChanged();
  // Registered only after the cards are built and the first redraw is done, so that a change made
  // during the set-up does not trigger a redraw halfway.
  for (const RequiredData& entry : mItems) entry->Observer()->AddObserver(this);
  for (const Ref<UIRequiredSoulCard>& card : mCards) {
    card->SetCheckObserver({this, &UIPetCultivateLevelUpView::OnCheckSoulExpReceived});
  }
  // Compares the current level with itself, so attack and hit points start without a gain. The pet
  // must not be null here.
  SetBattleDesc(pet->pet_level);
}

void UIPetCultivateLevelUpView::OnDataChanged() {
  if (!mData) return;
  exp = SelectedExp();
  const ExpRef reached = RefreshExpBar();
  SetBattleDesc(reached.curLv);
  SetManna(&reached);
}

// Whether the pet may have one more of these.
bool UIPetCultivateLevelUpView::OnCheckSoulExpReceived(const RequiredData& entry) {
  // Tries the current selection plus one more unit of this entry. With a MaxLevel of 30, a
  // selection that reaches 30 is accepted and one that reaches 31 is refused with a tip.
  const ExpRef reached =
      GetNextExpRef({mData->pet_level, mData->pet_exp + SelectedExp() + entry->Exp(), 0});
  if (reached.curLv <= mData->MaxLevel()) return true;
  showTip(LangMappingKeys::GetString(mData->CanUpStar() ? "Pet_Info_Pet_Maxed"
                                                        : "notication_pet_required_upstar"));
  return false;
}

// Two souls worth 50 and one worth 30 give 130; with nothing picked the sum is 0.
int UIPetCultivateLevelUpView::SelectedExp() const {
  int sum = 0;
  for (const RequiredData& entry : mItems) sum += entry->Exp() * entry->curNum;
  return sum;
}

// Pays for one level after another out of leftExp. Level 5 with 250 experience and costs of 100,
// 120 and 140 leaves 150 at level 6 and 30 at level 7, where 30 is below 140, so the result is {7,
// 30, 140}. If the starting level has no row, ref comes back unchanged.
UIPetCultivateLevelUpView::ExpRef UIPetCultivateLevelUpView::GetNextExpRef(ExpRef ref) const {
  const auto table = mData->LevelCf();
  const int highest = table ? table->max_level : 0;
  while (const auto row = mData->GetLevelUpCf(ref.curLv)) {
    ref.upgrade_exp = row->upgrade_exp;
    // A cost below 1 ends the climb, as such levels would otherwise be passed for free. The last
    // test lets the climb go one level beyond highest: with highest 30 it can arrive at 31 and
    // stops there.
    if (row->upgrade_exp < 1 || ref.leftExp < row->upgrade_exp || ref.curLv > highest) break;
    ref.leftExp -= row->upgrade_exp;
    ++ref.curLv;
  }
  return ref;
}

UIPetCultivateLevelUpView::ExpRef UIPetCultivateLevelUpView::RefreshExpBar() {
  const auto share = [](int part, int whole) {
    return whole > 0 ? float(part) / float(whole) : 1.0f;
  };
  const auto row = mData->LevelUpCf();
  const int needed = row ? row->upgrade_exp : 0;
  txtExp->text(fmt::format("{}(+{})/{}", mData->pet_exp, exp, needed));
  // The current need is passed along as a fallback for the case that GetNextExpRef finds no row.
  const ExpRef reached = GetNextExpRef({mData->pet_level, mData->pet_exp + exp, needed});
  const bool rises = reached.curLv != mData->pet_level;
  // Once a level is gained, the old experience no longer belongs to the level displayed, so this
  // bar shrinks to a sliver and the other one shows what is left at the level reached.
  curExpBar->value(rises ? 0.01f : share(mData->pet_exp, needed));
  addExpBar->fill(share(reached.leftExp, reached.upgrade_exp));
  return reached;
}

// Second columns show gains and not totals: attack 120 now and 150 at the given level appear as
// 120 and 30.
void UIPetCultivateLevelUpView::SetBattleDesc(int level) {
  const auto pet = mData->Cnf();
  const auto now = pet ? pet->GetUpgradeConf(mData->pet_level) : nullptr;
  const auto next = pet ? pet->GetUpgradeConf(level) : nullptr;
  if (now && next) {
    uiPrtAtk.SetDesc(now->attackValue, next->attackValue - now->attackValue);
    uiPrtHp.SetDesc(now->hitPoints, next->hitPoints - now->hitPoints);
  }
  // The two gains start out empty, which hides their labels unless a positive gain is found below.
  std::string hp = LangMappingKeys::EWAR_NONE(), cd = hp, moreHp, moreCd;
  const auto extra = mData->AtkExtraUpConf(), nextExtra = mData->AtkExtraNextUpConf(level);
  if (extra && nextExtra) {
    const int hpGain = nextExtra->AtkHpVal() - extra->AtkHpVal();
    const float cdGain = nextExtra->AtkCdVal() - extra->AtkCdVal();
    if (extra->AtkHpVal() > 0) hp = std::to_string(extra->AtkHpVal());
    if (hpGain > 0) moreHp = std::to_string(hpGain);
    if (extra->AtkCdVal() > 0) cd = text::fixed(extra->AtkCdVal(), 2);
    if (cdGain > 0) moreCd = text::fixed(cdGain, 2);
  }
  uiPrtAtkHp.SetDesc(hp, moreHp);
  uiPrtAtkCd.SetDesc(cd, moreCd);
  if (!txtNewLv) return;
  txtNewLv->text(fmt::format("Lv.({}+{})", mData->pet_level, level - mData->pet_level));
}

void UIPetCultivateLevelUpView::SetManna(const ExpRef* ref) {
  std::shared_ptr<PetSoul> manna = PetManager::Instance()->GetMannaSoul();
  if (!manna) {
    // Without a manna soul in the collection an empty one is made and given the configured item
    // code, so that the card still has something to draw.
    manna = std::make_shared<PetSoul>();
    const auto row = Conf::PetItemConfManager::Instance()->GetMannaSoulConf();
    if (row) manna->item_code = row->item_code;
  }
  const int needed = GetPetLevelupMannaNum(ref);
  txtReq->text(fmt::format("{}/{}", needed, UIPetCultivateManager::Owned(manna->stack, needed)));
  uiManna->itRef = manna;
  uiManna->refresh();
}

// The switch selects one of two rules. Below 1 the cost is that of the current level alone,
// whatever ref says. Otherwise the costs of all levels passed are added up, leaving out the level
// reached: going from 20 to 23 sums the rows of 20, 21 and 22.
int UIPetCultivateLevelUpView::GetPetLevelupMannaNum(const ExpRef* ref) const {
  constexpr int firstLevelWithManna = 21;
  const auto need = [this](int level) {
    const auto row = mData->GetLevelUpCf(level);
    return row ? row->required_manna_num : 0;
  };
  if (QuvLua::LuaBugDefine::FixedPetLevelupManna < 1) return need(mData->pet_level);
  // The limit applies to the level reached and not to each row: 18 to 20 costs nothing, while 19
  // to 21 sums the rows of 19 and 20. A null ref means that no preview exists yet and also costs
  // 0.
  if (!ref || ref->curLv <= mData->pet_level || ref->curLv < firstLevelWithManna) return 0;
  int sum = 0;
  for (int level = mData->pet_level; level < ref->curLv; ++level) sum += need(level);
  return sum;
}

// Clears the cards and the title's registration but keeps mData and mItems, so Data and
// RequiredItems still answer afterwards.
void UIPetCultivateLevelUpView::ClearView() {
  if (uiTitlePet) uiTitlePet->RemovePetViewNotify();
  UICultivatePet::ClearRequiredCardList(mCards);
}

}  // namespace QelPet
