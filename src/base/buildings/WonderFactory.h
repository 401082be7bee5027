// Makes the buildings of the wonder map from their records. Their templates lie in a bundle, which
// has to be loaded first.
#pragma once

#include "core/patterns/Singleton.h"

class Bundle;
struct WonderData;

namespace QuvLua {

class WonderBuilding;

class WonderFactory : public Gof::Singleton<WonderFactory> {
 public:
  static constexpr const char* cLuaName = "LuaGiftFactory";  // the script module
  static constexpr const char* cAtlasName = "wonder/atlaswonders";
  static constexpr int sRefWonderUid = 5555;  // the first unique id

  void LoadAssetbundle(const Action& onDone);
  void FreeAssetbundle();

  // None when the text or the record does not describe a wonder.
  Ref<WonderBuilding> CreateWonder(const std::string& json);
  Ref<WonderBuilding> CreateWonder(const std::shared_ptr<WonderData>& record);
  // Scripts name a bundle; the loaded one counts.
  Ref<WonderBuilding> CreateWonder(const std::string& json, const std::string& atlas);
  Ref<WonderBuilding> CreateWonder(const std::shared_ptr<WonderData>& record,
                                   const std::string& atlas);

  // Tell the script module.
  void Upgrade(int uid);
  void CompleteUpgrade(int uid);

 private:
  int sWonderUid = 0;  // unique ids given or seen so far
  Ref<Bundle> mAtlasWonders;
  DESCRIBED(WonderFactory)
};

}  // namespace QuvLua
