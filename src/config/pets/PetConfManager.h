// Pets, their second nature, their skills and their dungeons.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

// Forward declarations keep the rows' headers out of this one; the source file includes them.
struct PetConf;
struct PetDungeonConf;
struct PetDungeonExtraConf;
struct PetMoshenConf;
struct PetSkillConf;
struct PetSkillRestrictConf;
struct PetStageConf;

class PetConfManager : public BaseConf<PetConfManager> {
 public:
  // The table names joined by dashes. ParseServerConf looks up each table by the same name, so a
  // change here has to be made there too.
  static constexpr const char* CFG_KEY =
      "cnf_client_pets-cnf_client_pet_moshen-cnf_client_pet_skills-cnf_client_pet_skill_restricts-"
      "cnf_client_pet_dungeons-cnf_client_pet_dungeon_extras";

  Rows<PetConf> cnf_client_pets;
  Rows<PetMoshenConf> cnf_client_pet_moshen;
  Rows<PetSkillConf> cnf_client_pet_skills;
  Rows<PetSkillRestrictConf> cnf_client_pet_skill_restricts;
  Rows<PetDungeonConf> cnf_client_pet_dungeons;
  Rows<PetDungeonExtraConf> cnf_client_pet_dungeon_extras;

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<PetConf> GetConf(const std::string& pet_id, bool isBoss);
  std::shared_ptr<PetConf> GetConf(int iid, bool isBoss);  // by object id
  std::shared_ptr<PetMoshenConf> GetMoshenConf(const std::string& pet_id);
  std::shared_ptr<PetSkillConf> GetSkillConf(const std::string& sid, bool isBoss);
  // Searches just the given list and does not run the lazy load; the overload above loads first
  // and then calls this one.
  static std::shared_ptr<PetSkillConf> GetSkillConf(const Rows<PetSkillConf>& srcLst,
                                                    const std::string& sid, bool isBoss);
  std::shared_ptr<PetSkillRestrictConf> GetSkillRestrictConf(const std::string& skill_id);

  // Loads the tables if need be, which reading cnf_client_pet_dungeons directly does not do.
  const Rows<PetDungeonConf>& Maps();
  std::shared_ptr<PetDungeonConf> FirstDungeon();
  std::shared_ptr<PetDungeonConf> GetDungeonConf(const std::string& challenge_id);
  // The reference is to a cached member that the next ParseServerConf clears, so it should not be
  // kept across a reload.
  const Rows<PetStageConf>& Stages();
  std::shared_ptr<PetStageConf> GetStage(const std::string& stage_id);
  const Rows<PetStageConf>& LegacyStages();  // as many as the gameplay constants allow
  std::shared_ptr<PetDungeonExtraConf> GetDungeonExtraConf(const std::string& cid);

 private:
  // The second list copies shared pointers, so both hold the same stage objects and a change to
  // one shows in the other.
  Rows<PetStageConf> mStages, mLegacyStages;  // made at the first lookup
  DESCRIBED(PetConfManager)
};

}  // namespace Conf
