// Other looks for heroes: which ones the player owns, and the textures that they put on the models.
#pragma once

#include "core/patterns/Singleton.h"
#include "net/requests/ZVSnsEvent.h"

class Bundle;
class Texture;
struct HeroData;
namespace Conf {
struct FashionUpConf;
}

namespace QuvData {

class GetFashionDataEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }

 private:
  static constexpr const char* api_name = "Fashion.getHeroFashionList";
  DESCRIBED(GetFashionDataEvent)
};

class HeroFashionManager : public Gof::Singleton<HeroFashionManager> {
 public:
  struct FashionData {
    int hero_id = 0;
    int fashion_index = 0;
    int expire_time = 0;

    const std::shared_ptr<Conf::FashionUpConf>& UpConf();

   private:
    std::shared_ptr<Conf::FashionUpConf> mUpCfg;
    DESCRIBED(FashionData)
  };
  using FashionList = std::vector<std::shared_ptr<FashionData>>;
  struct HeroFashionData {
    std::shared_ptr<FashionList> hero_fashion_list;
    DESCRIBED(HeroFashionData)
  };

  static constexpr const char* cFashionKey = "HasFashion";
  static constexpr const char* AB_Name = "heroes/fashions";

  void ForgetPlayer() { mData = nullptr; }  // another one may sign in next
  bool HasFashion() const;
  void LoadFashionData(const Action& onDone);  // once; nothing happens while they are switched off
  std::shared_ptr<FashionList> GetFashions(int heroId) const;  // none before they are loaded
  Ref<Texture> GetTexture(const std::string& name);

  // The look after the present one of those that the hero can have, the usual one included.
  int NextLook(const HeroData& hero) const;
  // This device keeps what the player chooses: the server only knows what he owns.
  void Wear(HeroData& hero, int look);
  void WearChosenLooks();

 private:
  struct TexRef {
    std::string name;
    Ref<Texture> tex;
  };

  void OnFashionDataReceived(GetFashionDataEvent& answered);
  void SetFashionData(const std::shared_ptr<JsonMap>& map);

  std::shared_ptr<HeroFashionData> mData;
  Action mFashionDlg;
  Ref<Bundle> mAbAssets;
  std::vector<TexRef> mLoadedRefs;
  DESCRIBED(HeroFashionManager)
};

}  // namespace QuvData
