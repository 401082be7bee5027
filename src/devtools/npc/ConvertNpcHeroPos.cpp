/*
 * Works through the computer bases town level by town level, placing posted heroes at rally points
 * and putting random troops into the castle, as the two options ask. ConvertPos resets the run and
 * starts getNpcUids, which fetches the uids of one town level and opens the first base through
 * GetNextUid. From there the outside caller of convertPosDelegate drives the loop: CulConvertPos
 * handles the base that stands, sends the event and asks for the next. When a list is used up,
 * GetNextUid fetches that of the next level. A failed fetch ends the whole run.
 */
#include "devtools/npc/ConvertNpcHeroPos.h"

#include "base/buildings/EmpireCastle.h"
#include "base/buildings/TownCenter.h"
#include "battle/hero_posts/RallyPoint.h"
#include "battle/hero_posts/RallyPointData.h"
#include "battle/units/ArmyData.h"
#include "battle_session/scenes/ReinforceArmy.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/lang/Random.h"
#include "engine/time/Routine.h"
#include "engine/web/WebRequest.h"
#include "game/QELUtility.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "net/requests/AskBackend.h"
#include "net/session/CmdCallEvent.h"
#include "ui/windows/UISingletonManager.h"

DESCRIBE(ConvertNpcHeroPos, Component) { PARTS(curTownLevel); }

namespace {

PlayerData& owner() { return *PlayerManager::instance()->Opponent; }

// Levels of the troops of a garrison, by the level of the town center from 5 on; 1 for all others.
struct Levels {
  int unit;
  std::pair<int, int> fromTo[5];
};
// The row for a town is found with its level minus 5: footmen at town 7 use entry 2, so their
// level is drawn between 2 and 4.
constexpr Levels levels[] = {{AID_Footman, {{1, 2}, {1, 3}, {2, 4}, {3, 5}, {4, 6}}},
                             {AID_Archer, {{1, 2}, {1, 3}, {2, 4}, {3, 5}, {4, 6}}},
                             {AID_Jakiro, {{1, 1}, {1, 1}, {1, 1}, {1, 2}, {2, 3}}},
                             {AID_Titan, {{1, 1}, {1, 1}, {1, 1}, {1, 1}, {1, 2}}}};

}  // namespace

Ref<ConvertNpcHeroPos> ConvertNpcHeroPos::instance() {
  return UISingletonManager::Instance()->Singleton<ConvertNpcHeroPos>();
}

void ConvertNpcHeroPos::ConvertPos(ServerPlatform serverPlatform, int townLevelS, int townLevelE,
                                   bool convertHeroPosData, bool convertEmpireCastleData) {
  serverPlat = serverPlatform;
  // Compose and GetArmyData read curTownLevel as the town level of the open base, which holds
  // because each list is fetched for just this level.
  townLevelStart = curTownLevel = townLevelS;
  townLevelEnd = townLevelE;
  isConvertHeroPosData = convertHeroPosData;
  isConvertEmpireCastleData = convertEmpireCastleData;
  npcTotalNum = noReinforceNpcNum = 0;
  // The old routine has to stop before its list and delegate are cleared; otherwise it could fill
  // both again and two runs would share one index.
  stopRoutines("getNpcUids");
  uidList.reset();
  convertPosDelegate = nullptr;
  run(getNpcUids(townLevelS).named("getNpcUids"));
}

std::string ConvertNpcHeroPos::getProgress() const {
  return uidList ? fmt::format("{}/{}", listIndex, uidList->size()) : "null";
}

float ConvertNpcHeroPos::getNoReinforceRate() const {
  // Before the first castle is handled there is nothing to divide by, so the rate is 0. Later, 3
  // empty castles out of 12 give 0.25.
  return npcTotalNum == 0 ? 0
                          : static_cast<float>(noReinforceNpcNum) / static_cast<float>(npcTotalNum);
}

int ConvertNpcHeroPos::getAngelOrTitanNum() const { return angelOrTitanNum; }

Routine ConvertNpcHeroPos::getNpcUids(int townLevel) {
  const auto web = NpcUidService::ask(serverPlat, "?town=" + std::to_string(townLevel));
  co_await web->finished();
  if (web->failed()) {
    ZVTools::ZVGdb::L("www.error;" + web->error());
    co_return;
  }
  uidList = NpcUidService::uidsIn(*web);
  listIndex = 0;
  co_await NpcUidService::visitEnds();  // that of a run that was broken off
  // Set only after the wait, so that a base still arriving from an earlier run finds no delegate
  // and is not taken for curUid.
  convertPosDelegate = {this, &ConvertNpcHeroPos::CulConvertPos};
  GetNextUid();
}

void ConvertNpcHeroPos::GetNextUid() {
  if (listIndex < static_cast<int>(uidList->size())) {
    // The index moves on before the visit, so getProgress counts the base being opened: the first
    // of 40 shows as 1/40.
    curUid = (*uidList)[listIndex++];
    NpcUidService::visit(curUid);
    return;
  }
  // No base is expected while the next list is fetched. getNpcUids sets the delegate again once
  // that list is there.
  convertPosDelegate = nullptr;
  if (curTownLevel < townLevelEnd) run(getNpcUids(++curTownLevel).named("getNpcUids"));
}

void ConvertNpcHeroPos::CulConvertPos() {
  // A base that did not open is left out, but the loop still goes on to the next one; without that
  // call the run would stop here.
  if (NpcUidService::visited(curUid)) {
    if (isConvertHeroPosData) SaveNewRpPos();
    if (isConvertEmpireCastleData) SaveCastleArmy();
    SendNpcCmdCallEvent();
  }
  GetNextUid();
}

