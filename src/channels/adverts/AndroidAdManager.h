// Advertisements that pay: the backend says which ones the player has and when, the store's SDK
// plays them, and the backend gives the reward once it hears of the end. Stores without such an SDK
// have none.
#pragma once

#include "core/patterns/Singleton.h"
#include "net/requests/ZVSnsEvent.h"

struct ServerResData;

namespace MobAd {

struct MobAdReward {
  std::string type;  // "gem", "gold", "oil" or "iron"
  int num = 0;
  DESCRIBED(MobAdReward)
};

// One offer.
struct MobAdData {
  std::string type;
  int time = 0;        // of the server, from which its button is shown; below 0 it has none
  int award_only = 0;  // above 0: the reward comes without an advertisement
  int award_vip_lv = 0;
  std::vector<std::shared_ptr<MobAdReward>> award;
  DESCRIBED(MobAdData)
};

// For the SDK.
struct AdConf {
  int ad_type = 0;
  std::string app_id, ad_id;
  DESCRIBED(AdConf)
};

struct MobAdSettings {
  int code = 0;
  std::string app_key, app_uid;
  std::shared_ptr<std::vector<std::shared_ptr<MobAdData>>> module;  // the offers
  std::shared_ptr<AdConf> keys;

  bool HasAds() const;
  DESCRIBED(MobAdSettings)
};

struct MobAdRewardData {
  int code = 0;
  std::vector<std::shared_ptr<MobAdReward>> award;                  // what was paid
  std::shared_ptr<std::vector<std::shared_ptr<MobAdData>>> module;  // the offers from now on
  std::shared_ptr<ServerResData> res;                               // what the player has after it

  void Give() const;  // tells the player of it, who then has `res`
  DESCRIBED(MobAdRewardData)
};

class GetMobAdSettings : public ZVSnsEvent {
 public:
  explicit GetMobAdSettings(bool isSupport = false);  // the SDK can play advertisements
  std::shared_ptr<MobAdSettings> Data();

 private:
  static constexpr const char* api_name = "interaction.getInteractionSettings";
  DESCRIBED(GetMobAdSettings)
};

class GetMobAdRewards : public ZVSnsEvent {
 public:
  explicit GetMobAdRewards(const std::string& type = "", const std::string& msg = "");
  std::shared_ptr<MobAdRewardData> Data();

 private:
  static constexpr const char* api_name = "interaction.interactionComplete";
  DESCRIBED(GetMobAdRewards)
};

class AndroidAdManager : public Gof::Singleton<AndroidAdManager> {
 public:
  using SettingsDlg = Delegate<void(const std::shared_ptr<MobAdSettings>& settings)>;
  using MessageDlg = Delegate<void(const std::string& msg)>;

  void LoadMobileAdSettings(const SettingsDlg& settings, const MessageDlg& message);
  bool HasAds() const;
  void PlayAd();
  void GetMobAdRewards(const std::string& adType, const std::string& msg,
                       const SettingsDlg& callback);
  void SetMobAdRewardData(const std::shared_ptr<MobAdRewardData>& data);

 private:
  void OnSettingsReceived(const std::shared_ptr<MobAdSettings>& settings);

  SettingsDlg mSettingDlg;
  MessageDlg mMsgDlg;  // the SDK's words at the end of an advertisement
  std::shared_ptr<MobAdSettings> mSettingData;
  DESCRIBED(AndroidAdManager)
};

}  // namespace MobAd
