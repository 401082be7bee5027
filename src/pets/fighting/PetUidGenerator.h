// Gives each pet in a battle its unique id, the same in the battle and in its replay.
#pragma once

#include "core/patterns/Singleton.h"

namespace QelPet {

struct PetUidGenerator : Gof::Singleton<PetUidGenerator> {
  static constexpr int Pet_Legacy_UID_Atk_MIN = 200000;
  static constexpr int Pet_Legacy_UID_Def_MIN = 210000;
  static constexpr int Pet_UID_Atk_MIN = 2000000;
  static constexpr int Pet_UID_Def_MIN = 3000000;

  int GetPetUid(bool friendly, int oid, bool bfollow);
  void Reset();

 private:
  static constexpr int cMaxInstNum = 10000;  // for each kind and side

  int GetLegacyUid(bool friendly, int oid) const;

  Dictionary<int, int> mAtkUidDict, mDefUidDict;  // given out, by object id
  DESCRIBED(PetUidGenerator)
};

}  // namespace QelPet
