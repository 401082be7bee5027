/*
 * Carries the requests for alliance membership and turns their replies into client state. One
 * event serves joining, quitting, kicking and listing members: the setter that was called fixes
 * ActType, and getData later reads the reply accordingly. A member listing is written into the
 * guild detail that the player manager holds. Founding and editing keep copies of what was sent,
 * and a successful edit copies them into the player's own guild info.
 */
#include "api/alliance/UnionOpEvent.h"

#include "alliance/guild/GuildDetailData.h"
#include "alliance/guild/GuildInfoData.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/Reply.h"

namespace {

// Builds a new member from one record of the reply. Rank and GuildId are not taken from the
// record; readMembers() sets them afterwards.
std::shared_ptr<GuildMemberDetailData> memberOf(const JsonMap& record) {
  const auto number = [&](const char* key) { return ZVSnsEvent::jsEmptyToInt(record.get(key)); };
  auto member = std::make_shared<GuildMemberDetailData>();
  member->NickName = ZVSnsEvent::jsToString(record.get("nickname"));
  member->Exp = number("exp");
  member->UID = ZVSnsEvent::jsToString(record.get("uid"));
  member->ReputationPoint = number("achieve_point");
  member->Job = number("role_grade");
  member->TroopsDonated = number("send_solider_num");
  member->StarsDonated = number("star");
  member->ActivityLevel = number("activity_level");
  member->LastOffLineBefore = number("last_offline_before");
  member->UnionAchievePoint = number("union_achieve_point");
  member->upward_level = number("upward_level");
  member->PlayerAvatar = number("avatar");
  member->PlayerAvatarFrame = number("avatar_frame");
  member->PlayerTitle = number("avatar_title");
  return member;
}

// Replaces the whole list, and leaves it empty if the reply has no list of members. Records that
// aren't maps are skipped without using up a rank: of three records with a broken second one, the
// others get ranks 1 and 2.
void readMembers(GuildDetailData& detail, const JsonValue& members, const std::string& guild) {
  detail.guildMemberDetail.clear();
  if (!members.list()) return;
  for (const JsonValue& record : *members.list()) {
    if (!record.map()) continue;
    const auto member = memberOf(*record.map());
    detail.guildMemberDetail.push_back(member);
    // The size after push_back is the member's place counted from 1. It is taken before the sort,
    // so Rank tells the order of the server's list, not the place in the sorted one.
    member->Rank = static_cast<int>(detail.guildMemberDetail.size());
    member->GuildId = guild;
  }
  // Stable, so that members who compare as equal stay in the order the server gave them.
  std::ranges::stable_sort(detail.guildMemberDetail,
                           [](const auto& a, const auto& b) { return a->CompareTo(*b) < 0; });
}

void readAlliance(GuildDetailData& detail, const JsonMap& reply, const std::string& guild) {
  const auto number = [&](const char* key) { return ZVSnsEvent::jsEmptyToInt(reply.get(key)); };
  detail.GuildID = guild;
  readMembers(detail, reply.get("members"), guild);
  detail.MaxCount = number("max_num");
  detail.Description = ZVSnsEvent::jsToString(reply.get("slogan"));
  detail.RequirementId = number("restriction");
  detail.ReputationPoint = number("repute");
  detail.Level = number("level");
  detail.LevelUpStars = number("levelup");
  detail.Stars = number("star");
  // Two keys describe the next level: "levelup" is a plain number of stars, while "levelupV2" is a
  // map with the kind of price, the resource and the amount.
  const JsonValue price = reply.get("levelupV2");
  if (!price.map()) return;
  detail.upgradeType = ZVSnsEvent::jsToString(price.map()->get("type"));
  detail.upgradeResType = Resource(ZVSnsEvent::jsEmptyToInt(price.map()->get("res_type")));
  detail.upgradeCost = ZVSnsEvent::jsEmptyToInt(price.map()->get("number"));
}

}  // namespace

DESCRIBE_ENUM(UnionActType) { MEMBERS(Add, Quit, Kick, Get); }

DESCRIBE(GetUnionStatusEvent::UnionStatus) {
  FIELDS(code, allow, next_time, join_count, remain_count);
}

