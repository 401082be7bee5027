/*
 * Sends the request to raise the alliance's level and applies the reply to the local player data.
 * On success response raises the stored level, takes over the resources and announces what the
 * level brings, as put together by newsOf. On failure it only reports that. Either way the cached
 * alliance details are dropped and the window is closed.
 */
#include "alliance/window/Levelup.h"

#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "core/json/ServerNameAttribute.h"
#include "game/AtHand.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerData.h"
#include "game/rules/Alliance.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"

using Conf::LangMappingKeys;

// What a new level brings: members, and challenges.
static std::string newsOf(int level) {
  std::string message = text::format(LangMappingKeys::IET_DLG_LEVELUPSUCCESSTEXT1(),
                                     {std::to_string(rules::roomInAlliance(level))});
  for (const auto& challenge : LevelSaveData::Instance()->m_Challenges) {
    const Array<int>& limits = challenge->m_Limits;
    // The second limit is the level that opens the challenge. With fewer than two limits 0 is
    // taken, which matches no level from 1 up.
    if ((limits.size() > 1 ? limits[1] : 0) != level) continue;
    message += "\n" + text::format(LangMappingKeys::IET_DLG_LEVELUPSUCCESSTEXT2(),
                                   {LangMappingKeys::GetString("ECN_" + challenge->m_MapId)});
  }
  return message;
}

namespace EmpireEvents {

DESCRIBE(Levelup::LevelUpData) {
  FIELDS(code, star, svRes);
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(Levelup, CommonSnsEvent) {}

Levelup::Levelup(int level) : CommonSnsEvent("union.levelupV2") { SetJsonData("level", level); }

void Levelup::response(int code) {
  PlayerData& player = ::player();
  EmpireDataCache::RemoveGuildDetailData(player.GuildInfo->GuildID);
  if (code == 0) {
    // Incremented first, so the news is about the level reached: from 4 to 5, it lists the room
    // and challenges of 5.
    const int level = ++player.GuildInfo->Level;
    GuildManager::ShowInOlderChat();
    mDcData = recordOf<LevelUpData>(mResponseData);
    // The resources are optional in the reply.
    if (mDcData->svRes) player.ChangeResByServerData(*mDcData->svRes);
    tellPlayer(newsOf(level), LangMappingKeys::IET_DLG_LEVELUPSUCCESSTITLE());
  } else {
    tellPlayer(LangMappingKeys::IET_DLG_LEVELUPFAILED());
  }
  if (const auto& hub = QuvGameManager::instance()->empireAndRankUI) hub->OnCloseClick();
}

}  // namespace EmpireEvents
