// The game's way to the settings, classes and texts of the TCP link.
#pragma once

#include "core/patterns/Singleton.h"

class ZVChatProxy : public Gof::Singleton<ZVChatProxy> {
 public:
  ZVChatProxy();
  void init();  // takes the settings from the server configuration

  // By the names in ZVChat::ZVChatDefs.
  void setChatConfig(const std::string& name, const Value& value);
  Value getChatConfig(const std::string& name) const;

  // A class's name holds its id: Ccmd10000, Scmd10004. Another name throws.
  bool setMessageType(const Type& type);
  bool addSendType(const Type& type);
  bool addRecvType(const Type& type);
  bool addSendType(std::int16_t id, const Type& type);
  bool addRecvType(std::int16_t id, const Type& type);

  std::string LogStr() const;
  std::string LogErr() const;
  void clearLog();
  void clearErr();
  DESCRIBED(ZVChatProxy)
};
