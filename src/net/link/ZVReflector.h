// The codec of the TCP link: commands to bytes and back, by the described fields of their classes.
// On the wire a command is its length in all, its id, and its fields in the order of their names.
#pragma once

#include "core/patterns/Singleton.h"

struct ZVMessage;

namespace ZVChat {

class ZVReflector : public Gof::Singleton<ZVReflector> {
 public:
  // The class for ids without one of their own.
  bool setMessageType(const Type& type);
  // The first class of an id stays.
  bool addSendType(std::int16_t id, const Type& type);
  bool addRecvType(std::int16_t id, const Type& type);

  std::string Serialize(const ZVMessage& command);
  // The command that starts at the offset; `size` is the number of bytes that were read.
  std::shared_ptr<ZVMessage> Deserialize(const std::string& bytes, int offset, int& size);

  void showSendTypes() const;
  void showRecvTypes() const;

 private:
  struct ZVTypeDefs {
    const Type* mType = nullptr;
    std::vector<const Field*> mFields;  // in the order of the wire
  };

  using Types = Dictionary<int, ZVTypeDefs>;

  static bool add(Types& types, std::int16_t id, const Type& type);
  static void show(const Types& types);

  const Type* msgType = nullptr;
  Types mSendTypes, mRecvTypes;
  DESCRIBED(ZVReflector)
};

}  // namespace ZVChat
