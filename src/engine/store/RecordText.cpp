#include "engine/store/RecordText.h"

#include "engine/store/Codecs.h"

DESCRIBE(RecordSteps) {}

void RecordReader::report(const Value& at, const std::string& problem) {
  if (!reported_.insert(problem).second) return;
  const auto line = lines ? lines->find(&at) : json::Lines::const_iterator();
  const bool known = lines && line != lines->end();
  Log::warning("{}{}: {}", file, known ? fmt::format(":{}", line->second) : "", problem);
}

void RecordReader::fill(const Type& type, void* record, const ValueMap& values) {
  for (const auto& [name, value] : values) {
    const Field* field = type.field(name);
    if (!field || field->address) {
      if (namesMustExist) report(value, fmt::format("{} has no field \"{}\"", type.name, name));
    } else if (!set(*field->type, field->in(record), value)) {
      report(value, fmt::format("the value does not fit {}.{}", type.name, name));
    }
  }
  if (auto* steps = static_cast<RecordSteps*>(type.cast(record, typeOf<RecordSteps>()))) {
    guarded("afterReading of " + type.name, [&] { steps->afterReading(); });
  }
}

bool RecordReader::set(const ValueType& type, void* variable, const Value& value) {
  switch (type.kind) {
    case Kind::Array:
    case Kind::List:
    case Kind::SharedList:
      return setList(type, variable, value);
    case Kind::Dictionary:
      return setDictionary(type, variable, value);
    case Kind::Ref:
      return setReference(type, variable, value);
    case Kind::Record: {
      const Type* described = Type::find(type.name);
      return described && setRecord(*described, variable, value);
    }
    case Kind::Shared: {
      if (value.isNone()) return type.setShared(variable, nullptr), true;
      const Type* described = Type::find(type.name);
      const std::shared_ptr<void> made = described ? described->make() : nullptr;
      if (!made || !setRecord(*described, made.get(), value)) return false;
      type.setShared(variable, made);
      return true;
    }
    default:
      if (value.isNone()) return type.kind != Kind::OptionalText || value.to(type, variable);
      return !value.list() && !value.map() && value.to(type, variable);
  }
}

bool RecordReader::setRecord(const Type& type, void* record, const Value& value) {
  const std::string* text = value.get<std::string>();
  if (text && &type == &typeOf<Color>() && text->starts_with('#')) {
    *static_cast<Color*>(record) = Color::fromHex(text->substr(1));
    return true;
  }
  if (const ValueMap* map = value.map()) return fill(type, record, *map), true;
  const ValueList* list = value.list();
  if (!list || list->size() > type.fields.size()) return false;
  bool all = true;
  for (std::size_t i = 0; i < list->size(); ++i) {
    all &= set(*type.fields[i].type, type.fields[i].in(record), (*list)[i]);
  }
  return all;
}

bool RecordReader::setList(const ValueType& type, void* list, const Value& value) {
  ValueList bytes;
  const ValueList* items = value.list();
  if (const auto* text = value.get<std::string>(); text && type.element->kind == Kind::Byte) {
    try {
      for (const char byte : codec::fromBase64(*text))
        bytes.push_back(static_cast<unsigned char>(byte));
    } catch (const CodecError&) {
      return false;
    }
    items = &bytes;
  }
  if (!items && !value.isNone()) return false;
  type.clear(list);
  if (!items) return true;
  type.resize(list, static_cast<int>(items->size()));
  for (int i = 0; i < static_cast<int>(items->size()); ++i) {
    if (set(*type.element, type.at(list, i), (*items)[i])) continue;
    report((*items)[i], "an item of the list does not fit");
  }
  return true;
}

bool RecordReader::setDictionary(const ValueType& type, void* dictionary, const Value& value) {
  if (!value.map()) return false;
  type.clear(dictionary);
  for (const auto& [name, item] : *value.map()) {
    const std::shared_ptr<void> key = type.key->make();
    if (!Value(name).to(*type.key, key.get()) ||
        !set(*type.element, type.insert(dictionary, key.get()), item)) {
      report(item, fmt::format("the entry \"{}\" does not fit", name));
    }
  }
  return true;
}

bool RecordReader::setReference(const ValueType& type, void* reference, const Value& value) {
  if (value.isNone()) return value.to(type, reference);
  const std::string* name = value.get<std::string>();
  const Type* described = Type::find(type.name);
  Object* const found = name && described && find ? find(*name, *described) : nullptr;
  return found && Value::from(Ref<Object>(found)).to(type, reference);
}

namespace {

constexpr int maxRecordDepth = 100;

bool isWritten(const ValueType& type) {
  if (type.kind == Kind::Dictionary || type.kind == Kind::Ref || type.kind == Kind::Other) {
    return false;
  }
  return !type.element || isWritten(*type.element);
}

Value recordValue(const Type& type, void* record, int depth);

Value valueOf(const ValueType& type, void* variable, int depth) {
  if (type.kind == Kind::Record || type.kind == Kind::Shared) {
    const Type* described = Type::find(type.name);
    void* const record = type.kind == Kind::Record ? variable : type.get(variable);
    return described && record ? recordValue(*described, record, depth + 1) : Value();
  }
  if (!type.element) return Value::from(type, variable);
  if (type.count(variable) < 0) return {};
  ValueList list;
  std::string bytes;
  for (int i = 0; i < type.count(variable); ++i) {
    void* const item = type.at(variable, i);
    if (type.element->kind == Kind::Byte) {
      bytes += *static_cast<char*>(item);
    } else {
      list.push_back(valueOf(*type.element, item, depth));
    }
  }
  return type.element->kind == Kind::Byte ? Value(codec::base64(bytes)) : Value(std::move(list));
}

Value recordValue(const Type& type, void* record, int depth) {
  if (depth > maxRecordDepth) {
    throw std::runtime_error("a record of class " + type.name +
                             " cannot be written: it holds itself");
  }
  if (auto* steps = static_cast<RecordSteps*>(type.cast(record, typeOf<RecordSteps>()))) {
    guarded("beforeWriting of " + type.name, [&] { steps->beforeWriting(); });
  }
  ValueMap values;
  for (const Field& field : type.fields) {
    const bool hidden = type.field(field.name) != &field;  // by one of the same name
    if (field.address || hidden || !isWritten(*field.type)) continue;
    values[field.name] = valueOf(*field.type, field.in(record), depth);
  }
  return values;
}

}  // namespace

Value record::values(const Type& type, void* record) { return recordValue(type, record, 0); }

bool record::read(std::string_view text, const Type& type, void* record) {
  try {
    const Value value = json::read(text, type.name);
    if (!value.map()) throw JsonError(type.name + ": the text holds no record");
    RecordReader reader;
    reader.file = "a text of " + type.name;
    reader.fill(type, record, *value.map());
    return true;
  } catch (const JsonError& error) {
    Log::error("{}", error.what());
    return false;
  }
}
