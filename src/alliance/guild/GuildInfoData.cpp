#include "alliance/guild/GuildInfoData.h"

#include "alliance/guild/GuildCastleData.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(GuildInfoData) {
  FIELDS(HasGuild, GuildID, GuildName, Description, Job, BannerId, RequirementId,
         EmpireChallengeDonateCount, Level);
}

bool GuildInfoData::HasPermissionOfInvited() const {
  return HasGuild && Job > PlayerManager::cJobMember &&
         RequirementId != PlayerManager::cJoinReqClosed;
}

bool GuildInfoData::HasPermissionOfJoin() const {
  if (HasGuild) return false;
  const QELCamera* const camera = QELCamera::instance();
  const Ref<BuildSceneManager> base = camera ? camera->buildSceneManager() : nullptr;
  const Ref<EmpireCastle> castle = base ? base->empireCastle() : nullptr;
  const auto record =
      castle ? std::dynamic_pointer_cast<GuildCastleData>(castle->BuildingData()) : nullptr;
  return record && record->isComplete;
}
