/*
 * Turns commands into bytes and back by walking the described fields of their classes. A class is
 * entered under its id together with its sorted fields; Serialize lets a Writer put those fields
 * one behind the other, and Deserialize lets a Reader take them in the same order from a place
 * that moves on. No field names or type marks travel, so both ends must agree on the fields, their
 * order and usedPackSize.
 */
#include "net/link/ZVReflector.h"

#include "net/link/ZVBitConverter.h"
#include "net/link/ZVChatDefs.h"
#include "net/link/ZVLog.h"
#include "net/link/ZVMessage.h"

namespace ZVChat {

DESCRIBE(ZVReflector) {}

namespace {

using Fields = std::vector<const Field*>;

const ZVBitConverter& bits() { return *ZVBitConverter::Instance(); }

// In the order of the wire. The id has a place of its own and the received bytes have none.
Fields fieldsOf(const Type& type) {
  Fields sorted;
  for (const Field& field : type.fields) {
    if (field.owner != &typeOf<ZVMessage>() && !field.address) sorted.push_back(&field);
  }
  // The sort is stable, so fields whose names compare equal keep the order of their description in
  // both directions.
  std::stable_sort(sorted.begin(), sorted.end(), [](const Field* a, const Field* b) {
    return text::fieldNameBefore(a->name, b->name);
  });
  return sorted;
}

// Only reports and does not throw. The Writer then adds no bytes for the field, and the Reader
// leaves both the field and its place as they were.
void unsupported(const Field& field) {
  const std::string_view name = field.type->name.empty() ? field.name : field.type->name;
  ZVLog::Instance()->appendErr(fmt::format("Can not deserialize type = {}", name));
}

class Writer {
 public:
  explicit Writer(ZVReflector& codec) : codec_(codec) {}

  std::string fields(const Fields& fields, const void* object) {
    std::string bytes;
    for (const Field* field : fields) bytes += value(*field, field->in(object));
    return bytes;
  }

 private:
  // The kind picks the cast, so it must match the real type of the member. Arrays are written only
  // when they hold records and lists only when they hold shared objects; others break out of the
  // switch to unsupported.
  std::string value(const Field& field, const void* value) {
    switch (field.type->kind) {
      case Kind::Bool:
        return bits().serializeBool(*static_cast<const bool*>(value));
      case Kind::Int16:
        return bits().serializeInt16(*static_cast<const std::int16_t*>(value));
      case Kind::Int:
        return bits().serializeInt32(*static_cast<const int*>(value));
      case Kind::Float:
        return bits().serializeFloat(*static_cast<const float*>(value));
      case Kind::Text:
        return bits().serializeString(*static_cast<const std::string*>(value));
      case Kind::Array:
        if (field.type->element->kind == Kind::Record) return records(*field.type, value);
        break;
      case Kind::List:
        if (field.type->element->kind == Kind::Shared) return commands(*field.type, value);
        break;
      default:
        break;
    }
    unsupported(field);
    return {};
  }

  // Writes the count in 2 bytes, then the records. Two records of 6 bytes take 2 + 2 * (4 + 6) =
  // 22 bytes with usedPackSize and 2 + 2 * 6 = 14 without.
  std::string records(const ValueType& type, const void* array) {
    const int count = type.count(array);
    // The count travels as 16 bits; a larger one would arrive as a different number.
    if (count > INT16_MAX) {
      throw std::length_error(
          fmt::format("a list of {} fits no command: {} are the most", count, INT16_MAX));
    }
    const Fields fields = fieldsOf(*type.element->described());
    std::string bytes = bits().serializeInt16(static_cast<std::int16_t>(count));
    for (int i = 0; i < count; ++i) {
      // The cast is there because at() is handed a pointer to non-const; the array is only read
      // here.
      const std::string record = this->fields(fields, type.at(const_cast<void*>(array), i));
      // The size counts the record alone, not its own 4 bytes, as Reader::packed expects.
      if (ZVChatDefs::Instance()->usedPackSize) {
        bytes += bits().serializeInt32(static_cast<int>(record.size()));
      }
      bytes += record;
    }
    return bytes;
  }

