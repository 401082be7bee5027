/*
 * Declares LocalStorageUtility and its nested KCEnum, which is stored as an int.
 */
#pragma once

namespace ZVTools {

struct LocalStorageUtility {
  enum class KCEnum : int {};
  DESCRIBED(LocalStorageUtility)
};

}  // namespace ZVTools
