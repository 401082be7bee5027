/*
 * Describes the guild manager component and the GuildOperate values that name its operations. The
 * methods fall into groups: requests that return a bool, mail handling, and helpers that fill or
 * build guild info from server data. Several names are overloaded, so the argument types decide
 * whether a call concerns the server's guild or a local PlayerData.
 */
#include "alliance/GuildManager.h"

// Names here don't map one to one onto the manager's methods: KickNumber stands beside KickMember,
// GetGuildMemberList beside GetGuildMembers, and GetWorldList, GetCaesarList and InvitePlayer have
// no member of the same name.
DESCRIBE_ENUM(GuildOperate) {
  MEMBERS(GetGuildList, GetGuildMemberList, JoinGuild, LeaveGuild, CreateGuild, DismissGuild,
          SetGuildInfo, FindGuild, KickNumber, UpdateMemberJob, SearchGuild, GetPlayerList,
          GetCanJoinGuildList, GetInvitePlayerList, GetTopEmpiresAwardsDetail, GetStarPrice,
          BuyStar);
}

DESCRIBE(GuildManager, Component) { PARTS(buyStarRes, buyStarPrice); }

Ref<GuildManager> GuildManager::instance() { NOT_BUILT(); }

bool GuildManager::GetGuildList() { NOT_BUILT(); }

bool GuildManager::GetPlayerList() { NOT_BUILT(); }

bool GuildManager::GetWorldList() { NOT_BUILT(); }

bool GuildManager::GetCaesarList() { NOT_BUILT(); }

bool GuildManager::GetCanJoinGuildList() { NOT_BUILT(); }

// BannerId comes before RequirementId here, but SetGuildInfo takes them the other way round. With
// banner 3 and requirement 7 the call ends in (3, 7) here and in (7, 3) there; both are ints, so a
// mix-up compiles.
bool GuildManager::CreateGuild(const std::string& /*GuildName*/, const std::string& /*Description*/,
                               int /*BannerId*/, int /*RequirementId*/) {
  NOT_BUILT();
}

bool GuildManager::LeaveGuild() { NOT_BUILT(); }

bool GuildManager::JoinGuild(const std::string& /*GuildID*/) { NOT_BUILT(); }

bool GuildManager::KickMember(const std::string& /*uid*/) { NOT_BUILT(); }

bool GuildManager::GetGuildMembers(const std::string& /*guildID*/) { NOT_BUILT(); }

bool GuildManager::SearchGuild(const std::string& /*name*/, int /*limit*/) { NOT_BUILT(); }

bool GuildManager::UpdateMemberJob(const std::string& /*uid*/, int /*job*/) { NOT_BUILT(); }

// This overload takes loose values and returns a bool; the two that start with a PlayerData
// reference return nothing and work from server data.
bool GuildManager::SetGuildInfo(const std::string& /*description*/, int /*requirementId*/,
                                int /*bannerId*/) {
  NOT_BUILT();
}

bool GuildManager::GetInvitePlayerList(int /*limit*/) { NOT_BUILT(); }

bool GuildManager::GetStarPrice(int /*starNum*/) { NOT_BUILT(); }

bool GuildManager::BuyStar(int /*starNum*/) { NOT_BUILT(); }

bool GuildManager::InvitePlayer(const std::string& /*targetID*/) { NOT_BUILT(); }

void GuildManager::ReadMail(const std::string& /*mailID*/) { NOT_BUILT(); }

void GuildManager::ReadMail(const std::vector<std::string>& /*mailIDList*/) { NOT_BUILT(); }

void GuildManager::ReadGiftMail(const std::string& /*mailID*/) { NOT_BUILT(); }

void GuildManager::RemoveSingleMail(const std::shared_ptr<QELMailData>& /*mail*/) { NOT_BUILT(); }

void GuildManager::RemoveAllInviteUnionMail() { NOT_BUILT(); }

void GuildManager::RemoveMailInList(const std::string& /*mailID*/) { NOT_BUILT(); }

// Takes the guild data as a JSON map, while the next overload takes a typed record; both name the
// player by reference, so one must exist before the call.
void GuildManager::SetGuildInfo(PlayerData& /*player*/, const std::shared_ptr<JsonMap>& /*map*/) {
  NOT_BUILT();
}

void GuildManager::SetGuildInfo(PlayerData& /*player*/,
                                const GetRoleVatEvent_ServerGuildData& /*record*/) {
  NOT_BUILT();
}

void GuildManager::ClearGuildInfo(PlayerData& /*player*/) { NOT_BUILT(); }

// Takes the same record type as the overload above but targets a GuildInfoData directly, for
// callers that have no PlayerData at hand.
void GuildManager::SetGuildInfoVat(GuildInfoData& /*info*/,
                                   const GetRoleVatEvent_ServerGuildData& /*record*/) {
  NOT_BUILT();
}

// Accepts JSON text, the other overload a parsed map. A bare nullptr argument fits both and is
// ambiguous.
std::shared_ptr<GuildInfoData> GuildManager::NewGuildInfo(const std::string& /*json*/) {
  NOT_BUILT();
}

std::shared_ptr<GuildInfoData> GuildManager::NewGuildInfo(const std::shared_ptr<JsonMap>& /*map*/) {
  NOT_BUILT();
}

void GuildManager::UpdateGuildInfo() { NOT_BUILT(); }

void GuildManager::CheckChatUIStatus() { NOT_BUILT(); }

bool GuildManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void GuildManager::onWake() { NOT_BUILT(); }

void GuildManager::onStart() { NOT_BUILT(); }

void GuildManager::onDestroy() { NOT_BUILT(); }

void GuildManager::onSceneLoaded(const std::string& /*name*/) { NOT_BUILT(); }
