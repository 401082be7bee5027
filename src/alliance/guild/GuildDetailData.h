// An alliance with all its members, as its page shows it. There is one such record, for the
// alliance that was looked at last.
#pragma once

#include "game/player/Resource.h"

struct GuildMemberDetailData {
  int Rank = 0;  // its place in the server's list, from 1
  std::string UID;
  std::string NickName;
  int ReputationPoint = 0;
  int Exp = 0;
  int TroopsDonated = 0, StarsDonated = 0;
  int Job = 0;
  int ActivityLevel = 0;
  int LastOffLineBefore = 0;  // seconds since it was last online
  int UnionAchievePoint = 0;
  std::string GuildId;
  int upward_level = 0;
  int PlayerAvatar = 0, PlayerAvatarFrame = 0, PlayerTitle = 0;

  int OffLineDays() const { return LastOffLineBefore / 86400; }
  // Below 0 when it comes before the other: by its job, then by the points won for the alliance.
  int CompareTo(const GuildMemberDetailData& other) const;
  DESCRIBED(GuildMemberDetailData)
};

struct GuildDetailData {
  std::string Description;
  int RequirementId = 0;
  int ReputationPoint = 0;
  int PraetorCount = 0, ElderCount = 0, GoddessCount = 0;  // counted by the page
  int MaxCount = 0;
  std::vector<std::shared_ptr<GuildMemberDetailData>> guildMemberDetail;
  int Level = 0;
  int Stars = 0;
  // The next level costs stars, or a resource.
  int LevelUpStars = 0;
  std::string upgradeType;
  Resource upgradeResType = RESOURCE_Gold;
  int upgradeCost = 0;
  std::string GuildID;  // whose members these are

  bool isUpgradeByStar() const { return upgradeType == "star"; }
  DESCRIBED(GuildDetailData)
};
