// Visits all computer bases of some town levels and gives them rally points and castle garrisons.
#pragma once

#include "engine/object/Component.h"

struct ArmyData;

enum class ServerPlatform : int { V2DEV = 0, V3DEV = 1, QELCN2 = 2 };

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
  ServerPlatform serverPlat = ServerPlatform::V2DEV;
  int townLevelStart = 3, townLevelEnd = 9;
  bool isConvertHeroPosData = false, isConvertEmpireCastleData = true;
  std::vector<std::string> uidList;
  int listIndex = 0;
  std::string curUid;
  int noReinforceNpcNum = 0, angelOrTitanNum = 0, npcTotalNum = 0;

  Routine getNpcUids(int townLevel);
  void GetNextUid();
  void CulConvertPos();
  void SaveNewRpPos();
  void SaveCastleArmy();
  std::shared_ptr<ArmyData> GetArmyData(int avatarId, int num, int townLevel);
  void SendNpcCmdCallEvent();
  DESCRIBED(ConvertNpcHeroPos)
};
