/*
 * Describes the fields of three kinds of list entry, for alliances in a ranking, alliances that
 * can be joined and ranked players, together with the names that the server uses for them.
 */
#include "alliance/guild/GuildRankData.h"

#include "core/json/ServerNameAttribute.h"

DESCRIBE(GuildRankData) {
  FIELDS(Rank, OldRank, GuildID, GuildName, ReputationPoint, Level, MemberCount, MaxCount,
         BannerId);
}

DESCRIBE(GuildJoinData) {
  FIELDS(GuildID, GuildName, ReputationPoint, Level, MemberCount, MaxCount, BannerId,
         RequirementId);
}

DESCRIBE(PlayerRankData) {
  FIELDS(Rank, OldRank, UID, NickName, GuildID, GuildName, ReputationPoint, Exp, BannerId,
         Server_ID, upward_level, PlayerAvatar, PlayerAvatarFrame, PlayerTitle, score, replay_url);
  // The marks tie a field to a differently written server name, such as GuildID to "union_id".
  // upward_level, score and replay_url have no mark.
  MARK(Rank, ServerNameAttribute{"rank"});
  MARK(OldRank, ServerNameAttribute{"s_rank"});
  MARK(UID, ServerNameAttribute{"uid"});
  MARK(NickName, ServerNameAttribute{"nickname"});
  MARK(GuildID, ServerNameAttribute{"union_id"});
  MARK(GuildName, ServerNameAttribute{"name"});
  MARK(ReputationPoint, ServerNameAttribute{"achieve_point"});
  MARK(Exp, ServerNameAttribute{"exp"});
  MARK(BannerId, ServerNameAttribute{"flag"});
  MARK(Server_ID, ServerNameAttribute{"server_id"});
  MARK(PlayerAvatar, ServerNameAttribute{"avatar"});
  MARK(PlayerAvatarFrame, ServerNameAttribute{"avatar_frame"});
  MARK(PlayerTitle, ServerNameAttribute{"avatar_title"});
}
