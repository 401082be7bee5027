#pragma once

namespace QelPet {

struct PetCompoundConf {
  virtual ~PetCompoundConf() = default;
  DESCRIBED(PetCompoundConf)
};

struct PetLevelConf {
  DESCRIBED(PetLevelConf)
};

struct PetLevelUpgradeConf {
  DESCRIBED(PetLevelUpgradeConf)
};

struct PetMagicConf {
  DESCRIBED(PetMagicConf)
};

struct UpgradeItemConf {
  virtual ~UpgradeItemConf() = default;
  DESCRIBED(UpgradeItemConf)
};

struct PetMagicUpgradeConf : UpgradeItemConf {
  DESCRIBED(PetMagicUpgradeConf)
};

struct PetMoshenCompoundConf : PetCompoundConf {
  DESCRIBED(PetMoshenCompoundConf)
};

struct PetMoshenLevelConf {
  DESCRIBED(PetMoshenLevelConf)
};

struct PetMoshenLevelUpgradeConf : UpgradeItemConf {
  DESCRIBED(PetMoshenLevelUpgradeConf)
};

struct PetMoshenStarConf {
  DESCRIBED(PetMoshenStarConf)
};

struct PetMoshenStarUpgradeConf : UpgradeItemConf {
  DESCRIBED(PetMoshenStarUpgradeConf)
};

struct PetStarConf {
  DESCRIBED(PetStarConf)
};

struct PetStarUpgradeConf : UpgradeItemConf {
  DESCRIBED(PetStarUpgradeConf)
};

}  // namespace QelPet
