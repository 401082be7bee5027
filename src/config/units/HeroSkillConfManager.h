// The skills of heroes, what the calling ones bring, and how blessings weaken against stronger
// defenders.
#pragma once

#include "config/core/BaseConf.h"
#include "game/objects/QELObjectID.h"

enum class QELSkillID : int;

namespace Conf {

struct AuroraConf;
struct FlashStormConf;
struct FollowSupportConf;
struct ProductionConf;
struct RockFallConf;
struct Shockwave_01Conf;
struct SkillConf;
struct StonebowlerConf;
struct Summon_01Conf;
struct SupportCallConf;
struct ThunderstrikeConf;
struct WhirlwindConf;
struct Whirlwind_01Conf;
struct Whirlwind_02Conf;

struct SkillValUpgradeConf {
  int army_level = 0;
  int probability = 0;  // its weight within the list
  QELObjectID objectID = AID_Archer;
  int count = 0;
  DESCRIBED(SkillValUpgradeConf)
};

// The troops of which one kind is drawn at each call.
struct SkillValConf {
  int hero_level = 0;
  QELSkillID skill_type{};
  Rows<SkillValUpgradeConf> upgradeData;
  DESCRIBED(SkillValConf)
};

struct ArtifactRestricionConf {
  int dif_level = 0;            // from this difference on
  int effect_blesss_ratio = 0;  // percent of the blessing that remains
  DESCRIBED(ArtifactRestricionConf)
};

class HeroSkillConfManager : public BaseConf<HeroSkillConfManager> {
 public:
  static constexpr const char* CFG_KEY =
      "cnf_client_hero_skills-cnf_client_hero_skill_vals-cnf_army_bless_restriction";

  std::shared_ptr<WhirlwindConf> whirlwind;
  std::shared_ptr<AuroraConf> aurora;
  std::shared_ptr<SupportCallConf> supportCall, footCall;
  std::shared_ptr<Summon_01Conf> summon_01;
  std::shared_ptr<Shockwave_01Conf> shockwave_01;
  std::shared_ptr<Whirlwind_01Conf> whirlwind_01;
  std::shared_ptr<Whirlwind_02Conf> whirlwind_02;
  std::shared_ptr<FlashStormConf> flashStorm;
  std::shared_ptr<ProductionConf> production;
  std::shared_ptr<ThunderstrikeConf> thump;
  std::shared_ptr<StonebowlerConf> stonebowler;
  std::shared_ptr<RockFallConf> rockFall;
  std::shared_ptr<FollowSupportConf> followSupport;

  void Init() override;
  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<SkillConf> GetData(QELSkillID sId);
  std::shared_ptr<SkillValConf> GetSkillValConf(int hero_level, QELSkillID sId);
  int GetSkillRConf(int difLv);  // percent of a blessing that remains

 private:
  void FillSkillDataToDict(const TableRows& rows);
  void ParseArtifactRestrictions(const TableFile& tables);

  Dictionary<QELSkillID, std::shared_ptr<SkillConf>> mDict;
  Rows<SkillValConf> mSkillValCnfs;
  std::vector<ArtifactRestricionConf> cnf_army_bless_restriction;  // the greatest difference first
  DESCRIBED(HeroSkillConfManager)
};

}  // namespace Conf
