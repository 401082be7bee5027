// Which videos the player may watch for a reward. The records are those of the advertisements.
#pragma once

#include "channels/adverts/AndroidAdManager.h"
#include "engine/object/Component.h"

namespace Tessaro {

using AdData = MobAd::MobAdData;
using TessaroData = MobAd::MobAdSettings;
using TessaroRecievedData = MobAd::MobAdRewardData;
using TessaroReward = MobAd::MobAdReward;

// Shares its api_name with MobAd::GetMobAdSettings, so a listener has to tell the two apart by
// type.
class GetTessaroSetting : public ZVSnsEvent {
 public:
  std::shared_ptr<TessaroData> Data();

 private:
  static constexpr const char* api_name = "interaction.getInteractionSettings";
  DESCRIBED(GetTessaroSetting)
};

class FinishedTessaroVideo : public ZVSnsEvent {
 public:
  explicit FinishedTessaroVideo(const std::string& ad_type = "");
  std::shared_ptr<TessaroRecievedData> Data();

 private:
  static constexpr const char* api_name = "interaction.interactionComplete";
  DESCRIBED(FinishedTessaroVideo)
};

// Listens to the backend from onStart until onDestroy.
class TessaroDataManager : public Component {
 public:
  // Fires for an answer without ads as well, so that listeners can hide their buttons.
  Event<const std::shared_ptr<TessaroData>&> evtDataChanged;

  static TessaroDataManager* Instance();  // made when it is missing
  // Only looks, and creates nothing.
  static bool IsCreated();

  void SendTessaroSetting();
  void SendFinishedTessaroVideo(const std::string& ad_type);
  bool HasAds() const;
  // Does nothing until settings have come, because it replaces just their offers and keeps the
  // keys.
  void RefreshTessaroData(const std::shared_ptr<TessaroRecievedData>& data);
  void Open();
  void Close();

  void onStart() override { Open(); }
  void onDestroy() override { Close(); }

 private:
  bool OnSnsReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  // Null before the first answer. Listeners hold the same object, so they see its module change in
  // place.
  std::shared_ptr<TessaroData> mLastData;
  DESCRIBED(TessaroDataManager)
};

}  // namespace Tessaro