DESCRIBE(GetUnionStatusEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetUnionStatusEvent::UnionStatus> GetUnionStatusEvent::Data() {
  return recordOf<UnionStatus>(RecvData());
}

DESCRIBE(GetUnionStatusEvent::UnionCheckData) { FIELDS(union_check); }

DESCRIBE(UnionOpEvent, ZVSnsEvent) {
  FIELDS(ActType, GuildId);
  CONSTANTS(api_name);
}

// ActType and "cmd" must name the same action, since the server goes by the command and getData()
// by ActType.
void UnionOpEvent::setDataAdd(const std::string& guild_id) {
  ActType = UnionActType::Add;
  GuildId = guild_id;
  addJsonData("cmd", "add");
  addJsonData("union_id", guild_id);
}

// Sends just the uid of the member to remove. GuildId is left as it was, so don't rely on it after
// a kick.
void UnionOpEvent::setDataKick(const std::string& kick_uid) {
  ActType = UnionActType::Kick;
  addJsonData("cmd", "kick");
  addJsonData("kick_uid", kick_uid);
}

void UnionOpEvent::setDataQuit() {
  ActType = UnionActType::Quit;
  addJsonData("cmd", "quit");
}

// GuildId serves getData() as the fallback when the reply doesn't name the alliance.
void UnionOpEvent::setDataGetNumbers(const std::string& guild_id) {
  ActType = UnionActType::Get;
  GuildId = guild_id;
  addJsonData("cmd", "getMembers");
  addJsonData("union_id", guild_id);
}

// What the result means depends on ActType. For joining it is the server's "ret". Quitting and
// kicking have nothing to take over, so their true says nothing about the server's answer.
bool UnionOpEvent::getData() {
  if (ActType == UnionActType::Add) return GetJsonBool(partOf(RecvData(), "ret"));
  if (ActType != UnionActType::Get) return true;
  // Checked before anything is written, so that a refused listing leaves the earlier guild detail
  // untouched.
  if (CodeErr() != 0 || !RecvData()) return false;
  // An id in the reply wins over the one asked for, and it is also put on every member. Asked for
  // "5" and told "7", GuildId becomes "7"; told nothing, it stays "5".
  const std::string told = jsToString(RecvData()->get("union_id"));
  if (!told.empty()) GuildId = told;
  readAlliance(*PlayerManager::instance()->guildDetail, *RecvData(), GuildId);
  return true;
}

// Reads the same reply as OpData() but picks out union_check, so both can be used after one
// answer.
std::shared_ptr<GetUnionStatusEvent::UnionCheckData> UnionOpEvent::Data() {
  return recordOf<GetUnionStatusEvent::UnionCheckData>(RecvData());
}

std::shared_ptr<UnionOpEvent::ServerUnionOpData> UnionOpEvent::OpData() {
  return recordOf<ServerUnionOpData>(RecvData());
}

DESCRIBE(UnionOpEvent::ServerUnionOpData) { FIELDS(ret, msg); }

DESCRIBE(CreateUnionEvent, ZVSnsEvent) {
  FIELDS(Description, BannerId, RequirementId);
  CONSTANTS(api_name);
}

// Description, banner and requirement stay readable on the event after the reply has come. The
// name is only sent, so a caller that needs it later must keep it.
void CreateUnionEvent::setData(const std::string& unionName, const std::string& description,
                               int bannerId, int requirementId) {
  Description = description;
  BannerId = bannerId;
  RequirementId = requirementId;
  addJsonData("force", "0");
  addJsonData("name", unionName);
  addJsonData("flag", bannerId);
  addJsonData("slogan", description);
  addJsonData("restriction", requirementId);
}

bool CreateUnionEvent::IsCreated() { return GetJsonBool(partOf(RecvData(), "ret")); }

DESCRIBE(UpdateUnionDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The copies are needed because getData() takes the new values from them and not from the reply. A
// second call before the reply would change what is taken over.
void UpdateUnionDataEvent::setData(const std::string& description, int requirementId,
                                   int bannerId) {
  mDescription = description;
  mRequirementId = requirementId;
  mBannerId = bannerId;
  addJsonData("slogan", description);
  addJsonData("restriction", requirementId);
  addJsonData("flag", bannerId);
}

void UpdateUnionDataEvent::getData() {
  // After an error the old values stay, otherwise the client would show changes that the server
  // did not make.
  if (CodeErr() != 0) return;
  // The player must have a GuildInfo when the reply is handled, as it is dereferenced at once.
  GuildInfoData& own = *player().GuildInfo;
  own.Description = mDescription;
  own.RequirementId = mRequirementId;
  own.BannerId = mBannerId;
}

DESCRIBE(UpdateMemberResponsibilityEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Only fills the request. The Job in the loaded member list changes when the list is read again or
// the caller updates it.
void UpdateMemberResponsibilityEvent::setData(const std::string& uid, int job) {
  addJsonData("member_uid", uid);
  addJsonData("rsp_val", job);
}
