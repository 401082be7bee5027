// What the player has spent, and how often he may still use the privileges that this gives.
#pragma once

enum class VipAssets_PrivilegeType : int;

struct PrivilegeData {
  int type = 0;  // VipAssets::PrivilegeType
  int number = 0;
  DESCRIBED(PrivilegeData)
};

struct VipExtra {
  int level = 0;
  int expire_time = 0;
  DESCRIBED(VipExtra)
};

struct VipData {
  int cost = 0;  // spent so far; the level follows from it
  std::vector<std::shared_ptr<PrivilegeData>> privileges;
  std::shared_ptr<VipExtra> extra;
  int challenge_times = 0, total_challenge_times = 0;  // of player challenges

  int GetNumber(VipAssets_PrivilegeType type) const;
  void SetNumber(VipAssets_PrivilegeType type, int number);
  static int PlayerLevel();  // that the player has now
  DESCRIBED(VipData)
};
