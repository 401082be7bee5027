// Buffs, effects and sounds of pet battles.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

// Declarations are enough for the lists and signatures below; code that reads a row's fields needs
// that row's own header.
struct BattleBuffConf;
struct PetEffectConf;
struct PetUsedCfxConf;
enum class CfxSk : int;
enum class UsedApplySk : int;

class PetBuffConfManager : public BaseConf<PetBuffConfManager> {
 public:
  static constexpr const char* CFG_KEY =
      "cnf_client_pet_buffs-cnf_client_pet_used_cfxs-cnf_client_pet_effects";

  // A used-effect row with this pet_id matches whichever pet GetUsedConf is asked for.
  static constexpr const char* cAllPetId = "all";

  Rows<BattleBuffConf> cnf_client_pet_buffs;
  Rows<PetUsedCfxConf> cnf_client_pet_used_cfxs;
  Rows<PetEffectConf> cnf_client_pet_effects;

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<BattleBuffConf> GetConf(const std::string& bid);
  std::shared_ptr<PetEffectConf> GetEffectConf(const std::string& ename);
  std::shared_ptr<PetUsedCfxConf> GetUsedConf(const std::string& pet_id, CfxSk cfx, UsedApplySk sk);
  std::shared_ptr<PetUsedCfxConf> GetUsedEffectConf(const std::string& pet_id, UsedApplySk sk);
  std::shared_ptr<PetUsedCfxConf> GetUsedSoundConf(const std::string& pet_id, UsedApplySk sk);

  // A template (Node) or a sound, loaded at once; none when its bundle lacks it.
  template <class T>
  Ref<T> GetEffectPrefab(const std::shared_ptr<PetEffectConf>& conf) {
    // The cast is unchecked, so it relies on EffectAsset having been asked for exactly the type T;
    // a null pointer passes through.
    return static_cast<T*>(EffectAsset(conf, typeOf<T>()));
  }
  template <class T>
  Ref<T> GetEffectPrefab(const std::string& ename) {
    return GetEffectPrefab<T>(GetEffectConf(ename));
  }

 private:
  // Returns an untyped pointer so that the loading can stay in the source file, while the
  // templates above only add the type.
  void* EffectAsset(const std::shared_ptr<PetEffectConf>& conf, const Type& type);
  DESCRIBED(PetBuffConfManager)
};

}  // namespace Conf
