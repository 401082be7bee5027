/*
 * Moves the marked changes of the player's state into a request and later settles its reply. The
 * set methods write into SendData, mostly through a PlayerChanges, and tell whether there is
 * something to send. What they clear or count is put back through WhenRefused if the request is
 * refused. getData reads the request as well as the reply, because the gems and amounts that were
 * sent are settled there.
 */
#include "net/session/CmdCallEvent.h"

#include "api/player/PlayerChanges.h"
#include "boot/login/UpdateCompatUtility.h"
#include "core/json/JsonDataReflector.h"
#include "game/AtHand.h"
#include "game/layouts/QELDataManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"
#include "heroes/data/ZVHeroDataEvent.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/ProcessingMask.h"

DESCRIBE(CmdCallEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(NpcCmdCallEvent, ZVSnsEvent) { CONSTANTS(api_name); }

namespace {

// ct is the time at which the request is filled, not that at which it leaves the queue.
void addSender(ZVSnsEvent& request, const PlayerData& owner) {
  request.SetJsonData("client", "1");
  request.SetJsonData("uid", owner.GUID);
  request.SetJsonData("ct", serverNow());
}

}  // namespace

bool CmdCallEvent::setData() {
  addJsonData("api_name", api_name);
  addSender(*this, player());
  PlayerChanges changes(*this, *SendData(), true);
  // Taking a part clears its marks. One that fails must not take those before it along.
  const auto take = [&](void (PlayerChanges::*part)()) {
    guarded("collecting changes for the upload", [&] { (changes.*part)(); });
  };
  for (const auto part :
       {&PlayerChanges::takeRemovedBuildings, &PlayerChanges::takeBuildings,
        &PlayerChanges::takeShop, &PlayerChanges::takeRecord, &PlayerChanges::takeTraining}) {
    take(part);
  }
  // The log only goes along with changes that it can explain; without any it stays for a later
  // upload. The tutorial is taken after this test, so a step found there does not draw the log in.
  if (changes.any()) take(&PlayerChanges::takeActions);
  take(&PlayerChanges::takeTutorial);
  // Gems on their way are counted until the outcome is known. With 50 in the request, 50 is added
  // here and taken off again either by the refusal or by getData when the code is OK. It has to
  // come after the parts, which fill SendData.
  if (const int spent = gemsSpent()) {
    const auto& own = PlayerManager::instance()->Player;
    KnownAmounts::gemsSent(*own, spent);
    WhenRefused({own, [own = own.get(), spent] { KnownAmounts::gemsSent(*own, -spent); }});
  }
  return changes.any();
}

// The mark is read and cleared in one step, so a second call sends nothing until the mark is set
// again, be it by a refusal. Without the mark the request stays untouched.
bool CmdCallEvent::setDataDurTutorial() {
  if (!std::exchange(player().NeedUpdateTutorial, false)) return false;
  const auto& own = PlayerManager::instance()->Player;
  WhenRefused({own, [own = own.get()] { own->NeedUpdateTutorial = true; }});
  addJsonData("api_name", api_name);
  addJsonData("tutorial", player().GetTutorial());
  return true;
}

bool CmdCallEvent::setCastleData() {
  addJsonData("api_name", api_name);
  addSender(*this, player());
  PlayerChanges changes(*this, *SendData(), true);
  changes.takeCastle();
  return changes.any();
}

// Unlike setData, it writes neither api_name nor the sender.
bool CmdCallEvent::AddMissionFields() {
  PlayerChanges changes(*this, *SendData(), true);
  changes.takeMissions();
  return changes.any();
}

// Read from what was sent, not from the reply.
int CmdCallEvent::gemsSpent() { return jsToInt(SendData()->get("gem")); }

bool CmdCallEvent::getData() {
  const JsonMap reply = RecvData() ? *RecvData() : JsonMap();
  if (code == ServerErrorCode::OK) KnownAmounts::gemsSent(player(), -gemsSpent());
  SnsGlobal* global = SnsGlobal::instance();
  // A code of -1 ends it here: nothing of the reply is applied and no gems are confirmed.
  if (reply.contains("code") && jsToInt(reply.get("code")) == -1) {
    global->MessageNeedReset(-10000, -10000);
    return false;
  }
  PlayerData& own = player();
  if (CodeErr() == 0) KnownAmounts::told(own, *recordOf<ServerResData>(SendData()));
  const int gem = recordOf<ServerResData>(RecvData())->gem;  // below 0 when it is not told
  const JsonValue items = reply.get("item");
  for (const JsonValue& item : items.list() ? *items.list() : JsonList()) {
    const int id = jsToInt(item);
    if (id < IID_SHIELD_4Hours || id > IID_SHIELD_WEEK) continue;
    showGreenTip(Conf::LangMappingKeys::IRT_CHK_SUCCESS());
    own.SyncServerData({.gem = gem});
  }
  own.WaitUpdateShieldEndTimeUI = false;

  // Without CheckGems(), an active mask and a gem count in the reply, the result is false but
  // nothing is reset. Otherwise the reply must have at least GetCheckGem(): with 100 there, 120 is
  // confirmed and becomes the player's count, while 90 asks for a reset.
  bool confirmed = false;
  if (mChecksGems && ProcessingMask::IsActive() && gem >= 0) {
    confirmed = gem >= own.GetCheckGem();
    if (confirmed) {
      own.InitGem(gem);
    } else {
      global->MessageNeedReset(3001, 3001);
    }
  }
  UpdateCompatUtility::UpdateCompatBundleVersion();
  return confirmed;
}

std::shared_ptr<QuvData::ServerHeroSoulData> CmdCallEvent::HeroSoulData() {
  return VqJson::JsonDataReflector::Instance()
      ->getCustomObjectFromJsonData<QuvData::ServerHeroSoulData>(RecvData());
}

// Sender and castle troops are the only other content when there is no layout; it is sent all the
// same.
bool NpcCmdCallEvent::setData() {
  const auto& opponent = PlayerManager::instance()->Opponent;
  addJsonData("api_name", api_name);
  addSender(*this, *opponent);
  const auto layout = QELDataManager::instance()->SaveToString(true, false);
  if (layout) addJsonData("build_list", layout->get("map"));
  PlayerChanges(*this, *SendData(), false).takeCastle();
  return true;
}
