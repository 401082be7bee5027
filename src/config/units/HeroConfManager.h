// The heroes, how far the town centre lets them rise, and how strong one is that follows another.
#pragma once

#include "config/core/BaseConf.h"

enum QELObjectID : int;

namespace Conf {

struct HeroConf;

struct RestrictionConf {
  int cityLevel = 0;  // of the town centre
  int heroLevel = 0;  // the highest at that level
  DESCRIBED(RestrictionConf)
};

struct HeroFollowRestrictionConf {
  int hero_id = 0;                  // -1 serves all others
  int hp_ratio = 0, atk_ratio = 0;  // percent of its own values
  int battle_delay = 0;             // until it comes, in hundredths of a second
  DESCRIBED(HeroFollowRestrictionConf)
};

// A view of the gameplay constants.
struct SlotConf {
  std::string slotUnlockReqs;

  const std::vector<int>& Requirements() const;

 private:
  Parsed<std::vector<int>> mRequirements;
  DESCRIBED(SlotConf)
};

class HeroConfManager : public BaseConf<HeroConfManager> {
 public:
  static constexpr const char* CFG_KEY =
      "cnf_client_heros-cnf_client_hero_restriction-cnf_hero_follow_restriction";

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<HeroConf> GetConf(QELObjectID id);
  std::shared_ptr<HeroConf> GetData(QELObjectID id) { return GetConf(id); }
  int GetMaxLevel(QELObjectID objectID);
  int GetMaxHeroLevel(int objID, int townLv);  // the same for every hero
  std::shared_ptr<HeroFollowRestrictionConf> GetFollowRestrictionConf(QELObjectID hid);
  const std::vector<int>& SlotUnlockReqs();  // what each slot for heroes asks for

 private:
  Rows<HeroConf> mHeroCfgs;
  Rows<RestrictionConf> mRstCfgs;
  Rows<HeroFollowRestrictionConf> cnf_hero_follow_restriction;
  DESCRIBED(HeroConfManager)
};

}  // namespace Conf
