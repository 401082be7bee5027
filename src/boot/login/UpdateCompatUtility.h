// Repairs of player data that was saved under the rules of older clients. Each runs once for a
// player; that it ran is remembered when the next upload of the player's state has arrived.
#pragma once

enum class PlatformConfig_SITE_ID : int;

class UpdateCompatUtility {
 public:
  static void CheckIncompatData();           // runs what is due
  static void UpdateCompatBundleVersion();   // the upload has arrived
  static void UpdateCurrentBundleVersion();  // a new player, who needs no repair

 private:
  static constexpr const char* kPrefPref = "LUBV_";  // and the player's account: a settings key

  struct CompatHandler {
    PlatformConfig_SITE_ID Site;
    std::string BundleVersion;  // the client from which on the data follows the new rules
    std::string name;
    std::function<void()> mHandler;
  };
  static const std::vector<CompatHandler>& Handlers();
  static void Remember(const std::string& player, const std::string& version);
  static void CheckRecommendAchievements_2014_2_26();
  DESCRIBED(UpdateCompatUtility)
};
