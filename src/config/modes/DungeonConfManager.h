// The campaigns against the computer: of players, of alliances, and for skins.
#pragma once

#include "config/core/BaseConf.h"

namespace ZVTools {
struct DungeonWaveData;
}

namespace Conf {

struct ChallengeConf;
struct DungeonArmyCellConf;
struct SkinArmyConf;
struct StageConf;

class DungeonConfManager : public BaseConf<DungeonConfManager> {
 public:
  static constexpr const char* CFG_KEY =
      "cnf_client_dungeons-cnf_client_dungeons_armies-cnf_client_skin_armies";

  Rows<StageConf> cnf_client_dungeons;  // by stage_idx
  Rows<DungeonArmyCellConf> cnf_client_dungeons_armies;
  Rows<SkinArmyConf> cnf_client_skin_armies;

  void Init() override;
  void ParseServerConf(const std::string& bts) override;

  Rows<StageConf> GetStages(int ctg);  // a DungeonSK
  std::shared_ptr<StageConf> GetConf(const std::string& stage_id);
  std::shared_ptr<StageConf> GetConf(int hid, int category);  // that unlocks this hero
  std::shared_ptr<ChallengeConf> GetChallengeConf(const std::string& challenge_id);
  std::shared_ptr<StageConf> GetConfByChallengeId(const std::string& challenge_id);
  bool IsStageComplete(const std::string& sId);
  // What castle `order` on a map sends out, wave after wave.
  Rows<ZVTools::DungeonWaveData> Waves(const std::string& map_id, int order);
  std::shared_ptr<SkinArmyConf> GetSkinArmyConf(const std::string& challenge_id);

 private:
  struct CachedWaveRef {
    std::string map_id;
    int order = 0;
    Rows<ZVTools::DungeonWaveData> waves;
  };

  std::vector<CachedWaveRef> mCachedWaves;
  Dictionary<std::string, std::shared_ptr<StageConf>> mStageOf;  // by challenge
  DESCRIBED(DungeonConfManager)
};

}  // namespace Conf
