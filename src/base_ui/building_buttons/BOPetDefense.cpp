/*
 * Handles the pet that guards a building, and opens the window for the pet tower's boost. What a
 * click on the guard button does depends on the building's post: without one the choice of pets
 * opens, during the cooldown the player is offered to clear it for gems, and afterwards to
 * withdraw the pet. Both questions come back with a yes or no, and only a yes sends a request. The
 * answers then update the scene or the stored post.
 */
#include "base_ui/building_buttons/BOPetDefense.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/towers_and_posts/QelPetTower.h"
#include "pets/towers_and_posts/UIPetDefensePost.h"
#include "pets/towers_and_posts/UISetPetTowerProductive.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"

using Conf::LangMappingKeys;

namespace QuvUI {

DESCRIBE(BOPetDefense, BuildingOperate) {
  PART(txtInfo, "Info");
  PART(txtCd, "txtCd");
  HANDLERS(OnClick);
}

// Used for both the gem check and the question, so the two name the same price.
static int ClearPrice() {
  return Conf::GameplayConfManager::Instance()->GetConfField("ClearPetDefenseGem");
}

void BOPetDefense::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  AutoRefreshCoolDown* const countdown = AutoRefreshCoolDown::AddCoolDown(txtCd);
  // Cleared first, because a new end time is set only if a post exists and is still cooling down;
  // otherwise an old countdown would stay.
  countdown->ClearCd();
  const auto post = QelPet::PetManager::Instance()->GetDefensePetByBuildId(building->uID);
  if (post && serverNow() < post->free_end_time) countdown->SetEndTime(post->free_end_time);
  txtInfo->text(LangMappingKeys::GetString("PetTitle_SetDefense"));
}

void BOPetDefense::OnClick() {
  SnsGameManager::instance()->BindAllSendData();
  // Looked up again at the click, since the post may have changed since Init.
  const auto post = QelPet::PetManager::Instance()->GetDefensePetByBuildId(mBuilding->uID);
  if (!post) {
    QelPet::UIPetDefensePost::Open(mBuilding);
    return;
  }
  const std::string title = LangMappingKeys::DC_Prompt();
  // From free_end_time on, withdrawing needs no gems: with 500 as the end, a click at 499 leads to
  // the gem branches and one at 500 asks about withdrawing.
  if (serverNow() >= post->free_end_time) {
    askPlayer({this, &BOPetDefense::OnCancelConfirm},
              LangMappingKeys::GetString("WM_CancelPetDefenseHint"), title);
  } else if (player().GetGem() < ClearPrice()) {
    QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  } else {
    askPlayer({this, &BOPetDefense::OnClearCdConfirm},
              text::format(LangMappingKeys::GetString("WM_ClearPetDefenseCdHint"), {ClearPrice()}),
              title);
  }
}

void BOPetDefense::OnCancelConfirm(bool ret) {
  if (!ret) return;
  QelPet::PetManager::Instance()->CancelDefensePet(
      mBuilding->uID, {this, [](const std::shared_ptr<QelPet::DefensePet>& post) {
                         const Ref<BuildSceneManager> scene =
                             QELCamera::ActiveScene<BuildSceneManager>();
                         // An answer without a post, or one that arrives when the home scene is no
                         // longer active, changes nothing here.
                         if (!post || !scene) return;
                         // Drops the selection before the pet is taken out of the scene.
                         scene->Selected(nullptr);
                         scene->ClearDefensePet(post);
                       }});
}

void BOPetDefense::OnClearCdConfirm(bool ret) {
  if (!ret) return;
  QelPet::PetManager::Instance()->SendClearDefensePetCd(
      mBuilding->uID, {this, [](int buildId) {
                         // The answer brings only the building's id, and the post may be gone by
                         // now, so it is looked up again.
                         const auto post =
                             QelPet::PetManager::Instance()->GetDefensePetByBuildId(buildId);
                         // Moving the end to the present makes the next click take the withdrawing
                         // branch, as its test includes equality.
                         if (post) post->free_end_time = serverNow();
                         const auto scene = QELCamera::ActiveScene<BuildSceneManager>();
                         if (scene) scene->Selected(nullptr);
                       }});
}

}  // namespace QuvUI

DESCRIBE(BOFillProductive, BuildingOperate) { HANDLERS(OnClick); }

void BOFillProductive::OnClick() {
  // Buildings that are not pet towers are ignored.
  auto* const tower = dynamic_cast<QelPet::QelPetTower*>(mBuilding.get());
  if (!tower) return;
  SnsGameManager::instance()->BindAllSendData();
  QelPet::UISetPetTowerProductive::Open(tower);
}
