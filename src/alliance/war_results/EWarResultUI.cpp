/*
 * Shows the end of a war battle and leads the player back to his base. Open creates the window and
 * runs Init, which takes over the troop cards, books the loot into the war total and fills in
 * result, damage, stars and opponent. Leaving goes behind the clouds, where the window is
 * destroyed before the scene changes.
 */
#include "alliance/war_results/EWarResultUI.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarTexts.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

namespace EWar {

DESCRIBE(EWarResultUI::UIResRef) { FIELDS(txtGold, txtOil, txtIron); }

DESCRIBE(EWarResultUI, Component) {
  PARTS(panelTroops, gridTroops, goLootRoot, mResUi, mMyResUi, txtResult, txtDamage, stars,
        txtOppoName, txtOppoLevel);
  HANDLERS(OnReturnHomeClick);
}

// The cards themselves are moved into the new window, not copied, so they leave the place where
// the caller had them.
void EWarResultUI::Open(Node* root, const std::vector<Ref<SoldierCard_Camp>>& troopCards, int star,
                        int overallDamageRatio) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbResultUI.get(), root)
      ->Init(troopCards, star, overallDamageRatio);
}

void EWarResultUI::OnReturnHomeClick() {
  CloudFadeUI* const clouds = CloudFadeUI::instance();
  clouds->FadeIn();
  clouds->animEndDelegate = {this, [this] {
                               node().destroy();
                               QuvGameManager::instance()->BattleToBuild();
                             }};
}

void EWarResultUI::Init(const std::vector<Ref<SoldierCard_Camp>>& troopCards, int star,
                        int overallDamageRatio) {
  ShowTroops(troopCards);
  ShowLoot(star);
  // One star is enough for a victory, the same limit by which ShowLoot grants the loot.
  txtResult->text(LangMappingKeys::GetString(star < 1 ? "IRT_DEFEAT" : "IRT_VICTORY"));
  txtDamage->text(
      labelled(LangMappingKeys::IRT_OVERALLDAMAGE(), fmt::format("{}%", overallDamageRatio)));
  EWarTexts::ShowFirst(stars, star);
  const auto& opponent = PlayerManager::instance()->Opponent;
  // A nickname is free text; with markup on, codes in it could be read as formatting.
  txtOppoName->markup = false;
  txtOppoName->text(opponent ? opponent->GetNickName() : "");
  txtOppoLevel->text(opponent ? std::to_string(QELUtility::PlayerExp2Level(opponent->GetExp()))
                              : "");
}

void EWarResultUI::ShowTroops(const std::vector<Ref<SoldierCard_Camp>>& troopCards) {
  for (const Ref<SoldierCard_Camp>& card : troopCards) {
    if (!card) continue;
    Node& troop = card->node();
    card->SetLayer("Pop");
    troop.parent(&gridTroops->node());
    // Position and scale still stem from the old parent, so they are reset before the grid places
    // the card.
    troop.localPosition({});
    troop.localScale(Vec3::one());
    // Drags that begin on a card are passed to the panel, so the list scrolls from there too. The
    // target is null if the panel is not a ScrollPanel.
    troop.getOrAdd<DragForwarder>()->target = dynamic_cast<ScrollPanel*>(panelTroops.get());
    troop.active(false);
    troop.active(true);
  }
  // Once after the loop, when all cards are under the grid.
  gridTroops->layout();
}

void EWarResultUI::ShowLoot(int star) {
  const EWarDataManager& war = *EWarDataManager::Instance();
  const EWarData::EWarReward& loot = war.LastBattleRewards();
  goLootRoot->active(star >= 1);
  EWarTexts::ShowResources(mResUi, loot.gold, loot.oil, loot.iron);
  const auto& all = war.MyLastRewards();
  if (!all) return;
  // Adds to the total held behind the manager's pointer, not to a copy, so this must run once per
  // battle. With 500 gold so far and 200 looted the total becomes 700; a second call would make it
  // 900. Without a star the total is shown unchanged.
  if (star >= 1) {
    all->gold += loot.gold;
    all->oil += loot.oil;
    all->iron += loot.iron;
  }
  EWarTexts::ShowResources(mMyResUi, all->gold, all->oil, all->iron);
}

}  // namespace EWar
