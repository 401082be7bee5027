/*
 * Declares FirmwareHelper as a plain struct with no base class.
 */
#pragma once

struct FirmwareHelper {
  DESCRIBED(FirmwareHelper)
};
