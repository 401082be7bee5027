// What smithing has made of an item: a chance for each level, and the attribute that it raises.
#pragma once

#include "config/core/EConfig.h"

namespace Conf {
struct SmithingConf;
struct SmithingUpConf;
}  // namespace Conf

namespace Inv {

struct SmithLevel {
  int smithing_level = 0;
  int smithing_rate = 0;
  int is_upgraded = 0;
  int is_show_upgrade_button = 0;
  DESCRIBED(SmithLevel)
};

struct BattleSmithData {
  int armor = 0, hp = 0, damage = 0;
  float movement = 0;

  static const BattleSmithData zero;
  DESCRIBED(BattleSmithData)
};

struct SmithData {
  std::string item_guid;
  std::vector<std::shared_ptr<SmithLevel>> smith_levels;

  void SetSmithConf(const std::string& item_code);
  const std::shared_ptr<Conf::SmithingConf>& SmConf() const { return mSmConf; }
  EConfig::Attrs SmithAttr() const;
  int AllowLevel() const;
  std::shared_ptr<Conf::SmithingUpConf> UpConf(int smLv) const;
  std::shared_ptr<SmithLevel> GetSmLevelData(int level) const;
  int GetSmLevelVal(const SmithLevel& lvDt) const;  // what this level adds
  int GetSmLevelVal(int smLv) const;
  int GetSmAttVal(EConfig::Attrs at) const;
  int MaxLevel() const;
  BattleSmithData CalculateSmithData() const;
  void CopyProperties(const SmithData& newDt) { smith_levels = newDt.smith_levels; }

 private:
  std::shared_ptr<Conf::SmithingConf> mSmConf;
  DESCRIBED(SmithData)
};

}  // namespace Inv
