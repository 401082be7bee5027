/*
 * Defines a front for chat: named settings as Value, command types for sending and receiving, and
 * text for a log and for errors. Each body is NOT_BUILT() alone.
 */
#include "net/ZVChatProxy.h"

DESCRIBE(ZVChatProxy) {}

ZVChatProxy::ZVChatProxy() { NOT_BUILT(); }

void ZVChatProxy::init() { NOT_BUILT(); }

void ZVChatProxy::setChatConfig(const std::string& /*name*/, const Value& /*value*/) {
  NOT_BUILT();
}

Value ZVChatProxy::getChatConfig(const std::string& /*name*/) const { NOT_BUILT(); }

bool ZVChatProxy::setMessageType(const Type& /*type*/) { NOT_BUILT(); }

bool ZVChatProxy::addSendType(const Type& /*type*/) { NOT_BUILT(); }

bool ZVChatProxy::addRecvType(const Type& /*type*/) { NOT_BUILT(); }

// This overload takes the id from the caller, as the 16-bit type that ZVMessage::protocol has.
bool ZVChatProxy::addSendType(std::int16_t /*id*/, const Type& /*type*/) { NOT_BUILT(); }

bool ZVChatProxy::addRecvType(std::int16_t /*id*/, const Type& /*type*/) { NOT_BUILT(); }

std::string ZVChatProxy::LogStr() const { NOT_BUILT(); }

std::string ZVChatProxy::LogErr() const { NOT_BUILT(); }

void ZVChatProxy::clearLog() { NOT_BUILT(); }

void ZVChatProxy::clearErr() { NOT_BUILT(); }
