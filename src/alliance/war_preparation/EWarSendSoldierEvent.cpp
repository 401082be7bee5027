/*
 * Builds the requests that send troops to a member's war house or remove them from the own one,
 * and settles the sending at home. While camps are separate, the camp concerned is sent along and
 * told the outcome. Once the integrated camp is released, no camp is attached, and the troops are
 * destroyed at home after a successful reply.
 */
#include "alliance/war_preparation/EWarSendSoldierEvent.h"

#include "alliance/war/EWarMemberData.h"
#include "base/scene/BuildSceneManager.h"
#include "base/training/IntegratedCampManager.h"
#include "base/training/MilitaryCamp.h"
#include "battle/units/ArmyData.h"
#include "game/OwnCity.h"
#include "net/requests/Reply.h"

DESCRIBE(EWarSendSoldierEvent::SoldierData) { FIELDS(code, uid, castle_soldiers); }

DESCRIBE(EWarSendSoldierEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarSendSoldierEvent::SetSoldierArgs(const std::string& tgtUid,
                                          const std::shared_ptr<JsonMap>& army, int aid) {
  addJsonData("receive_id", tgtUid);
  addJsonData("soldier_data", army);
  mSoldierID = aid;
  if (QuvData::IntegratedCampManager::Instance()->IsReleased()) return;
  mMilitaryCamp = ownCity()->PredeletedArmy(aid);
  if (!mMilitaryCamp) return;
  constexpr int unanswered = -1;
  // With no error code from the server to pass on, the camp is given -1 instead.
  WhenRefused({mMilitaryCamp, [camp = mMilitaryCamp] { camp->RecalculateDonateArmy(unanswered); }});
  MilitaryCampData camp = mMilitaryCamp->record();
  // Emptied entries are dropped from the copy that is sent; the camp's own list keeps them.
  std::erase_if(camp.militaryList, [](const auto& troops) { return troops->num() < 1; });
  addJsonData("target_build", VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(camp));
}

const std::shared_ptr<EWarSendSoldierEvent::SoldierData>& EWarSendSoldierEvent::Data() {
  return recordOnce(mData, RecvData());
}

void EWarSendSoldierEvent::OnReceived() {
  ZVSnsEvent::OnReceived();
  // A camp handles success and failure alike, so the return keeps DestroyArmy from taking the
  // troops a second time.
  if (mMilitaryCamp) return mMilitaryCamp->RecalculateDonateArmy(CodeErr());
  if (CodeErr() == 0 && QuvData::IntegratedCampManager::Instance()->IsReleased()) {
    ownCity()->DestroyArmy(mSoldierID);
  }
}

DESCRIBE(EWarRemoveSoldierEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarRemoveSoldierEvent::SetSoldierArgs(const std::shared_ptr<JsonMap>& army) {
  addJsonData("soldier_data", army);
}

std::shared_ptr<EWarSendSoldierEvent::SoldierData> EWarRemoveSoldierEvent::Data() {
  return recordOf<EWarSendSoldierEvent::SoldierData>(RecvData());
}
