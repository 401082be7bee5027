// Records as text by the names of their fields, in the order declared, and back. Data that changes
// shape between versions stays readable: a name that is missing or does not fit leaves the field at
// its default.
#pragma once

#include "engine/store/Json.h"

// What a record may do around that.
class RecordSteps {
 public:
  virtual ~RecordSteps() = default;
  virtual void beforeWriting() {}
  virtual void afterReading() {}
  DESCRIBED(RecordSteps)
};

// Puts values that were read from a text into described fields. Beyond the plain conversions it
// knows short forms: a small record as the list of its fields [1, 0, 0], a colour as "#RRGGBB",
// bytes as Base64. What does not fit is logged, once for each field of a class.
class RecordReader {
 public:
  std::string file;                    // where the values come from, for the log
  const json::Lines* lines = nullptr;  // and on which lines, when that is known
  bool namesMustExist = false;         // log names that the record does not have
  // What a text stands for where a field refers to a node, component or asset; none when missing.
  std::function<Object*(const std::string& name, const Type& type)> find;

  void fill(const Type& type, void* record, const ValueMap& values);
  template <class T>
  void fill(T& record, const ValueMap& values) {
    fill(typeOf<T>(), &record, values);
  }
  // One variable. False when the value does not fit; the variable then keeps what it held.
  bool set(const ValueType& type, void* variable, const Value& value);
  void report(const Value& at, const std::string& problem);

 private:
  bool setRecord(const Type& type, void* record, const Value& value);
  bool setList(const ValueType& type, void* list, const Value& value);
  bool setDictionary(const ValueType& type, void* dictionary, const Value& value);
  bool setReference(const ValueType& type, void* reference, const Value& value);

  std::set<std::string> reported_;
};

namespace record {

// Texts, numbers, enumerations as numbers, nested records and lists. Dictionaries, references and
// fields without description are left out.
Value values(const Type& type, void* record);
template <class T>
std::string write(T& record) {
  return json::write(values(typeOf<T>(), &record));
}

// False, and a log line, when the text is no JSON object; the record then stays as it is.
bool read(std::string_view text, const Type& type, void* record);
template <class T>
bool read(std::string_view text, T& record) {
  return read(text, typeOf<T>(), &record);
}

}  // namespace record
