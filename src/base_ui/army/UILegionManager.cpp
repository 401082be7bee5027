/*
 * Shows one card for each entry of three lists: the troops of the camps, the troops in the
 * alliance castle and the finished spells. Open clones the window and fills its grids straight
 * away, each card being a clone of a template that the window holds. The three fill methods share
 * AddCard and lay their grid out once, after the last card. Whether the home scene is active
 * decides whose troop levels the camp cards show and whether the castle cards carry real numbers.
 */
#include "base_ui/army/UILegionManager.h"

#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/AlchemyFactory.h"
#include "base/training/MilitaryCamp.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "base_ui/training/MagicCard_Complete.h"
#include "battle/units/ArmyData.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

DESCRIBE(UILegionManager, Component) {
  PARTS(goUITotal, gdCampCard, pfbCampCard, gdEmpireCard, pfbEmpireCard, gdMagicCard, pfbMagicCard,
        gdBtnBarrack, pfbBtnBarrack, goUIBarrack);
  HANDLERS(OnCloseClick);
}

// Being at home means that the active scene is a BuildSceneManager; under any other scene the
// window treats the player as a visitor.
static bool AtHome() { return QELCamera::ActiveScene<BuildSceneManager>().get() != nullptr; }

// An id that the table lacks gives an empty name, so its card still appears.
static std::string TroopName(int id) {
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(id));
  return troop ? troop->name : "";
}

// Clones the template into the grid. The clone is switched on explicitly because onStart switches
// the templates off. The grid's sibling "None" is hidden with the first card, so a list without
// entries leaves it as it was.
template <class Card>
static Ref<Card> AddCard(const Ref<Card>& pfb, Grid& grid) {
  const Ref<Card> card = QuvUIUtility::CreateInstance(pfb.get(), &grid.node());
  card->node().active(true);
  card->node().template getOrAdd<DragForwarder>();
  grid.node().parent()->find("None")->active(false);
  return card;
}

void UILegionManager::Open() {
  const Ref<UILegionManager> window = QuvUIUtility::CreateInstance(
      PrefabAssets::Instance()->pfbUILegionManager.get(), screenLayer());
  window->InitCampCards();
  window->InitEmpireCards();
  window->InitMagicCards();
}

void UILegionManager::OnCloseClick() { node().destroy(); }

// The templates are only there to be cloned, so they must not show up as cards themselves.
// pfbBtnBarrack is a node already; the others are components whose nodes are needed.
void UILegionManager::onStart() {
  for (Node* const model :
       {&pfbCampCard->node(), &pfbEmpireCard->node(), &pfbMagicCard->node(), pfbBtnBarrack.get()}) {
    model->active(false);
  }
}

void UILegionManager::InitCampCards() {
  const PlayerManager& players = *PlayerManager::instance();
  // Levels belong to whoever owns the camps on show, which on a visit is the opponent.
  const PlayerData& owner = AtHome() ? *players.Player : *players.Opponent;
  for (const auto& entry : MilitaryCamp::TroopsOfAll()) {
    const int id = entry->avatar_id;
    AddCard(pfbCampCard, *gdCampCard)
        ->Init(nullptr, id, entry->num(), owner.GetSoldierLevel(id), TroopName(id));
  }
  gdCampCard->layout();
}

// Whoever visits does not see what the alliance has lent.
void UILegionManager::InitEmpireCards() {
  const Ref<EmpireCastle> castle = ownCity()->empireCastle();
  // Without a castle the grid stays empty and its "None" node is left alone.
  if (!castle) return;
  for (const auto& entry : castle->militaryList()) {
    const Ref<SoldierCard_Camp> card = AddCard(pfbEmpireCard, *gdEmpireCard);
    if (AtHome()) {
      card->Init(nullptr, entry->avatar_id, entry->num(), entry->level,
                 TroopName(entry->avatar_id));
    } else {
      // A visitor gets one card per entry too, but with 0 for count and level and a fixed text for
      // the name.
      card->Init(nullptr, entry->avatar_id, 0, 0, "UnknowArmy");
    }
    card->InitGrid(gdEmpireCard);
  }
  gdEmpireCard->layout();
}

void UILegionManager::InitMagicCards() {
  const Ref<AlchemyFactory> factory = ownCity()->alchemyFactory();
  if (!factory) return;
  for (const auto& entry : factory->AlchemyList()) {
    // The spell's configuration is needed for its name only; if there is none, the card is added
    // with an empty name.
    const auto spell = Conf::MagicConfManager::Instance()->GetData(QELObjectID(entry->avatar_id));
    AddCard(pfbMagicCard, *gdMagicCard)
        ->Init(entry->avatar_id, entry->num(), player().GetSoldierLevel(entry->avatar_id),
               spell ? spell->name : "");
  }
  gdMagicCard->layout();
}

}  // namespace QuvUI
