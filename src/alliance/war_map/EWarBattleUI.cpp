/*
 * Runs the panel shown while a war base is visited; one shared live reference holds the open
 * panel. Open replaces an earlier panel and hands Init the selected house, the list to step
 * through and whether a battle is allowed. A step selects a neighbour, redraws at once and then
 * loads its map, whose answer may withdraw the permission to attack. The battle button loads the
 * battle data, and the answer to that leaves the scene and closes the panel.
 */
#include "alliance/war_map/EWarBattleUI.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarMapData.h"
#include "alliance/war/EWarTexts.h"
#include "alliance/war_map/EWarBlockHouse.h"
#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "social/profile/PlayerAvatar.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarBattleUI, Component) {
  PARTS(txtPlayerName, txtLevel, AvatarPanel, txtName, btnBattle, uiRes, txtRate, stars);
  HANDLERS(OnPreClick, OnNextClick, OnBattleClick, OnEWarMapViewTrigger, OnEWarSnsBattleTrigger);
}

void EWarBattleUI::Open(Node* tRoot, EWarBlockHouse* sel, const HouseList& members,
                        bool canBattle) {
  Close();  // that of an earlier visit
  // As far from the camera as the panel of the visit: nearer ones feel no touch.
  *live<EWarBattleUI> =
      QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbBattleUI.get(), tRoot,
                                   QuvGameManager::instance()->FriendUI->localPosition());
  (*live<EWarBattleUI>)->Init(sel, members, canBattle);
}

void EWarBattleUI::Close() {
  // The shared reference is emptied before the node is destroyed, so a second Close finds nothing
  // left to do.
  if (const auto open = std::exchange(*live<EWarBattleUI>, nullptr)) open->node().destroy();
}

void EWarBattleUI::Init(EWarBlockHouse* sel, const HouseList& members, bool canBattle) {
  mCurSelected = sel;
  mMembers = members;
  mCanBattle = canBattle;
  RefreshUI();
}

void EWarBattleUI::RefreshUI() {
  if (!mCurSelected) return;
  const EWarData::EWarMemberData& member = *mCurSelected->Data();
  EWarTexts::ShowPlayer(*txtName, member.index, member.nickname);
  // The button needs both the permission given to the panel and a target that can still be
  // attacked; OnBattleClick tests both again.
  mCanBattle&& member.can_attack > 0 ? btnBattle->Enable() : btnBattle->Disable();
  const EWarData::EWarReward& loot = member.win_reward;
  EWarTexts::ShowResources(uiRes, loot.gold, loot.oil, loot.iron);
  txtRate->text(fmt::format("{}%", member.attack_rate));
  EWarTexts::ShowStars(stars, member.lost_star);
  txtPlayerName->markup = false;
  txtPlayerName->text(member.nickname);
  txtLevel->text(std::to_string(member.level));
  // The avatar is made on the first redraw and reused afterwards, so stepping through members
  // changes its picture instead of stacking new ones.
  if (!avatar) avatar = PlayerAvatar::NewInstance(AvatarPanel.get());
  if (!avatar) return;
  avatar->EnableClick(false);
  avatar->ChangeAvatar(member.avatar);
  avatar->ChangeAvatarFrame(member.avatar_frame);
}

void EWarBattleUI::OnPreClick() { Step(-1); }

void EWarBattleUI::OnNextClick() { Step(1); }

void EWarBattleUI::Step(int by) {
  const auto shown = std::ranges::find(mMembers, mCurSelected);
  if (!mCurSelected || shown == mMembers.end()) return;
  const auto count = std::ssize(mMembers);
  // Adding count before the remainder keeps the index from going negative: with 5 members, a step
  // of -1 from index 0 gives (0 - 1 + 5) % 5 = 4, and a step of 1 from index 4 gives 0. The
  // exchange keeps the house that was shown until now.
  const Ref<EWarBlockHouse> visited = std::exchange(
      mCurSelected, mMembers[std::size_t((shown - mMembers.begin() + by + count) % count)]);
  RefreshUI();
  // Puts the earlier house back and redraws. It is captured by value because mCurSelected has
  // already moved on.
  const Action stay{this, [this, visited] {
                      mCurSelected = visited;
                      RefreshUI();
                    }};
  EWarDataManager::Instance()->LoadMapViewData(mCurSelected->Data()->uid,
                                               {this, &EWarBattleUI::OnEWarMapViewTrigger}, stay);
}

void EWarBattleUI::OnEWarMapViewTrigger(const std::shared_ptr<EWarData::EWarNewMapData>& dt) {
  // With no attacks left the permission is withdrawn for the later steps too, since only Init sets
  // it from outside.
  if (dt->my_left_attacks >= 1) return;
  mCanBattle = false;
  RefreshUI();
}

void EWarBattleUI::OnBattleClick() {
  if (!mCanBattle || !mCurSelected || mCurSelected->Data()->can_attack <= 0) return;
  if (!ownCity()->HasArmy()) {
    return showRedTip(Conf::LangMappingKeys::SCM_NOARMY());
  }
  EWarDataManager::Instance()->LoadBattleData(mCurSelected->Data(),
                                              {this, &EWarBattleUI::OnEWarSnsBattleTrigger}, true);
}

void EWarBattleUI::OnEWarSnsBattleTrigger() {
  // Close destroys the node that this component sits on, so it has to be the last call.
  QELCamera::ActiveScene()->Exit();
  Close();
}

}  // namespace EWar
