/*
 * Lets the player post a pet to defend a building, call it back, or pay gems to end its waiting
 * time, and opens the filling of a pet tower. A click looks up the building's post and picks one
 * of these ways. The dialogs answer with yes or no to OnCancelConfirm or OnClearCdConfirm, which
 * ask the pet manager, and its replies then update the post or the scene and drop the selection.
 */
#include "base_ui/BOPetDefense.h"

#include "base/BuildSceneManager.h"
#include "base/HomeBase.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/PlayerData.h"
#include "game/QELBuilding.h"
#include "game/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGameManager.h"
#include "net/SnsGlobal.h"
#include "pets/PlayerPetData.h"
#include "pets/PetManager.h"
#include "pets/QelPetTower.h"
#include "pets/UIPetDefensePost.h"
#include "pets/UISetPetTowerProductive.h"
#include "ui/AutoRefreshCoolDown.h"
#include "ui/DialogUI.h"
#include "ui/GemPromptBox.h"

using Conf::LangMappingKeys;

namespace QuvUI {

DESCRIBE(BOPetDefense, BuildingOperate) {
  PART(txtInfo, "Info");
  PART(txtCd, "txtCd");
  HANDLERS(OnClick);
}

// Read from the gameplay settings at each use, so the gem check and the price in the question come
// from the same field.
static int ClearPrice() {
  return Conf::GameplayConfManager::Instance()->GetConfField("ClearPetDefenseGem");
}

void BOPetDefense::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  AutoRefreshCoolDown* const countdown = AutoRefreshCoolDown::AddCoolDown(txtCd);
  // Cleared first, so that no earlier countdown stays on the label when there is no post or its
  // time is over.
  countdown->ClearCd();
  const auto post = QelPet::PetManager::Instance()->GetDefensePetByBuildId(building->uID);
  if (post && home::now() < post->free_end_time) countdown->SetEndTime(post->free_end_time);
  txtInfo->text(LangMappingKeys::GetString("PetTitle_SetDefense"));
}

void BOPetDefense::OnClick() {
  SnsGameManager::instance()->BindAllSendData();
  const auto post = QelPet::PetManager::Instance()->GetDefensePetByBuildId(mBuilding->uID);
  if (!post) {
    QelPet::UIPetDefensePost::Open(mBuilding);
    return;
  }
  DialogUI& dialog = *SnsGlobal::instance()->dialogUI;
  const std::string title = LangMappingKeys::GetString("DC_Prompt");
  // The end time itself already counts as over. With an end at 100, a click at 100 offers to call
  // the pet back, and one at 99 offers to clear the wait. At a price of 50, a player with 49 gems
  // is sent to the shop and one with 50 is asked.
  if (home::now() >= post->free_end_time) {
    dialog.InitComplex({this, &BOPetDefense::OnCancelConfirm},
                       LangMappingKeys::GetString("WM_CancelPetDefenseHint"), title);
  } else if (home::player().GetGem() < ClearPrice()) {
    QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  } else {
    dialog.InitComplex(
        {this, &BOPetDefense::OnClearCdConfirm},
        text::format(LangMappingKeys::GetString("WM_ClearPetDefenseCdHint"), {ClearPrice()}),
        title);
  }
}

void BOPetDefense::OnCancelConfirm(bool ret) {
  if (!ret) return;
  QelPet::PetManager::Instance()->CancelDefensePet(
      mBuilding->uID, {this, [](const std::shared_ptr<QelPet::DefensePet>& post) {
                         // The reply comes later, when another scene may be open, so the scene is
                         // looked up now and not kept from the click. Without a post in the reply
                         // nothing changes.
                         const Ref<BuildSceneManager> scene = home::sceneAs<BuildSceneManager>();
                         if (!post || !scene) return;
                         scene->Selected(nullptr);
                         scene->ClearDefensePet(post);
                       }});
}

void BOPetDefense::OnClearCdConfirm(bool ret) {
  if (!ret) return;
  QelPet::PetManager::Instance()->SendClearDefensePetCd(
      mBuilding->uID, {this, [](int buildId) {
                         const auto post =
                             QelPet::PetManager::Instance()->GetDefensePetByBuildId(buildId);
                         // Moves the end to the present, so the next click finds the wait over and
                         // offers to call the pet back. The post is looked up again by building,
                         // since it may be gone by now.
                         if (post) post->free_end_time = home::now();
                         const auto scene = home::sceneAs<BuildSceneManager>();
                         if (scene) scene->Selected(nullptr);
                       }});
}

}  // namespace QuvUI

DESCRIBE(BOFillProductive, BuildingOperate) { HANDLERS(OnClick); }

void BOFillProductive::OnClick() {
  // Gives null for a building that is not a pet tower, and the click then ends before anything is
  // sent or opened.
  auto* const tower = dynamic_cast<QelPet::QelPetTower*>(mBuilding.get());
  if (!tower) return;
  SnsGameManager::instance()->BindAllSendData();
  QelPet::UISetPetTowerProductive::Open(tower);
}
