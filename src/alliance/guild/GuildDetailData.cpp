#include "alliance/guild/GuildDetailData.h"

#include "game/player/PlayerManager.h"

namespace {

int jobWeight(int job) {
  switch (job) {
    case PlayerManager::cJobCaesar:
      return 4;
    case PlayerManager::cJobPraetor:
      return 3;
    case PlayerManager::cJobGoddess:
      return 2;
    case PlayerManager::cJobElder:
      return 1;
    case PlayerManager::cJobMember:
      return 0;
    default:
      return -1;
  }
}

}  // namespace

DESCRIBE(GuildMemberDetailData) {
  FIELDS(Rank, UID, NickName, ReputationPoint, Exp, TroopsDonated, StarsDonated, Job, ActivityLevel,
         LastOffLineBefore, UnionAchievePoint, GuildId, upward_level, PlayerAvatar,
         PlayerAvatarFrame, PlayerTitle);
}

int GuildMemberDetailData::CompareTo(const GuildMemberDetailData& other) const {
  const auto order = [](const GuildMemberDetailData& member) {
    return std::pair(-jobWeight(member.Job), -member.UnionAchievePoint);
  };
  return order(*this) < order(other) ? -1 : order(*this) > order(other) ? 1 : 0;
}

DESCRIBE(GuildDetailData) {
  FIELDS(Description, RequirementId, ReputationPoint, PraetorCount, ElderCount, GoddessCount,
         MaxCount, guildMemberDetail, Level, Stars, LevelUpStars, upgradeType, upgradeResType,
         upgradeCost, GuildID);
}
