/*
 * Describes FirmwareHelper, which answers questions about the device and its provider with
 * strings.
 */
#include "channels/FirmwareHelper.h"

DESCRIBE(FirmwareHelper) {}

// Returned by value, like the other answers, so the caller owns its copy.
std::string FirmwareHelper::Brand() const { NOT_BUILT(); }

std::string FirmwareHelper::Model() const { NOT_BUILT(); }

std::string FirmwareHelper::Release() const { NOT_BUILT(); }

std::string FirmwareHelper::ProvidersName() const { NOT_BUILT(); }
