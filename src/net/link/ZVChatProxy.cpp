/*
 * Passes the game's calls on to the settings, the codec and the texts of the link, and turns class
 * names into command ids on the way. The constructor runs init, so the configured settings and the
 * general message class are handed over before any other call. Settings are reached as described
 * fields of ZVChatDefs, while classes go to the tables of ZVReflector.
 */
#include "net/link/ZVChatProxy.h"

#include "boot/start/ServerConfig.h"
#include "net/link/RefDefs.h"
#include "net/link/ZVChatDefs.h"
#include "net/link/ZVLog.h"
#include "net/link/ZVMessage.h"
#include "net/link/ZVReflector.h"
#include "net/requests/AssetsHelper.h"

using ZVChat::ZVChatDefs;
using ZVChat::ZVLog;
using ZVChat::ZVReflector;

DESCRIBE(ZVChatProxy) {}

namespace {

// Reading and writing both look the name up here, so an unknown name throws in either case.
const Field& setting(const std::string& name) {
  if (const Field* field = typeOf<ZVChatDefs>().field(name)) return *field;
  throw std::invalid_argument(fmt::format("the TCP link has no setting \"{}\"", name));
}

std::int16_t idOf(const Type& type, std::string_view prefix) {
  const std::string_view name = type.shortName();
  if (name.find(prefix) == name.npos) {
    throw std::invalid_argument(fmt::format("The name not start with <{}>.", prefix));
  }
  // Skips the four letters of the prefix: Ccmd10000 leaves "10000".
  const std::string_view digits = name.substr(4, 5);
  int id = 0;
  // Ids travel as 16 bits, so 40000 is refused: the cast would turn it into another number.
  if (!text::parse(digits, id) || id != static_cast<std::int16_t>(id)) {
    throw std::invalid_argument(fmt::format("{}: no command has the id \"{}\"", name, digits));
  }
  // Only the plain spelling of a number passes: "00012" would stand for 12 and is refused.
  if (std::to_string(id) != digits) {
    throw std::invalid_argument("It is not a number in the last five chars.");
  }
  return static_cast<std::int16_t>(id);
}

}  // namespace

ZVChatProxy::ZVChatProxy() { init(); }

void ZVChatProxy::init() {
  // Without a configuration the settings keep the values they have, at first the defaults of
  // ZVChatDefs.
  if (const ServerConfig* config = AssetsHelper::Instance()->SvConfig()) {
    setChatConfig(RefDefs::F_REQUEST_SERVER, config->socketCf.socketIp);
    setChatConfig(RefDefs::F_REQUEST_PORT, config->socketCf.socketPort);
    setChatConfig(RefDefs::F_usedPackSize, config->socketCf.usedPackSize);
  }
  setMessageType(typeOf<ZVMessage>());
}

void ZVChatProxy::setChatConfig(const std::string& name, const Value& value) {
  // A value that the field does not take throws instead of leaving the old setting in use
  // unnoticed.
  if (!setting(name).set(ZVChatDefs::Instance(), value)) {
    throw std::invalid_argument(
        fmt::format("the TCP link cannot take \"{}\" as its {}", value.text(), name));
  }
}

Value ZVChatProxy::getChatConfig(const std::string& name) const {
  return setting(name).get(ZVChatDefs::Instance());
}

bool ZVChatProxy::setMessageType(const Type& type) {
  return ZVReflector::Instance()->setMessageType(type);
}

bool ZVChatProxy::addSendType(const Type& type) { return addSendType(idOf(type, "Ccmd"), type); }

bool ZVChatProxy::addRecvType(const Type& type) { return addRecvType(idOf(type, "Scmd"), type); }

bool ZVChatProxy::addSendType(std::int16_t id, const Type& type) {
  return ZVReflector::Instance()->addSendType(id, type);
}

bool ZVChatProxy::addRecvType(std::int16_t id, const Type& type) {
  return ZVReflector::Instance()->addRecvType(id, type);
}

std::string ZVChatProxy::LogStr() const { return ZVLog::Instance()->LogStr(); }

std::string ZVChatProxy::LogErr() const { return ZVLog::Instance()->ErrStr(); }

void ZVChatProxy::clearLog() { ZVLog::Instance()->clearLog(); }

void ZVChatProxy::clearErr() { ZVLog::Instance()->clearErr(); }
