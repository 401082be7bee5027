/*
 * Declares a plain struct for the message ids, with no base class.
 */
#pragma once

struct SaveDataManager_HornGiftApplyConf {
  DESCRIBED(SaveDataManager_HornGiftApplyConf)
};