void ConvertNpcHeroPos::SaveNewRpPos() {
  SceneManager& base = *QELCamera::ActiveScene();
  // A base that already has a rally point is left as it is, so a second run does not add more.
  if (!base.GetBuilding(BID_RallyPoint).empty()) return;
  const auto limit = Conf::TownLimitedConfManager::Instance()->GetData(BID_RallyPoint);
  // Without a limit entry or a town center the allowance is 0 and the loop ends before it places
  // anything.
  int left = limit && base.townCenter() ? limit->Count(base.townCenter()->level()) : 0;
  for (const auto& [id, hero] : owner().heroDict) {
    if (left-- <= 0) return;
    // -1 marks a hero without a post; other values are one number for a grid place, which is split
    // into two coordinates below.
    if (hero->defencePos == -1) continue;
    const auto record = std::make_shared<RallyPointData>(
        BID_RallyPoint, 1, QELUtility::OneDimenToTwoDimen(hero->defencePos, OT_Building),
        STATE_Idle);
    record->heroID = hero->objectID;
    dynamic_cast<RallyPoint&>(*base.OnCreate(record)).heroID(QELObjectID(hero->objectID));
  }
}

void ConvertNpcHeroPos::SaveCastleArmy() {
  const SceneManager::Objects castles = QELCamera::ActiveScene()->GetBuilding(BID_EmpireCastle);
  if (castles.empty()) return;
  PlayerCastleArmy& army = *owner().reinforcements;
  // The old garrison goes first, so that a repeated run replaces the troops instead of adding to
  // them.
  army.militaryList.clear();
  const int space = dynamic_cast<const EmpireCastle&>(*castles.front()).housingSpace();
  // The castle is filled in steps of a fifth: a draw of 3 with a housing space of 20 gives 0.6 and
  // room for 12.
  const float filled = static_cast<float>(Random::between(1, 5)) * 0.2f;
  const int room = num::toInt(filled * static_cast<float>(space));
  if (room >= 1) {
    for (const auto& troops : Compose(room)) {
      army.militaryList.push_back(std::make_shared<ReinforceArmy>(*troops));
    }
    army.IsDirty = true;
  }
  ++npcTotalNum;
  // Counts castles that end up empty, whether there was no room or Compose chose no troops.
  if (army.militaryList.empty()) ++noReinforceNpcNum;
}

ConvertNpcHeroPos::Garrison ConvertNpcHeroPos::Compose(int room) {
  // Up to town level 4 a draw below 0.5 leaves the castle empty; otherwise a second draw sets the
  // share of archers.
  if (curTownLevel <= 4) {
    return Random::share() < 0.5f ? Garrison() : ArchersAndFootmen(room, Random::share());
  }
  if (curTownLevel >= 8) {
    static constexpr std::pair<QELObjectID, float> giants[] = {{AID_Titan, 0.01f},
                                                               {AID_Jakiro, 0.02f}};
    // The titan is tried first, and the Jakiro gets its own draw only if the titan was not taken,
    // so a garrison has at most one of them.
    for (const auto& [giant, chance] : giants) {
      const auto row = Conf::AvatarConfManager::Instance()->GetData(giant);
      const int space = row ? row->housingSpace : 0;
      // The room is checked before the chance, since a unit larger than the room would leave a
      // negative count of archers.
      if (!row || room < space || Random::share() > chance) continue;
      ++angelOrTitanNum;
      // Archers fill what the giant leaves. If it takes up all the room, their count is 0 and Of
      // drops the entry.
      return Of({{giant, 1}, {AID_Archer, room - space}});
    }
  }
  return UsualMix(room);
}

ConvertNpcHeroPos::Garrison ConvertNpcHeroPos::UsualMix(int room) {
  // One draw decides among three mixes: 0.4 gives archers only, 0.65 footmen only, and 0.9 both,
  // with archers as the larger part.
  const double drawn = Random::share();
  if (drawn <= 0.6) return Of({{AID_Archer, room}});
  if (drawn <= 0.7) return Of({{AID_Footman, room}});
  return ArchersAndFootmen(room, Random::between(0.5f, 0.75f));
}

ConvertNpcHeroPos::Garrison ConvertNpcHeroPos::ArchersAndFootmen(int room, float archers) {
  // One archer or footman counts as one unit of room. Rounding up favours archers: a share of 0.5
  // in a room of 15 gives 8 archers and 7 footmen.
  const int count = num::toInt(std::ceil(archers * static_cast<float>(room)));
  return Of({{AID_Archer, count}, {AID_Footman, room - count}});
}

ConvertNpcHeroPos::Garrison ConvertNpcHeroPos::Of(
    std::initializer_list<std::pair<int, int>> counts) {
  Garrison garrison;
  for (const auto& [unit, count] : counts) {
    if (count > 0) garrison.push_back(GetArmyData(unit, count, curTownLevel));
  }
  return garrison;
}

std::shared_ptr<ArmyData> ConvertNpcHeroPos::GetArmyData(int avatarId, int num, int townLevel) {
  const auto troops = std::make_shared<ArmyData>();
  troops->avatar_id = avatarId;
  troops->num(num);
  troops->level = 1;
  const auto* const known = std::ranges::find(levels, avatarId, &Levels::unit);
  // The table has five columns, for towns 5 to 9. The check keeps the index within 0 to 4; other
  // towns and units stay at level 1.
  if (known != std::end(levels) && townLevel >= 5 && townLevel <= 9) {
    const auto [lowest, highest] = known->fromTo[townLevel - 5];
    troops->level = Random::between(lowest, highest);
  }
  return troops;
}

void ConvertNpcHeroPos::SendNpcCmdCallEvent() { askInBackground(requestWith<NpcCmdCallEvent>()); }
