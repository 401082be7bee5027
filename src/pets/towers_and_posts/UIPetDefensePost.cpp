/*
 * Lets the player choose a free pet and puts it on guard at a building. Open checks the building
 * and fills the grid; a click on a card sets mSelPet, and the confirm button checks the limit and
 * asks a question. A yes sends the request through PetManager, whose answer starts the appear
 * routine, clears the scene's selection and closes the window. That routine runs on SnsGlobal, not
 * on the window, which is hidden by then.
 */
#include "pets/towers_and_posts/UIPetDefensePost.h"

#include "base/buildings/TownCenter.h"
#include "base/resources/ResourceCollector.h"
#include "base/resources/ResourceGarage.h"
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetEffectConf.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Button.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/map/AStarPath.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/effects/EffectUtils.h"
#include "pets/towers_and_posts/GuardPlace.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

namespace QelPet {

DESCRIBE(UIPetDefensePost, Component) {
  PARTS(selGo, btnSelConfirm, pfbPet);
  HANDLERS(OnDefensePetClick, OnSelectConfirmClick, OnCloseClick);
}

// The cell is clamped to the map before the path finder looks for a free one to the right. If the
// map had 40 tiles of 2 cells each, last would be 79: a cell at -1 becomes 0, one at 80 becomes
// 79.
MapPos GuardCell(const QELBuilding& building) {
  constexpr int last = QELUtility::MapWidth * QELUtility::SubTileCount - 1;
  const MapPos below = QELUtility::WorldPosToMapPos(building.node().position(), OT_Avatar);
  return AStarPath::instance()->GetWalkableSurroundRight(
      {num::clamp(below.x, 0, last), num::clamp(below.y, 0, last)});
}

// A null building fails all three casts and so cannot be guarded.
static bool canBeGuarded(const QELBuilding* building) {
  return dynamic_cast<const ResourceGarage*>(building) ||
         dynamic_cast<const TownCenter*>(building) ||
         dynamic_cast<const ResourceCollector*>(building);
}

// For a building that cannot be guarded nothing is opened or changed; the caller gets the window
// that is live already, if there is one.
Ref<UIPetDefensePost> UIPetDefensePost::Open(QELBuilding* building) {
  if (!canBeGuarded(building)) return *live<UIPetDefensePost>;
  const auto post = openScreen<UIPetDefensePost>("pets/atlasuis", cResName);
  if (!post) return nullptr;
  post->mTgtBuild = building;
  post->node().active(true);  // the grid passes over what is hidden
  post->ShowPets();
  return post;
}

void UIPetDefensePost::Close() {
  if (*live<UIPetDefensePost>) (*live<UIPetDefensePost>)->node().active(false);
}

// The transformed ones that are free.
void UIPetDefensePost::ShowPets() {
  // The choice is dropped, as the pet picked last time may not be in the new list.
  mSelPet = nullptr;
  selGo->active(false);
  btnSelConfirm->node().active(false);
  pfbPet->node().active(false);
  // Cards are kept and reused in order, and new ones are made only when they run out. With 3 cards
  // and 5 free pets, 2 are added; with 2 pets the third card stays hidden.
  for (const Ref<UIPetItemRef>& card : mAvbCards) card->node().active(false);
  std::size_t used = 0;
  const auto* const pets = PetManager::Instance()->PlayerPetItems();
  if (!pets) return;
  for (const auto& pet : *pets) {
    if (!pet->IsMoshen() || pet->IsEquip() || pet->IsDefense()) continue;
    if (used == mAvbCards.size()) {
      mAvbCards.push_back(QuvUIUtility::CreateInstance(pfbPet.get(), pfbPet->node().parent()));
    }
    UIPetItemRef& card = *mAvbCards[used++];
    card.useDrag = false;
    card.itRef = pet;
    card.evtOnBagRefClick = {
        this, [this](UIItemRef* icon) { OnDefensePetClick(dynamic_cast<UIPetItemRef*>(icon)); }};
    card.refresh();
    card.node().active(true);
  }
  auto* const grid = pfbPet->node().parent()->get<UICenterGrid>();
  if (grid && used > 0) grid->Reposition();
}

void UIPetDefensePost::OnDefensePetClick(UIPetItemRef* card) {
  if (!card) return;
  selGo->localPosition(card->node().localPosition());
  selGo->active(true);
  btnSelConfirm->node().active(true);
  mSelPet = card->Pet();
}

void UIPetDefensePost::OnSelectConfirmClick() {
  if (!mSelPet) return;
  PetManager& pets = *PetManager::Instance();
  // Tested before the question, so that the player is not asked in vain: with 3 guards of 3 only
  // the tip appears.
  if (pets.InDefensePetNum() >= pets.MaxDefensePetNum()) {
    return showTip(LangMappingKeys::GetStringEx("驻防已达上限！"));
  }
  std::string question = LangMappingKeys::GetString("WM_PetTower_SetDefenseHint");
  // If the key has no text, the built-in question is asked instead.
  if (question.empty()) {
    question = LangMappingKeys::GetStringEx(
        "魔神驻防后，此魔神24小时之内不可更换，也不可跟随英雄出战，确定驻防吗？");
  }
  const DialogUI::deResult answer = {this, [this](bool yes) { OnSetDefensePetConfirm(yes); }};
  askPlayer(answer, question, LangMappingKeys::DC_Prompt());
}

void UIPetDefensePost::OnCloseClick() { Close(); }

// The building is that of the question: the window may have been opened for another one since.
void UIPetDefensePost::OnSetDefensePetConfirm(bool yes) {
  if (!yes || !mSelPet || !mTgtBuild) return;
  // The building is held by the callback itself, because mTgtBuild may be changed or cleared
  // before the answer arrives.
  const auto received = [this, building = mTgtBuild](const std::shared_ptr<PetItem>& pet) {
    OnDefensePetReceived(building, pet);
  };
  PetManager::Instance()->SetDefensePet(mSelPet, mTgtBuild->uID, {this, received});
}

// For an answer that comes as text: whatever differs from DC_YES counts as no.
void UIPetDefensePost::OnSetDefensePetConfirm(const std::string& answer) {
  OnSetDefensePetConfirm(answer == LangMappingKeys::DC_YES());
}

// Takes building and pet by value, since references could dangle once the coroutine is suspended.
// The pet is created after the effect's duration, or after 0.1 seconds when no effect could be
// loaded.
static Routine appear(Ref<QELBuilding> building, std::shared_ptr<PetItem> pet) {
  const auto row = Conf::PetBuffConfManager::Instance()->GetEffectConf("CfxBattlePetAppear");
  const Ref<Node> effect = row ? EffectUtils::LoadPetEffect(*row) : nullptr;
  if (effect) {
    effect->position(QELUtility::MapPosToWorldPos(GuardCell(*building), OT_Avatar));
    if (auto* const clips = effect->firstBelow<ClipPlayer>()) clips->play();
  }
  co_await seconds(effect ? row->duration : 0.1f);
  // The building may have gone during the wait; the effect is removed either way.
  if (building) {
    QELCamera::ActiveScene()->OnCreateDefensePet(building, pet, true);
  }
  if (effect) effect->destroyAfter(static_cast<float>(row->autoDestruct));
}

// Without a pet or a building there is no appearance, but the window closes all the same.
void UIPetDefensePost::OnDefensePetReceived(const Ref<QELBuilding>& building,
                                            const std::shared_ptr<PetItem>& pet) {
  if (pet && building) {
    pet->Observer()->OnDataChanged();
    SnsGlobal::instance()->run(appear(building, pet));
    QELCamera::ActiveScene()->Selected(nullptr);
  }
  mTgtBuild = nullptr;
  Close();
}

}  // namespace QelPet
