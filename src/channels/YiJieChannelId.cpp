/*
 * Defines two queries for channels, one returning separate strings, one a single string.
 */
#include "channels/YiJieChannelId.h"

DESCRIBE(YiJieChannelId) {}

std::vector<std::string> YiJieChannelId::OnlineChannels() { NOT_BUILT(); }

std::string YiJieChannelId::OnlineChannelString() { NOT_BUILT(); }
