/*
 * Describes a membership record and decides whether its holder may invite others or join an
 * alliance.
 */
#include "alliance/guild/GuildInfoData.h"

#include "alliance/guild/GuildCastleData.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "game/OwnCity.h"
#include "game/player/PlayerManager.h"

DESCRIBE(GuildInfoData) {
  FIELDS(HasGuild, GuildID, GuildName, Description, Job, BannerId, RequirementId,
         EmpireChallengeDonateCount, Level);
}

// The job has to be strictly above cJobMember, so an ordinary member is refused, and a closed
// alliance refuses every job.
bool GuildInfoData::HasPermissionOfInvited() const {
  return HasGuild && Job > PlayerManager::cJobMember &&
         RequirementId != PlayerManager::cJoinReqClosed;
}

bool GuildInfoData::HasPermissionOfJoin() const {
  if (HasGuild) return false;
  // The castle is looked up in the player's own city, whoever this record belongs to. Without a
  // city, a castle or a GuildCastleData record the answer is false.
  const Ref<BuildSceneManager> base = ownCity();
  const Ref<EmpireCastle> castle = base ? base->empireCastle() : nullptr;
  const auto record =
      castle ? std::dynamic_pointer_cast<GuildCastleData>(castle->BuildingData()) : nullptr;
  return record && record->isComplete;
}
