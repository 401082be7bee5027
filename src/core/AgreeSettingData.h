/*
 * Declares AgreeSettingData as a plain struct that reflection can describe.
 */
#pragma once

namespace ZVTools {

struct AgreeSettingData {
  DESCRIBED(AgreeSettingData)
};

}  // namespace ZVTools
