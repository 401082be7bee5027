/*
 * Holds login steps that each send one request and wait for its reply. The base class calls send
 * once and passes the replies it hears to read; each read picks out its own by a dynamic cast and
 * returns false for the rest, which keeps the step waiting. Where a reply is indispensable, read
 * sets mFailed and still returns true, so the step ends and the owner's callback can see the
 * failure. The other steps end normally even if the reply brought nothing usable.
 */
#include "boot/login/TaskDTLogin.h"

#include "alliance/ladder/LadderConfgData.h"
#include "api/alliance/GetUpwardConfigEvent.h"
#include "api/base/SetAndDeleteBuildDatas.h"
#include "api/player/GetAllMissionsEvent.h"
#include "api/player/GetRoleVatEvent.h"
#include "api/player/SendGetProfileEvent.h"
#include "boot/login/DTLoginEvent.h"
#include "boot/login/GetServerTSEvent.h"
#include "boot/login/GetVirtualServersEvent.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "modes/alliance_challenges/GetChallengeData.h"
#include "modes/campaign/RequestAllData.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"

// Has the awaited request read its reply.
template <class T>
static bool Read(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto awaited = std::dynamic_pointer_cast<T>(evt);
  // Whatever getData returns is ignored; only a throw fails a step that uses this helper.
  if (awaited) awaited->getData();
  return awaited != nullptr;
}

DESCRIBE(TaskGetVirtualServers, LoginTaskReply) {}

void TaskGetVirtualServers::send() { askForListeners(requestWith<GetVirtualServersEvent>()); }

bool TaskGetVirtualServers::read(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto servers = std::dynamic_pointer_cast<GetVirtualServersEvent>(evt);
  if (!servers) return false;
  // Stored before it is read, so VSEvent() has the event even if getData throws.
  mVSEvent = servers;
  mVSEvent->getData();
  return true;
}

DESCRIBE(TaskDTLogin, LoginTaskReply) {}

void TaskDTLogin::send() {
  *DTLoginEvent::IsLogined = true;
  askForListeners(requestWith<DTLoginEvent>());
}

// A refusal ends the step just like a success, as only the type of the event is checked here.
bool TaskDTLogin::read(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto login = std::dynamic_pointer_cast<DTLoginEvent>(evt);
  if (login) mDTLoginEvt = login;
  return login != nullptr;
}

DESCRIBE(TaskGetAllBuildData, LoginTaskReply) {}

void TaskGetAllBuildData::send() { askForListeners(requestWith<GetAllBuildDataEvent>(true)); }

bool TaskGetAllBuildData::read(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto base = std::dynamic_pointer_cast<GetAllBuildDataEvent>(evt);
  if (!base) return false;
  // Returning true below ends the step in either case; mFailed tells the owner that there is no
  // base to play with.
  mFailed = !base->TakeOwnBase();
  return true;
}

DESCRIBE(TaskCreateSocket, LoginTaskReply) {}

// SnsGlobal makes the request; the step ends with the GetServerTSEvent that read waits for.
void TaskCreateSocket::send() { SnsGlobal::instance()->GetLoginServerTime(); }

bool TaskCreateSocket::read(const std::shared_ptr<ZVSnsEvent>& evt) {
  if (!Read<GetServerTSEvent>(evt)) return false;
  // The static cast relies on Read having matched the type just before. A time of 0 or less is not
  // passed on, so the former server time stays.
  const double time = static_cast<GetServerTSEvent&>(*evt).server_time;
  if (time > 0) SnsGlobal::instance()->SetServerTime(time);
  return true;
}

DESCRIBE(TaskGetAllMissions, LoginTaskReply) {}

void TaskGetAllMissions::send() { askForListeners(requestWith<GetAllMissionsEvent>()); }

bool TaskGetAllMissions::read(const std::shared_ptr<ZVSnsEvent>& evt) {
  return Read<GetAllMissionsEvent>(evt);
}

DESCRIBE(TaskGetAllNewerMissions, LoginTaskReply) {}

void TaskGetAllNewerMissions::send() { askForListeners(requestWith<GetAllNewerMissionsEvent>()); }

bool TaskGetAllNewerMissions::read(const std::shared_ptr<ZVSnsEvent>& evt) {
  return Read<GetAllNewerMissionsEvent>(evt);
}

DESCRIBE(TaskGetChallengeData, LoginTaskReply) {}

void TaskGetChallengeData::send() {
  CommonSnsEvent::Send<EmpireChallengeEvents::GetChallengeData>();
}

// Waits for the event only; its contents are not looked at here.
bool TaskGetChallengeData::read(const std::shared_ptr<ZVSnsEvent>& evt) {
  return std::dynamic_pointer_cast<EmpireChallengeEvents::GetChallengeData>(evt) != nullptr;
}

DESCRIBE(TaskGetProfileData, LoginTaskReply) {}

void TaskGetProfileData::send() { askForListeners(requestWith<SendGetProfileEvent>()); }

bool TaskGetProfileData::read(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto request = std::dynamic_pointer_cast<SendGetProfileEvent>(evt);
  if (!request) return false;
  // A missing profile or a code other than 0 leaves the player's avatar data as it is and does not
  // fail the step.
  if (const auto profile = request->Data(); profile && profile->code == 0) {
    PlayerData& player = ::player();
    player.avatar = profile->avatar;
    player.avatar_frame = profile->avatar_frame;
    player.avatar_title = profile->avatar_title;
    player.str_avatar_title = profile->title;
  }
  return true;
}

DESCRIBE(TaskGetRoleVar, LoginTaskReply) {}

void TaskGetRoleVar::send() { askForListeners(requestWith<GetRoleVatEvent>(true)); }

bool TaskGetRoleVar::read(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto role = std::dynamic_pointer_cast<GetRoleVatEvent>(evt);
  // Set for the awaited reply only, so that replies to other requests cannot change the outcome.
  if (role) mFailed = !role->getData();
  return role != nullptr;
}

DESCRIBE(TaskGetSinglePlayData, LoginTaskReply) {}

void TaskGetSinglePlayData::send() { CommonSnsEvent::Send<SinglePlayEvents::RequestAllData>(); }

// As with the challenge data, the arrival of the event is enough.
bool TaskGetSinglePlayData::read(const std::shared_ptr<ZVSnsEvent>& evt) {
  return std::dynamic_pointer_cast<SinglePlayEvents::RequestAllData>(evt) != nullptr;
}

DESCRIBE(TaskGetUpwardConfig, LoginTaskReply) {}

void TaskGetUpwardConfig::send() { askForListeners(requestWith<GetUpwardConfigEvent>()); }

bool TaskGetUpwardConfig::read(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto request = std::dynamic_pointer_cast<GetUpwardConfigEvent>(evt);
  if (!request) return false;
  // Sorted before it is shared through PlayerManager. Without data the former mLadderCfg stays and
  // the login goes on.
  if (const auto ladder = request->Data()) {
    ladder->Sort();
    PlayerManager::instance()->mLadderCfg = ladder;
  }
  return true;
}
