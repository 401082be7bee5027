/*
 * Runs the mode's traffic with the server and its script module. A request stores the caller's
 * delegate and goes out; its handler casts the reply, takes the delegate out of its member and
 * calls it. Replies about the player's standing pass through SetSummaryData, which merges them
 * into the shared mData, applies resources and wakes watchers. Battles and logs go straight to
 * their callers. Script calls pass through CallScript, which initializes the module first. The
 * building functions work on the home base and don't touch the summary.
 */
#include "modes/hero_war/MimicWarManager.h"

#include "base/scene/BuildSceneManager.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "modes/hero_war/MimicAvatarCard.h"
#include "modes/hero_war/MimicTownCard.h"
#include "modes/hero_war/MimicWarData.h"
#include "modes/hero_war/MimicWarReportUI.h"
#include "modes/hero_war/MimicWarSettingsUI.h"
#include "modes/hero_war/StartMimicWarEvent.h"
#include "net/requests/AskBackend.h"
#include "scripting/QelCsProxy.h"
#include "social/profile/PlayerAvatar.h"

namespace MimicWar {

using Evt = std::shared_ptr<ZVSnsEvent>;

DESCRIBE(MimicWarManager, Object) {
  FUNCTIONS(Instance, LoadPlayerStatus, GetMimicWarLog, CanBuildById, GetBuildNum, GetMaxBuildNum,
            GetBuildUpgradeConf, BuildById, CanBuildArchSculpture, BuildArchSculpture);
}

// Serves the requests that carry no data of their own; those with a hero list or a battle id are
// built by their callers.
template <class Request>
void MimicWarManager::Send(void (MimicWarManager::*onReply)(const Evt&)) {
  askBackendFor(std::make_shared<Request>(), {this, onReply});
}

void MimicWarManager::LoadPlayerStatus(const SummaryDlg& dlg) {
  // Stored before sending, because the handler finds the delegate in this member. The other
  // requests do the same with a member of their own.
  mStatusDlg = dlg;
  Send<MimicGetPlayerStatusEvent>(&MimicWarManager::OnPlayerStatusReceived);
}

void MimicWarManager::SearchMimicWar(const SummaryDlg& dlg) {
  mMimicSearchDlg = dlg;
  Send<MimicSearchOpponentEvent>(&MimicWarManager::OnSearchOpponentReceived);
}

void MimicWarManager::GetLockOpponentBufs(const SummaryDlg& dlg) {
  mOppoDlg = dlg;
  Send<MimicLockOpponentEvent>(&MimicWarManager::OnLockOpponentBufsReceived);
}

void MimicWarManager::ChangedBuff(const SummaryDlg& dlg) {
  mBufDlg = dlg;
  Send<MimicChangeBufEvent>(&MimicWarManager::OnChangeBufReceived);
}

void MimicWarManager::BuyChallengeCount(const SummaryDlg& dlg) {
  mMimicBuyCntDlg = dlg;
  Send<MimicBuyChallengeEvent>(&MimicWarManager::OnBuyChallengeCountReceived);
}

void MimicWarManager::GetMimicWarReadyData(const AvatarList& attack_hero_list,
                                           const ReadyDlg& dlg) {
  mReadyDlg = dlg;
  const auto request = std::make_shared<StartMimicWarEvent>();
  request->SetData(attack_hero_list);
  askBackendForAnyAnswer(request, {this, &MimicWarManager::OnMimicWarReadyDataReceived});
}

void MimicWarManager::GetMimicWarLog(const std::string& bid, const WarDlg& dlg) {
  mMimicWarDlg = dlg;
  const auto request = std::make_shared<GetMimicWarLogEvent>();
  request->SetData(bid);
  askInBackgroundFor(request, {this, &MimicWarManager::OnMimicWarLogDataReceived});
}

void MimicWarManager::Init() {
  // The flag is set before the script runs, so a script that calls back into the manager during
  // its Init doesn't start it again.
  if (std::exchange(bInited, true)) return;
  QuvLua::QelCsProxy::Instance()->CallModuleMethod(cLuaName, cLuaFuncInit);
}

ValueList MimicWarManager::CallScript(const char* function, const ValueList& arguments) {
  // Makes the order of calls irrelevant for callers: whichever script function is wanted first,
  // the module's Init has been called before it.
  Init();
  return QuvLua::QelCsProxy::Instance()->CallModuleMethod(cLuaName, function, arguments);
}

std::string MimicWarManager::TextOfScript(const char* function, const Value& argument) {
  const ValueList given = CallScript(function, {argument});
  // No result and a none result both become an empty text, which MimicBuffer::SpriteName and
  // MimicCmd::Report take as the sign to use their own wording.
  return given.empty() || given.front().isNone() ? "" : given.front().text();
}

void MimicWarManager::SaveBattleData(const std::shared_ptr<MimicReadyData>& dt) {
  CallScript(cLuaFuncSaveBattleData, {dt});
}

void MimicWarManager::SetWarReportConf(MimicWarReportUI* ui,
                                       const std::shared_ptr<MimicWarData>& dt) {
  CallScript(cLuaFuncSetWarReportConf, {ui, dt});
}

void MimicWarManager::SetCardCmd(MimicWarReportUI* ui, MimicAvatarCard* card,
                                 const std::shared_ptr<MimicCmd>& cmd) {
  CallScript(cLuaFuncSetAvatarCmd, {ui, card, cmd});
}

void MimicWarManager::SetTownCmd(MimicWarReportUI* ui, MimicTownCard* card,
                                 const std::shared_ptr<MimicCmd>& cmd) {
  CallScript(cLuaFuncSetTownCmd, {ui, card, cmd});
}

void MimicWarManager::SetResultUI(MimicWarReportUI* ui, const std::shared_ptr<MimicWarData>& dt,
                                  const std::shared_ptr<MimicCmd>& cmd) {
  CallScript(cLuaFuncSetResultUI, {ui, dt, cmd});
}

void MimicWarManager::SetMimicSettingConf(MimicWarSettingsUI* ui,
                                          const std::shared_ptr<MimicSummaryData>& dt) {
  CallScript(cLuaFuncSetMimicSettingConf, {ui, dt});
}

// The panel belongs to a screen: scripts lose it together with the portrait on it.
void MimicWarManager::SetPlayerDataUI(MimicWarManagerUI_UIPlayerRef& ui,
                                      const std::shared_ptr<MimicPlayerData>& dt,
                                      const std::shared_ptr<MimicWarBuffers::BufferList>& buffs) {
  const Value panel =
      Value::Instance{&typeOf<MimicWarManagerUI_UIPlayerRef>(), &ui, ui.player.get(), nullptr};
  CallScript(cLuaFuncSetPlayerDataUI, {panel, dt, buffs});
}

std::string MimicWarManager::GetBufferName(const MimicBuffer& buffer) {
  return TextOfScript(cLuaFuncGetBufferName, buffer);
}

std::string MimicWarManager::GetCmdReport(const MimicCmd& cmd) {
  return TextOfScript(cLuaFuncCmdReport, cmd);
}

std::string MimicWarManager::GetCmdString(const MimicCmd& cmd) {
  return TextOfScript(cLuaFuncCmdString, cmd);
}

std::string MimicWarManager::GetPlayerLevelSpriteName(const std::shared_ptr<MimicPlayerData>& dt) {
  return TextOfScript(cLuaFuncGetPlayerLevelSpriteName, dt);
}

// Does no more than initialize the script module; the avatar isn't used.
void MimicWarManager::SetAvatarCard(const std::shared_ptr<MimicAvatar>& /*dt*/) { Init(); }

// Strictly less: with a limit of 1, the first building is allowed (0 < 1) and a second is not (1 <
// 1).
bool MimicWarManager::CanBuildById(int wid) { return GetBuildNum(wid) < GetMaxBuildNum(wid); }

int MimicWarManager::GetBuildNum(int wid) {
  SceneManager& home = *ownCity();
  return static_cast<int>(home.GetBuilding(wid).size());
}

int MimicWarManager::GetMaxBuildNum(int wid) {
  const auto row = Conf::TownLimitedConfManager::Instance()->GetData(static_cast<QELObjectID>(wid));
  // A building without a row has a limit of 0, so CanBuildById refuses it.
  return row ? row->Count() : 0;
}

std::shared_ptr<Conf::BuildingUpgradeConf> MimicWarManager::GetBuildUpgradeConf(int wid, int lv) {
  return Conf::BuildingConfManager::Instance()->GetUpgradeData(static_cast<QELObjectID>(wid), lv);
}

// Doesn't check the limit itself; callers ask CanBuildById first. The home scene must be the
// active one, otherwise this logs an error and builds nothing.
void MimicWarManager::BuildById(int wid) {
  SceneManager* const home = QELCamera::ActiveScene<BuildSceneManager>();
  if (!home) return Log::error("{} can only be built at home", enumText(QELObjectID(wid)));
  const Ref<QELCamera> camera = QELCamera::instance();
  // The new object starts at the center of the view. The camera then moves to its corner, provided
  // that the object is a QELBuilding.
  const Ref<QELObject> made = home->OnCreate(wid, camera->GetCenter());
  const auto* const building = dynamic_cast<QELBuilding*>(made.get());
  if (building) camera->MoveToBuilding(building->BuildingRect().leftTop);
}

bool MimicWarManager::CanBuildArchSculpture() { return CanBuildById(BID_ArchSculpture); }

void MimicWarManager::BuildArchSculpture() { BuildById(BID_ArchSculpture); }

void MimicWarManager::OnPlayerStatusReceived(const Evt& evt) {
  const auto reply = std::dynamic_pointer_cast<MimicGetPlayerStatusEvent>(evt);
  if (!reply) return;
  // Dropping the old record makes SetSummaryData adopt the reply whole instead of merging it.
  // Whoever still holds the old record keeps it, but later replies and notifications go to the new
  // one, which has its own observer.
  mData = nullptr;
  SetSummaryData(reply->Data(), std::exchange(mStatusDlg, nullptr));
}

// The player may be moving his heroes meanwhile.
static void keepArrangement(MimicSummaryData& reply) {
  // MimicPlayerData::CopyProperties skips a null list, so the heroes stay on the roads where the
  // record has them.
  if (reply.player) reply.player->attack_hero_list = nullptr;
}

void MimicWarManager::OnSearchOpponentReceived(const Evt& evt) {
  const auto reply = std::dynamic_pointer_cast<MimicSearchOpponentEvent>(evt);
  if (!reply) return;
  // Must come before SetSummaryData, which would otherwise replace the list with the server's.
  keepArrangement(*reply->Data());
  SetSummaryData(reply->Data(), std::exchange(mMimicSearchDlg, nullptr));
}

void MimicWarManager::OnLockOpponentBufsReceived(const Evt& evt) {
  const auto reply = std::dynamic_pointer_cast<MimicLockOpponentEvent>(evt);
  if (reply) SetSummaryData(reply->Data(), std::exchange(mOppoDlg, nullptr));
}

void MimicWarManager::OnChangeBufReceived(const Evt& evt) {
  const auto reply = std::dynamic_pointer_cast<MimicChangeBufEvent>(evt);
  if (reply) SetSummaryData(reply->Data(), std::exchange(mBufDlg, nullptr));
}

void MimicWarManager::OnBuyChallengeCountReceived(const Evt& evt) {
  const auto reply = std::dynamic_pointer_cast<MimicBuyChallengeEvent>(evt);
  if (!reply) return;
  keepArrangement(*reply->Data());
  SetSummaryData(reply->Data(), std::exchange(mMimicBuyCntDlg, nullptr));
}

void MimicWarManager::OnMimicWarReadyDataReceived(const Evt& evt) {
  const auto reply = std::dynamic_pointer_cast<StartMimicWarEvent>(evt);
  if (!reply) return;
  const auto battle = reply->Data();
  // The coins that it brings: no later answer tells them before the next war.
  if (battle->res) player().ChangeResByServerData(*battle->res);
  // The member is emptied before the call, so the callback may ask for another battle and its new
  // delegate isn't wiped afterwards. The script gets the battle once the caller has had it.
  std::exchange(mReadyDlg, nullptr)(battle);
  SaveBattleData(battle);
}

void MimicWarManager::OnMimicWarLogDataReceived(const Evt& evt) {
  const auto reply = std::dynamic_pointer_cast<GetMimicWarLogEvent>(evt);
  if (reply) std::exchange(mMimicWarDlg, nullptr)(reply->Data());
}

// Common end of the replies that carry a summary; dt must not be null. Resources and message are
// read from dt, since merging doesn't copy them into mData.
void MimicWarManager::SetSummaryData(const std::shared_ptr<MimicSummaryData>& dt,
                                     const SummaryDlg& dlg) {
  if (mData) {
    mData->CopyProperties(*dt);
    mData->code = dt->code;  // screens ask whether this request has succeeded
  } else {
    mData = dt;
  }
  // Holds on to this record, so that the same one is notified at the end even if the callback
  // leads to mData being replaced.
  const auto summary = mData;
  // Applied before the callback, which thus sees the new amounts.
  if (dt->res) player().ChangeResByServerData(*dt->res);
  // The requester hears first, then the player sees the server's message, and the watchers come
  // last.
  dlg(summary);
  if (!dt->msg.empty()) showTip(dt->msg);
  summary->Notify();
}

}  // namespace MimicWar
