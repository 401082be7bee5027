// The spells.
#pragma once

#include "config/core/BaseConf.h"

enum QELObjectID : int;

namespace Conf {

struct MagEarthquakeConf;
struct MagFrozeConf;
struct MagHealConf;
struct MagJumpConf;
struct MagLightingConf;
struct MagRageConf;
struct MagicBaseConf;
struct MagicExtraConf;
struct MagicUpgradeConf;

class MagicConfManager : public BaseConf<MagicConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_magics-cnf_client_magic_extras";

  std::shared_ptr<MagLightingConf> lightingMagic;
  std::shared_ptr<MagHealConf> healMagic;
  std::shared_ptr<MagRageConf> rageMagic;
  std::shared_ptr<MagJumpConf> jumpMagic;
  std::shared_ptr<MagFrozeConf> frozeMagic;
  std::shared_ptr<MagEarthquakeConf> earthquakeMagic;
  Rows<MagicExtraConf> cnf_client_magic_extras;

  void Init() override;
  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<MagicBaseConf> GetData(QELObjectID objectID);
  // Levels that the table lacks read as the nearest one.
  std::shared_ptr<MagicUpgradeConf> GetUpgradeData(QELObjectID objectID, int level);
  int GetMaxLevel(QELObjectID objectID);
  const Rows<MagicBaseConf>& ExistMagicConfs();  // what is offered, in the order shown
  std::shared_ptr<MagicExtraConf> GetExtraConf(int mid);

 private:
  // The reference points into mDictUpgrade, which Init clears, so don't keep it across an Init.
  const LevelsFrom1<MagicUpgradeConf>& UpgradeList(QELObjectID objectID);
  static int MagicComparer(const MagicBaseConf& a, const MagicBaseConf& b);

  // Shares its objects with the six spell fields above.
  Dictionary<QELObjectID, std::shared_ptr<MagicBaseConf>> mDict;
  Dictionary<QELObjectID, LevelsFrom1<MagicUpgradeConf>> mDictUpgrade;  // made at the first lookup
  // Filled by ExistMagicConfs whenever it is found empty.
  Rows<MagicBaseConf> mUsedCnfs;
  DESCRIBED(MagicConfManager)
};

}  // namespace Conf
