/*
 * Describes the records for an alliance and its members, and defines the order in which members
 * are listed.
 */
#include "alliance/guild/GuildDetailData.h"

#include "ui/windows/QuvUIUtility.h"

DESCRIBE(GuildMemberDetailData) {
  FIELDS(Rank, UID, NickName, ReputationPoint, Exp, TroopsDonated, StarsDonated, Job, ActivityLevel,
         LastOffLineBefore, UnionAchievePoint, GuildId, upward_level, PlayerAvatar,
         PlayerAvatarFrame, PlayerTitle);
}

int GuildMemberDetailData::CompareTo(const GuildMemberDetailData& other) const {
  const auto order = [](const GuildMemberDetailData& member) {
    // Both keys are negated so that the larger comes first: with equal job order, 300 points
    // become -300 and precede 120 points at -120, giving -1. Members equal in both keys give 0, so
    // their order among each other is left open.
    return std::pair(-QuvUIUtility::ConvertJobSortOrder(member.Job), -member.UnionAchievePoint);
  };
  return order(*this) < order(other) ? -1 : order(*this) > order(other) ? 1 : 0;
}

DESCRIBE(GuildDetailData) {
  FIELDS(Description, RequirementId, ReputationPoint, PraetorCount, ElderCount, GoddessCount,
         MaxCount, guildMemberDetail, Level, Stars, LevelUpStars, upgradeType, upgradeResType,
         upgradeCost, GuildID);
}