  // Whole commands, one after the other.
  std::string commands(const ValueType& type, const void* list) {
    // No count goes ahead of the commands, unlike with records; each one brings its own length.
    // The Reader has no case for lists and reports them as unsupported.
    std::string bytes;
    for (int i = 0; i < type.count(list); ++i) {
      const void* holder = type.at(const_cast<void*>(list), i);
      const Value::Instance command =
          Type::instance(*type.element->described(), type.element->get(holder));
      // Elements without an instance, or of a class that is no ZVMessage, leave no trace in the
      // bytes.
      if (!command.type || !command.type->is(typeOf<ZVMessage>())) continue;
      bytes += codec_.Serialize(
          *static_cast<ZVMessage*>(command.type->cast(command.pointer, typeOf<ZVMessage>())));
    }
    return bytes;
  }

  // Serializes the commands inside a list, and may enter their classes in its send table while
  // doing so.
  ZVReflector& codec_;
};

class Reader {
 public:
  // Keeps a reference to the bytes, which must outlive the reader.
  Reader(const std::string& bytes, int offset) : bytes_(bytes), place_(offset) {}

  int place() const { return place_; }
  void fields(const Fields& fields, void* object) {
    for (const Field* field : fields) value(*field, field->in(object));
  }

 private:
  // Reads one value at the place and then moves on by the bytes it took. T must be the exact type
  // behind the pointer. If the read throws, neither the value nor the place has changed.
  template <class T>
  void take(void* value, T (ZVBitConverter::*read)(const std::string&, int, int&) const) {
    int size = 0;
    *static_cast<T*>(value) = (bits().*read)(bytes_, place_, size);
    place_ += size;
  }

  void value(const Field& field, void* value) {
    switch (field.type->kind) {
      case Kind::Bool:
        return take<bool>(value, &ZVBitConverter::deserializeBool);
      case Kind::Int16:
        return take<std::int16_t>(value, &ZVBitConverter::deserializeInt16);
      case Kind::Int:
        return take<int>(value, &ZVBitConverter::deserializeInt32);
      case Kind::Float:
        return take<float>(value, &ZVBitConverter::deserializeFloat);
      case Kind::Text:
        return take<std::string>(value, &ZVBitConverter::deserializeString);
      case Kind::Array:
        if (field.type->element->kind == Kind::Record) return records(*field.type, value);
        break;
      default:
        break;
    }
    unsupported(field);
  }

  void records(const ValueType& type, void* array) {
    std::int16_t count = 0;
    take<std::int16_t>(&count, &ZVBitConverter::deserializeInt16);
    // Each record has at least one byte, so a wrong count does not fill the memory.
    if (count < 0 || count > static_cast<int>(bytes_.size()) - place_) {
      throw std::out_of_range(fmt::format("a command has no room for a list of {}", count));
    }
    // The array gets its full length first, so that at() has an element to fill for each index.
    type.resize(array, count);
    const Fields fields = fieldsOf(*type.element->described());
    for (int i = 0; i < count; ++i) {
      if (ZVChatDefs::Instance()->usedPackSize) {
        packed(fields, type.at(array, i));
      } else {
        this->fields(fields, type.at(array, i));
      }
    }
  }

  // A newer server sends more fields than this program knows: the next record begins behind them.
  void packed(const Fields& fields, void* record) {
    int size = 0;
    take<int>(&size, &ZVBitConverter::deserializeInt32);
    // Checked before the bytes are cut out, because substr would quietly return fewer when the
    // size reaches beyond the end.
    if (size < 0 || size > static_cast<int>(bytes_.size()) - place_) {
      throw std::out_of_range(fmt::format("a command has no room for a record of {} bytes", size));
    }
    // The inner reader sees this record alone, so a record that is too short throws instead of
    // reading into the next one. The cut-out string is a temporary that lives until the end of
    // this statement, and the reader must not be kept longer.
    Reader(bytes_.substr(place_, size), 0).fields(fields, record);
    // Moves by the stated size, not by what was read: with a size of 12 and known fields of 8
    // bytes, the last 4 are skipped.
    place_ += size;
  }

