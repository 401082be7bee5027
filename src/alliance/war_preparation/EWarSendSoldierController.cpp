/*
 * Offers the troops of the home base as cards and sends some to another member on each accepted
 * click. Init opens the pop-up for one receiver and rebuilds the cards from the army at hand,
 * leaving out kinds that the war configuration does not accept. A click checks the room left and
 * sends a request; the reply either updates the receiver's troops or gives the card its troops
 * back. Closing only hides the pop-up, so Init can open it again for someone else.
 */
#include "alliance/war_preparation/EWarSendSoldierController.h"

#include "alliance/war_preparation/EWarSendSoldierEvent.h"
#include "alliance/war_preparation/EWarSoldierCard.h"
#include "base/scene/BuildSceneManager.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarSendSoldierController, Component) {
  PARTS(pfbSoldierCard, gridSoldiers);
  HANDLERS(OnCloseClick);
}

void EWarSendSoldierController::Init(const std::shared_ptr<EWarData::EWarMemberData>& memDt) {
  mData = memDt;
  mIsOpen = true;
  mCfg = Conf::EWarConfManager::Instance()->DefaultConf();
  node().active(true);
  InitSoldierCards();
  SnsGameManager::instance()->BindAllSendData();
}

void EWarSendSoldierController::onStart() { pfbSoldierCard->node().active(false); }

void EWarSendSoldierController::InitSoldierCards() {
  // The cards of an earlier opening go first, or each Init would add another set beside them.
  for (const auto& card : std::exchange(mSoldierCards, {})) {
    if (card) card->node().destroy();
  }
  const auto held = ownCity()->GetMilitary();
  for (const auto& [kind, count] : held) {
    // Without a configuration no kind passes, and the pop-up opens empty.
    if (!mCfg || !mCfg->IsValidType(kind)) continue;
    const auto card =
        QuvUIUtility::CreateInstance(pfbSoldierCard.get(), pfbSoldierCard->node().parent());
    card->node().active(true);
    card->Init(kind, player().GetSoldierLevel(kind), count,
               {this, &EWarSendSoldierController::OnCardClick});
    mSoldierCards.push_back(card);
  }
  gridSoldiers->layoutWanted = true;
}

void EWarSendSoldierController::OnCloseClick() {
  mIsOpen = false;
  node().active(false);
}

bool EWarSendSoldierController::OnCardClick(int aid, int lv, int num) {
  const auto row = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(aid));
  // The limit itself may be reached: with total_vol 30 and 27 taken, a housingSpace of 3 fits,
  // while 5 would make 32 and is refused. A kind without a configuration row is refused as well.
  if (!row || row->housingSpace + mData->SoldierCapacity() > mData->total_vol) return false;
  EWarData::EWarArmy troops;
  troops.avatar_id = aid;
  troops.level = lv;
  troops.num = num;
  const auto request = std::make_shared<EWarSendSoldierEvent>();
  request->SetSoldierArgs(mData->uid, troops.Map(), aid);
  // Another house may be open by the time of the reply.
  return askBackendForAnyAnswer(this, request, [this, receiver = mData](const auto& sent) {
    // The captured pointer also keeps the receiver's record alive until the reply is handled.
    OnSendSoldierReceived(*receiver, sent);
  });
}

void EWarSendSoldierController::RestoreSoldier(int aid) {
  for (const auto& card : mSoldierCards) {
    // If the cards have been rebuilt without this kind in the meantime, no card matches and
    // nothing happens.
    if (card->SoldierID() == aid) return card->RestoreSoldier();
  }
}

void EWarSendSoldierController::OnSendSoldierReceived(EWarData::EWarMemberData& receiver,
                                                      const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto request = std::dynamic_pointer_cast<EWarSendSoldierEvent>(evt);
  if (!request) return;
  // On an error the receiver's record stays as it was, and only the card is corrected.
  if (request->CodeErr() != 0) {
    SnsGlobal::instance()->PopupUnkowError(request->CodeErr());
    return RestoreSoldier(request->SoldierID());
  }
  // The new troops are copied in before the observers are told, so that they find the new state
  // when they look.
  receiver.CopyCastleSoldiers(request->Data()->castle_soldiers);
  receiver.NotifyChanged();
  IntegratedTrainingManager::Instance()->AddCompleteArmyToCamp();
}

}  // namespace EWar
