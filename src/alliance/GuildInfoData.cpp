/*
 * Describes a player's guild summary; QelJoinUnionManager reads HasGuild from it before it offers
 * an alliance.
 */
#include "alliance/GuildInfoData.h"

DESCRIBE(GuildInfoData) {
  FIELDS(HasGuild, GuildID, GuildName, Description, Job, BannerId, RequirementId,
         EmpireChallengeDonateCount, Level);
}

bool GuildInfoData::HasPermissionOfInvited() const { NOT_BUILT(); }

bool GuildInfoData::HasPermissionOfJoin() const { NOT_BUILT(); }