  const std::string& bytes_;
  int place_;
};

}  // namespace

bool ZVReflector::setMessageType(const Type& type) {
  const bool fits = type.is(typeOf<ZVMessage>()) && type.canMake();
  // A class that does not fit also removes the one set before. From then on Deserialize throws for
  // ids that have no class of their own.
  msgType = fits ? &type : nullptr;
  if (!fits) {
    ZVLog::Instance()->appendErr("The Message Type must contains<protocol> and <buffer>");
  }
  return fits;
}

bool ZVReflector::add(Types& types, std::int16_t id, const Type& type) {
  if (types.contains(id)) {
    ZVLog::Instance()->appendErr(fmt::format("The key = {} exist, please check it!", id));
    return false;
  }
  // Stores a pointer to the type, which must outlive the table. The fields are sorted once here
  // and not again for each command.
  types[id] = {&type, fieldsOf(type)};
  return true;
}

bool ZVReflector::addSendType(std::int16_t id, const Type& type) {
  return add(mSendTypes, id, type);
}

bool ZVReflector::addRecvType(std::int16_t id, const Type& type) {
  return add(mRecvTypes, id, type);
}

std::string ZVReflector::Serialize(const ZVMessage& command) {
  const Value::Instance whole =
      Type::instance(typeOf<ZVMessage>(), const_cast<ZVMessage*>(&command));
  // An id that was never entered gets the class of the first command sent with it. A later command
  // of another class with the same id throws below.
  if (!mSendTypes.contains(command.protocol)) addSendType(command.protocol, *whole.type);
  const ZVTypeDefs& known = mSendTypes[command.protocol];
  if (known.mType != whole.type) {
    throw std::invalid_argument(fmt::format("{} cannot be sent as {}: that id belongs to {}",
                                            whole.type->name, command.protocol, known.mType->name));
  }
  const std::string body =
      bits().serializeInt16(command.protocol) + Writer(*this).fields(known.mFields, whole.pointer);
  // The length counts itself: a command with one int has a body of 2 + 4 = 6 bytes and states 10.
  return bits().serializeInt32(static_cast<int>(body.size()) + 4) + body;
}

std::shared_ptr<ZVMessage> ZVReflector::Deserialize(const std::string& bytes, int offset,
                                                    int& size) {
  int idSize = 0;
  // Steps over the 4 bytes of the length, which is not compared with anything here; ZVSocket has
  // already cut its frames by it.
  const std::int16_t id = bits().deserializeInt16(bytes, offset + 4, idSize);
  size = 4 + idSize;
  const ZVTypeDefs* known = mRecvTypes.find(id);
  // An id without a class of its own yields the general message class. Its fields stay unread and
  // size is 6, but the buffer still holds the bytes.
  const Type* type = known ? known->mType : msgType;
  if (!type) throw std::logic_error("no class is set for commands without one of their own");

  const std::shared_ptr<void> made = type->make();
  // Shares ownership with the whole object while pointing at its ZVMessage part. The fields below
  // need the start of the whole object, hence made.get().
  const std::shared_ptr<ZVMessage> command(
      made, static_cast<ZVMessage*>(type->cast(made.get(), typeOf<ZVMessage>())));
  command->protocol = id;
  // Holds all the bytes that were passed in, also those before the offset.
  command->buffer = bytes;
  if (known) {
    Reader reader(bytes, offset + size);
    reader.fields(known->mFields, made.get());
    // The reader counts from the start of the bytes, the caller from the offset.
    size = reader.place() - offset;
  }
  return command;
}

void ZVReflector::show(const Types& types) {
  for (const auto& [id, known] : types) {
    Log::info("----------Table key:{}----------", id);
    Log::info("----------{}----------", known.mType->name);
    for (const Field* field : known.mFields) {
      Log::info("----------Field name:{}----------", field->name);
      if (field->type->kind != Kind::Array) {
        Log::info("----------Field type:{}----------", field->type->name);
        continue;
      }
      Log::info("----------Array type name:{}----------", field->type->element->name);
      for (const Field* inner : fieldsOf(*field->type->element->described())) {
        Log::info("----------Array Field name:{}----------", inner->name);
      }
    }
    Log::info("\n");
  }
}

void ZVReflector::showSendTypes() const { show(mSendTypes); }

void ZVReflector::showRecvTypes() const { show(mRecvTypes); }

}  // namespace ZVChat
