// Decorations that the player buys, and the trees, bushes and mines that grow on the base, with
// what decides which of them grows next.
#pragma once

#include "config/buildings/BuildingConf.h"
#include "config/core/BaseConf.h"

namespace Conf {

struct DecorationConf : BuildingConf {
  int buildCost = 0;
  DESCRIBED(DecorationConf)
};

enum class NaturalSk : int { Natural = 0, Respawn = 1 };

struct NaturalBaseConf {
  NaturalSk type = NaturalSk::Natural;
  DESCRIBED(NaturalBaseConf)
};

struct NaturalConf : NaturalBaseConf {
  QELObjectID id = NID_AppleTree;
  std::string name;  // a text key
  float uiYOffset = 0;
  int buildingWidth = 0, buildingHeight = 0;  // in cells
  int colliderWidth = 0, colliderHeight = 0;
  Resource clearResource = RESOURCE_Gold;
  int clearTimeHour = 0, clearTimeMinute = 0, clearTimeSecond = 0;
  int clearCost = 0;
  Resource lootResource1 = RESOURCE_Gold;
  int lootCount1 = 0;
  Resource lootResource2 = RESOURCE_Gold;
  int lootCount2 = 0;
  DESCRIBED(NaturalConf)
};

struct RespawnData {
  QELObjectID objectID = NID_AppleTree;
  float probability = 0;  // grows when a draw from 0 to 1 is below; ascending within a group
  DESCRIBED(RespawnData)
};

struct RespawnConf : NaturalBaseConf {
  int levelMax = 0;  // serves players below this level
  Rows<RespawnData> respawnData;
  DESCRIBED(RespawnConf)
};

class DecorationNaturalConfManager : public BaseConf<DecorationNaturalConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_decorations-cnf_client_naturals";

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<DecorationConf> GetDecorationData(QELObjectID id);
  std::shared_ptr<NaturalConf> GetNaturalData(QELObjectID id);
  const Rows<RespawnConf>& RespawnProbability() const { return mRespawnProbability; }

 private:
  static constexpr const char* cDecorationsKey = "cnf_client_decorations";
  static constexpr const char* cNaturalsKey = "cnf_client_naturals";

  void AddRespawn(const TableRow& row);

  Rows<DecorationConf> mDecorations;
  Rows<NaturalConf> mNaturals;
  Dictionary<int, std::shared_ptr<RespawnConf>> mRespawns;  // by levelMax
  Rows<RespawnConf> mRespawnProbability;                    // the same, in order
  DESCRIBED(DecorationNaturalConfManager)
};

}  // namespace Conf
