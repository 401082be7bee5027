/*
 * Records for the result of an alliance battle, whose members come from DESCRIBED. Two of them
 * share OneBaseBattleData as base.
 */
#pragma once

namespace EWarData {

struct BattleCountData {
  DESCRIBED(BattleCountData)
};

struct BattleDefBaseData {
  DESCRIBED(BattleDefBaseData)
};

struct BattlePlayerData {
  DESCRIBED(BattlePlayerData)
};

struct BattleResultDetailData {
  DESCRIBED(BattleResultDetailData)
};

struct OneBaseBattleAtkData {
  DESCRIBED(OneBaseBattleAtkData)
};

struct OneBaseBattleData {
  // Virtual, so that a derived record can be deleted through a pointer to this base.
  virtual ~OneBaseBattleData() = default;
  DESCRIBED(OneBaseBattleData)
};

struct OneBaseBattleDefData : OneBaseBattleData {
  DESCRIBED(OneBaseBattleDefData)
};

struct OneBattleData : OneBaseBattleData {
  DESCRIBED(OneBattleData)
};

struct TeamOverview {
  DESCRIBED(TeamOverview)
};

}  // namespace EWarData
