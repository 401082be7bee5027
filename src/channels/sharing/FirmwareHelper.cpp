/*
 * Answers from the record that DeviceInfo holds, asked anew at each call.
 */
#include "channels/sharing/FirmwareHelper.h"

#include "engine/device/DeviceInfo.h"

DESCRIBE(FirmwareHelper) {}

std::string FirmwareHelper::Brand() const { return DeviceInfo::get().brand; }

std::string FirmwareHelper::Model() const { return DeviceInfo::get().model; }

std::string FirmwareHelper::Release() const { return DeviceInfo::get().systemRelease; }

// Who the subscriber is stays on the device.
std::string FirmwareHelper::ProvidersName() const {
  // No value at all gives "NotPermission", an empty text "Wifi" and other text "Mobile".
  const std::optional<std::string>& subscriber = DeviceInfo::get().subscriber;
  if (!subscriber) return "NotPermission";
  return subscriber->empty() ? "Wifi" : "Mobile";
}
