/*
 * Defines registration of command types by id, apart for sending and receiving, and the conversion
 * between commands and bytes. Each body is NOT_BUILT() alone.
 */
#include "net/ZVReflector.h"

namespace ZVChat {

DESCRIBE(ZVReflector) {}

bool ZVReflector::setMessageType(const Type& /*type*/) { NOT_BUILT(); }

// The id is 16 bits and signed, so 32767 is the highest.
bool ZVReflector::addSendType(std::int16_t /*id*/, const Type& /*type*/) { NOT_BUILT(); }

bool ZVReflector::addRecvType(std::int16_t /*id*/, const Type& /*type*/) { NOT_BUILT(); }

std::string ZVReflector::Serialize(const ZVMessage& /*command*/) { NOT_BUILT(); }

std::shared_ptr<ZVMessage> ZVReflector::Deserialize(const std::string& /*bytes*/, int /*offset*/,
                                                    int& /*size*/) {
  NOT_BUILT();
}

void ZVReflector::showSendTypes() const { NOT_BUILT(); }

void ZVReflector::showRecvTypes() const { NOT_BUILT(); }

}  // namespace ZVChat
