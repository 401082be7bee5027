// Visits all computer bases of some town levels and gives them rally points and castle garrisons.
// Whoever runs it (ToolsWindow) tells it when a base that it has asked for stands.
#pragma once

#include "devtools/npc/NpcUidService.h"
#include "engine/object/Component.h"

struct ArmyData;

class ConvertNpcHeroPos : public Component {
 public:
  static Ref<ConvertNpcHeroPos> instance();

  // Called each time the game has laid out the base that the tool asked for.
  Action convertPosDelegate;
  int curTownLevel = 0;

  void ConvertPos(ServerPlatform serverPlatform, int townLevelS, int townLevelE,
                  bool convertHeroPosData, bool convertEmpireCastleData);
  std::string getProgress() const;
  float getNoReinforceRate() const;
  int getAngelOrTitanNum() const;

 private:
  using Garrison = std::vector<std::shared_ptr<ArmyData>>;

  ServerPlatform serverPlat = ServerPlatform::V2DEV;
  int townLevelStart = 3, townLevelEnd = 9;
  bool isConvertHeroPosData = false, isConvertEmpireCastleData = true;
  std::optional<std::vector<std::string>> uidList;  // of the present town level; none at first
  int listIndex = 0;
  std::string curUid;
  int noReinforceNpcNum = 0, angelOrTitanNum = 0, npcTotalNum = 0;

  Routine getNpcUids(int townLevel);
  void GetNextUid();
  void CulConvertPos();
  void SaveNewRpPos();
  void SaveCastleArmy();
  // Troops that take up that much room.
  Garrison Compose(int room);
  Garrison UsualMix(int room);
  Garrison ArchersAndFootmen(int room, float archers);             // their share
  Garrison Of(std::initializer_list<std::pair<int, int>> counts);  // by unit; without empty entries
  std::shared_ptr<ArmyData> GetArmyData(int avatarId, int num, int townLevel);
  void SendNpcCmdCallEvent();
  DESCRIBED(ConvertNpcHeroPos)
};
