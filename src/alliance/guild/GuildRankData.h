// Rows of leaderboards and of lists of alliances.
#pragma once

struct GuildRankData {
  int Rank = 0;
  int OldRank = 0;  // -1 when it had none
  std::string GuildID, GuildName;
  int ReputationPoint = 0;
  int Level = 0;
  int MemberCount = 0, MaxCount = 0;
  int BannerId = 0;
  DESCRIBED(GuildRankData)
};

// An alliance that the player may join, or has searched for.
struct GuildJoinData {
  std::string GuildID, GuildName;
  int ReputationPoint = 0;
  int Level = 0;
  int MemberCount = 0, MaxCount = 0;
  int BannerId = 0;
  int RequirementId = 0;
  DESCRIBED(GuildJoinData)
};

struct PlayerRankData {
  int Rank = 0;
  int OldRank = 0;  // -1 when there was none
  std::string UID;
  std::string NickName;
  std::optional<std::string> GuildID;  // none without an alliance
  std::string GuildName;
  int ReputationPoint = 0;
  int Exp = 0;
  int BannerId = 0;
  int Server_ID = 0;
  int upward_level = 0;
  int PlayerAvatar = 0, PlayerAvatarFrame = 0, PlayerTitle = 0;
  // Of championship qualifiers.
  int score = 0;
  std::string replay_url;

  virtual ~PlayerRankData() = default;
  DESCRIBED(PlayerRankData)
};
