/*
 * Fills the panel for one house and turns its buttons into answers for the map. Open keeps a
 * single live panel and hands it the house and the list through Init, but nothing is drawn until
 * SetRespDlg has stored the callback and the two flags. Stepping to a neighbour changes the house
 * here, tells the callback and then draws again.
 */
#include "alliance/war_map/EWarAttackInfo.h"

#include "alliance/war/EWarTexts.h"
#include "alliance/war_map/EWarBlockHouse.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarAttackInfo, Component) {
  PARTS(txtName, txtAtkName, txtAtkRate, stars, uiRes, btnReplay, btnBattle, btnViewOppo);
  HANDLERS(OnClose, OnClosedClick, OnIntroClick, OnPreBlockHouse, OnNextBlockHouse, OnReplayClick,
           OnViewOppoClick, OnBattleClick);
}

Ref<EWarAttackInfo> EWarAttackInfo::Open(Node* root, float z, EWarBlockHouse* selHouse,
                                         const HouseList& houses) {
  // With a panel already open, only its house and list are exchanged, so a second panel is not
  // stacked on the first.
  if (!*live<EWarAttackInfo>) {
    *live<EWarAttackInfo> = QuvUIUtility::CreateInstance(
        PrefabAssets::Instance()->ewarPfbs.pfbAttackInfo.get(), root, {0, 0, z});
  }
  (*live<EWarAttackInfo>)->Init(selHouse, houses);
  return *live<EWarAttackInfo>;
}

void EWarAttackInfo::OnClose() {
  if (*live<EWarAttackInfo>) (*live<EWarAttackInfo>)->node().destroy();
}

void EWarAttackInfo::Init(EWarBlockHouse* selHouse, const HouseList& houses) {
  mSelHouse = selHouse;
  mHouses = houses;
}

// The flags hold for the whole list: stepping to another house does not ask for them again, so the
// caller passes what is true of the side and the player, not of one house.
void EWarAttackInfo::SetRespDlg(const RespDlg& callback, bool canBattle, bool inOppo) {
  mRespDlg = callback;
  mCanBattle = canBattle;
  mInOppo = inOppo;
  RefreshUis();
}

void EWarAttackInfo::RefreshUis() {
  if (!mSelHouse) return;
  const EWarData::EWarMemberData& member = *mSelHouse->Data();
  EWarTexts::ShowPlayer(*txtName, member.index, member.nickname);
  EWarTexts::ShowPlayer(*txtAtkName, member.best_be_atk_index, member.best_be_atk_name);
  txtAtkRate->text(fmt::format("{}%", member.attack_rate));
  EWarTexts::ShowStars(stars, member.lost_star);
  const EWarData::EWarReward& loot = member.win_reward;
  EWarTexts::ShowResources(uiRes, loot.gold, loot.oil, loot.iron);
  // Nobody records the battles of the computer.
  const bool recorded = member.lost_star > 0 && !member.best_be_atk_battle_id.empty();
  btnReplay->active(recorded);
  // The replay button may sit in a frame of its own, which is shown and hidden with it. If its
  // parent is the panel itself, hiding the parent would hide everything.
  if (btnReplay->parent() != &node()) btnReplay->parent()->active(recorded);
  btnBattle->active(mInOppo);
  QuvUIUtility::SetGray(btnBattle.get(), mCanBattle && member.can_attack > 0 ? 0 : 1, true);
}

void EWarAttackInfo::OnClosedClick() { node().destroy(); }

void EWarAttackInfo::OnIntroClick() { EWarTexts::OpenIntro(node()); }

void EWarAttackInfo::OnPreBlockHouse() { Step(-1); }

void EWarAttackInfo::OnNextBlockHouse() { Step(1); }

void EWarAttackInfo::Step(int by) {
  const auto shown = std::ranges::find(mHouses, mSelHouse);
  // An empty list ends here as well, before the remainder below would divide by zero.
  if (!mSelHouse || shown == mHouses.end()) return;
  const auto count = std::ssize(mHouses);
  // Adding the count keeps the sum from going below zero, so the list wraps at both ends: among 5
  // houses, -1 from position 0 gives (0 - 1 + 5) % 5 = 4, and 1 from position 4 gives 10 % 5 = 0.
  mSelHouse = mHouses[std::size_t((shown - mHouses.begin() + by + count) % count)];
  // The map moves its selection and cursor with this answer.
  mRespDlg(AtkInfoSK::ChangedHouse, mSelHouse.get());
  RefreshUis();
}

void EWarAttackInfo::OnReplayClick() { mRespDlg(AtkInfoSK::Replay, mSelHouse.get()); }

void EWarAttackInfo::OnViewOppoClick() { mRespDlg(AtkInfoSK::View, mSelHouse.get()); }

void EWarAttackInfo::OnBattleClick() {
  if (mSelHouse && mSelHouse->Data()->can_attack > 0) {
    mRespDlg(AtkInfoSK::Battle, mSelHouse.get());
  }
}

DESCRIBE_ENUM(EWarAttackInfo::AtkInfoSK) { MEMBERS(View, Battle, Replay, ChangedHouse); }

}  // namespace EWar
