/*
 * Plays the single steps of a guided pet scene. Play raises the flag, shows the node and calls
 * OnShow; Stop takes it back in the same order through OnHide. Event steps listen at their master
 * while shown and run the callback from SetStepData when the awaited event comes. SetStepData must
 * therefore precede Play, since OnShow uses the master and the box without a check.
 */
#include "pet_modes/battle_screens/UIPetCinematicsStep.h"

#include "base_ui/army/SoldierCard_Camp.h"
#include "battle_session/replay/BattleData.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/player/PlayerManager.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pets/fighting/PetData.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

using EmbattleMode = PetItem::EmbattleMode;

DESCRIBE_ENUM(CinematicsEventSk) { MEMBERS(None, Move, ClickMainPet, PutMainPet, ClickGround); }

DESCRIBE(ICinematicsObserver) {}

DESCRIBE(ICinematicsMaster) {}

DESCRIBE(UIPetCinematicsStep, Component) {}

void UIPetCinematicsStep::SetStepData(ICinematicsMaster* master, Node* ckBox, const Action& next) {
  mMaster = master;
  goCkBox = ckBox;
  mCkDlg = next;
}

void UIPetCinematicsStep::Play() {
  mPlaying = true;
  node().active(true);
  OnShow();
}

void UIPetCinematicsStep::Stop() {
  // Lowered first, so an event that arrives while the step is being hidden no longer leads to
  // Next.
  mPlaying = false;
  node().active(false);
  OnHide();
}

void UIPetCinematicsStep::OnShow() { goCkBox->active(true); }

void UIPetCinematicsStep::OnHide() { goCkBox->active(false); }

DESCRIBE(UIPetCinematicsEventStep, UIPetCinematicsStep, ICinematicsObserver) {}

void UIPetCinematicsEventStep::OnShow() {
  mMaster->AddCinematicsObserver(this);
  goCkBox->active(false);
}

void UIPetCinematicsEventStep::OnHide() {
  goCkBox->active(false);
  mMaster->RemoveCinematicsObserver(this);
}

void UIPetCinematicsEventStep::OnDispatch(int sk) {
  // Other kinds are ignored: a step that waits for PutMainPet (3) does not react to ClickMainPet
  // (2).
  if (mPlaying && sk == static_cast<int>(mAwaited)) Next();
}

DESCRIBE(UIPetCinematicsClickGround, UIPetCinematicsEventStep) {}

// Only the main pet can be taken meanwhile.
void UIPetCinematicsClickGround::OnShow() {
  UIPetCinematicsEventStep::OnShow();
  Clock::scale(1);
  const auto main = PlayerManager::instance()->battleData->GetBattlePetByEmbattle(
      static_cast<int>(EmbattleMode::Main));
  if (const auto hud = UIPetBattleManager::Instance()) {
    // Without a main pet the limit is -1, which leaves all cards free.
    hud->SetRequiredArmyId(main ? main->objectID : -1);
  }
}

void UIPetCinematicsClickGround::OnHide() {
  UIPetCinematicsEventStep::OnHide();
  // If the limit stayed, the other cards would go on ignoring taps after this step.
  if (const auto hud = UIPetBattleManager::Instance()) hud->SetRequiredArmyId(-1);
}

DESCRIBE(UIPetCinematicsClickMainPet, UIPetCinematicsEventStep) { PARTS(pfbArrow); }

void UIPetCinematicsClickMainPet::OnShow() {
  UIPetCinematicsEventStep::OnShow();
  // Hidden until it has been placed. If there is no HUD or no card for the main pet, the step
  // still waits for its event, only without an arrow.
  pfbArrow->active(false);
  const auto hud = UIPetBattleManager::Instance();
  const auto card = hud ? hud->GetPetCardByEmbattle(EmbattleMode::Main) : nullptr;
  if (!card) return;
  QuvUIUtility::SetObjectToTargetPosition(pfbArrow.get(), &card->node());
  pfbArrow->active(true);
}

void UIPetCinematicsClickMainPet::OnHide() {
  UIPetCinematicsEventStep::OnHide();
  pfbArrow->active(false);
}

DESCRIBE(UIPetCinematicsPutMainPet, UIPetCinematicsEventStep) {}

void UIPetCinematicsPutMainPet::OnShow() {
  UIPetCinematicsEventStep::OnShow();
  Clock::scale(1);
}

}  // namespace QelPet
