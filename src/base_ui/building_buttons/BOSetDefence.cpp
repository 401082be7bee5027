/*
 * Opens the hero screens and sets or clears the hero who guards a place. Two kinds of building
 * share the buttons, a DefensePost and a RallyPoint, and a cast of mBuilding tells them apart.
 * Setting a guard needs the shrine of the active scene for both kinds, clearing one needs it only
 * for a rally point.
 */
#include "base_ui/building_buttons/BOSetDefence.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "battle/hero_posts/DefensePost.h"
#include "battle/hero_posts/DefensePostData.h"
#include "battle/hero_posts/RallyPoint.h"
#include "engine/object/Node.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/screens/HeroDefensePostUI.h"
#include "heroes/screens/HeroSetDefenceUI.h"
#include "heroes/screens/HeroUI.h"

DESCRIBE(BOCall, BuildingOperate) { HANDLERS(OnClick); }

void BOCall::OnClick() {
  if (mBuilding) QuvGameManager::instance()->heroUI->Init(mBuilding);
}

DESCRIBE(BOSetDefence, BuildingOperate) { HANDLERS(OnClick); }

void BOSetDefence::OnClick() {
  const auto scene = QELCamera::ActiveScene();
  const Ref<Shrine> shrine = scene ? scene->shrine() : nullptr;
  if (!shrine) return;
  QuvGameManager& game = *QuvGameManager::instance();
  if (auto* post = dynamic_cast<DefensePost*>(mBuilding.get())) {
    // Looked up on the first use and then kept in the game manager. The search starts at the
    // parent of the hero screen, so heroUI has to exist by then.
    if (!game.heroDefensePostUI) {
      const Node* screens = game.heroUI->node().parent();
      game.heroDefensePostUI = screens->find<HeroDefensePostUI>("HeroDefensePostUI");
    }
    game.heroDefensePostUI->Init(shrine, post);
  } else if (auto* rally = dynamic_cast<RallyPoint*>(mBuilding.get())) {
    game.heroSetDefenceUI->Init(shrine, rally);
  }
}

DESCRIBE(BOCancelDefence, BuildingOperate) { HANDLERS(OnClick); }

void BOCancelDefence::OnClick() {
  if (dynamic_cast<DefensePost*>(mBuilding.get())) {
    const auto data = std::dynamic_pointer_cast<DefensePostData>(mBuilding->BuildingData());
    // A post keeps its hero's id in its own data, and -1 stands for no hero.
    if (data) data->SetHeroId(-1);
    mBuilding->Dirty(true);
    // The post stays selected, so its row of buttons has to be brought up to date with the change.
    if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>())
      scene->UpdateBuildingOperate();
  } else if (auto* rally = dynamic_cast<RallyPoint*>(mBuilding.get())) {
    const auto scene = QELCamera::ActiveScene();
    const Ref<Shrine> shrine = scene ? scene->shrine() : nullptr;
    // For a rally point the shrine does the cancelling, and it goes by the hero's id, not by the
    // point.
    if (shrine) shrine->CancelDefence(rally->heroID());
  }
}
