// A player's membership in an alliance. The player's own is part of the player's record; screens
// make others for the alliance that they show.
#pragma once

struct GuildInfoData {
  bool HasGuild = false;
  std::string GuildID;  // empty without an alliance
  std::string GuildName;
  std::string Description;
  int Job = 0;                          // PlayerManager::cJobNone and so on
  int BannerId = 0;                     // its picture is "ES" and this number
  int RequirementId = 0;                // who may join: PlayerManager::cJoinReqAnyone and so on
  int EmpireChallengeDonateCount = -1;  // of the day; -1 until the server has told
  int Level = 0;

  bool HasPermissionOfInvited() const;  // may ask others to join
  bool HasPermissionOfJoin() const;     // the castle is repaired, and there is no alliance yet
  DESCRIBED(GuildInfoData)
};
