/*
 * Describes the detail record of a guild and that of one member. Both have a ReputationPoint, one
 * for the whole guild and one for the member, so check which record a value came from.
 */
#include "alliance/GuildDetailData.h"

DESCRIBE(GuildMemberDetailData) {
  FIELDS(Rank, UID, NickName, ReputationPoint, Exp, TroopsDonated, StarsDonated, Job, ActivityLevel,
         LastOffLineBefore, UnionAchievePoint, GuildId, upward_level, PlayerAvatar,
         PlayerAvatarFrame, PlayerTitle);
}

int GuildMemberDetailData::CompareTo(const GuildMemberDetailData& /*other*/) const { NOT_BUILT(); }

DESCRIBE(GuildDetailData) {
  FIELDS(Description, RequirementId, ReputationPoint, PraetorCount, ElderCount, GoddessCount,
         MaxCount, guildMemberDetail, Level, Stars, LevelUpStars, upgradeType, upgradeResType,
         upgradeCost);
}
