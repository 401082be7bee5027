/*
 * Reads decoded JSON into described records. getObjectFromJsonData hands a type to its registered
 * parser if there is one; otherwise it makes a record and lets fill match the keys of the map to
 * the fields. setField picks the conversion by the kind of the field, and lists and nested records
 * lead back into the same methods. The converters at the top throw std::invalid_argument for a
 * value that does not fit; setNumberField and setElements catch it and tell the listeners, so that
 * one bad value does not end the reading. Parsers must be registered before the records that need
 * them are read.
 */
#include "core/json/JsonDataReflector.h"

#include "core/json/JsonFields.h"

namespace VqJson {

DESCRIBE(JsonDataReflector) {}

namespace {

// Whether the text form of the value is a whole number of 32 bits.
bool wholeOf(const Value& value, int& whole) {
  // The limit keeps the cast to int defined. 3.0 is accepted here at once; 2.5 is cast to 2,
  // differs, and goes on to the text form, as does a larger double such as 2e9.
  if (const double* number = value.get<double>(); number && std::fabs(*number) < 1e9) {
    whole = static_cast<int>(*number);
    if (whole == *number) return true;
  }
  return text::parse(value.text(), whole);
}

double numberOf(const Value& value) {
  double number = 0;
  if (value.to(*valueTypeOf<double>(), &number)) return number;
  throw std::invalid_argument("this is no number: " + value.text());
}

// A whole number is taken as it stands, without a look whether the enumeration has such a member.
// Only what is no whole number is looked up by name.
int enumerationOf(const ValueType& type, const Value& value) {
  int number = 0;
  if (wholeOf(value, number)) return number;
  const EnumType* known = membersOf(type);
  const std::string name = value.text();
  if (known && known->parse(name, number)) return number;
  throw std::invalid_argument(fmt::format("{} has no member {}", type.name, name));
}

// Whole numbers count as true only above 0, so -1 is false here, while truthOf takes the number -1
// as true. Text that is neither a whole number nor "true" is false.
bool isTrue(const Value& value) {
  if (const bool* truth = value.get<bool>()) return *truth;
  int whole = 0;
  if (wholeOf(value, whole)) return whole > 0;
  return text::equalsIgnoringCase(text::trim(value.text()), "true");
}

// Stricter than isTrue, and throws.
bool truthOf(const Value& value) {
  if (const std::string* text = value.get<std::string>()) {
    if (text::equalsIgnoringCase(text::trim(*text), "true")) return true;
    if (text::equalsIgnoringCase(text::trim(*text), "false")) return false;
    throw std::invalid_argument("this is neither true nor false: " + *text);
  }
  return numberOf(value) != 0;
}

// Backends write "false" for what is not there, whatever the field holds.
bool saysFalse(const Value& value) {
  // The first letter is compared before anything is trimmed, so most texts are dismissed cheaply.
  // A real truth value is no string, leaves start at npos and is not meant here.
  const std::string* text = value.get<std::string>();
  const std::size_t start = text ? text->find_first_not_of(" \t\r\n") : std::string::npos;
  return start != std::string::npos && ((*text)[start] == 'f' || (*text)[start] == 'F') &&
         text::equalsIgnoringCase(text::trim(*text), "false");
}

// For an optional text, emplace drops the old content and gives a string to write into. A value
// that is no string is stored in its text form.
void setText(const ValueType& type, void* variable, const Value& value) {
  const std::string* text = value.get<std::string>();
  std::string& field = type.kind == Kind::Text
                           ? *static_cast<std::string*>(variable)
                           : static_cast<std::optional<std::string>*>(variable)->emplace();
  field = text ? *text : value.text();
}

bool isNumber(const ValueType& type) {
  return type.kind == Kind::Int || type.kind == Kind::Float || type.kind == Kind::Double ||
         type.kind == Kind::Enum;
}

// For the listeners, who take a message and a stack.
constexpr const char* badFormat = "FormatException: Input string was not in the correct format\r\n";

// Throws when the value does not fit.
void setNumber(const ValueType& type, void* variable, const Value& value) {
  switch (type.kind) {
    case Kind::Int:
      *static_cast<int*>(variable) = JsonDataReflector::ToInt(value);
      break;
    case Kind::Float:
      *static_cast<float*>(variable) = static_cast<float>(numberOf(value));
      break;
    case Kind::Double:
      *static_cast<double*>(variable) = numberOf(value);
      break;
    default:
      // Callers pass only the four kinds of isNumber, so this is an enumeration. The C++ type of
      // the variable is not known here, therefore Value does the storing by its description.
      Value(enumerationOf(type, value)).to(type, variable);
  }
}

// Throws when the value does not fit. Lists and records are left alone.
void copyPlain(const ValueType& type, void* variable, const Value& value) {
  // A text field takes only a string here: the number 5 leaves it as it was, whereas setField
  // would store the text form.
  const bool isText = type.kind == Kind::Text || type.kind == Kind::OptionalText;
  if (type.kind == Kind::Bool) {
    *static_cast<bool*>(variable) = truthOf(value);
  } else if (isNumber(type)) {
    setNumber(type, variable, value);
  } else if (isText && value.get<std::string>()) {
    setText(type, variable, value);
  }
}

}  // namespace

int JsonDataReflector::ToInt(const JsonValue& value) {
  int whole = 0;
  // None counts as 0 and does not throw.
  if (value.isNone() || wholeOf(value, whole)) return whole;
  // Text that wholeOf refused becomes HUGE_VAL, which fails the range test below and so ends in
  // the exception. Other values are rounded: under the default rounding mode 2.5 gives 2 and 3.5
  // gives 4. NaN fails both comparisons and throws as well.
  const double number = value.get<std::string>() ? HUGE_VAL : std::nearbyint(numberOf(value));
  if (number >= -2147483648.0 && number <= 2147483647.0) return static_cast<int>(number);
  throw std::invalid_argument("this is no whole number of 32 bits: " + value.text());
}

Value JsonDataReflector::getObjectFromJsonData(const Type& type, const JsonValue& value) {
  // The parser is asked before anything is made, so a class that cannot be made without arguments
  // can still be read through one.
  if (const CustomParser* custom = GetCustomParser(type)) return custom->parser(type, value);
  const std::shared_ptr<void> made = type.make();
  if (!made) throw std::invalid_argument(type.name + " cannot be made without arguments");
  if (const JsonMap* map = value.map()) fill(type, made.get(), *map);
  // The shared pointer goes along with the raw one and keeps the record alive after this call.
  return Value::Instance{&type, made.get(), {}, made};
}

void JsonDataReflector::fill(const Type& type, void* record, const JsonMap& map) {
  const FieldsOfKeys& keys = fieldsOfKeys(type);
  // The loop runs over the keys that came, not over the fields, so a field whose key is missing
  // keeps what the constructor gave it.
  for (const auto& [key, value] : map) {
    const auto fields = keys.find(key);
    // These values are dropped before the field is touched. The text "false" therefore keeps the
    // default, while the truth value false goes on and is stored.
    if (fields == keys.end() || value.isNone() || saysFalse(value)) continue;
    for (const MappedField* const mapped : fields->second) {
      // Several fields can share one key. Each has its own mark, so one may skip the value that
      // another takes.
      if (mapped->ignoreNull && mapped->ignoreNull->IsNull(value)) continue;
      setField(*mapped, mapped->field->in(record), value);
    }
  }
}

void JsonDataReflector::setField(const MappedField& mapped, void* variable,
                                 const JsonValue& value) {
  const ValueType& type = *mapped.field->type;
  switch (type.kind) {
    case Kind::Bool:
      *static_cast<bool*>(variable) = isTrue(value);
      break;
    case Kind::Int:
    case Kind::Float:
    case Kind::Double:
    case Kind::Enum:
      setNumberField(mapped, variable, value);
      break;
    case Kind::Text:
    case Kind::OptionalText:
      setText(type, variable, value);
      break;
    case Kind::Array:
      // An Array is cleared even when the value is no list; the lists below keep their content in
      // that case.
      getArrayObjectFromArray(type, value, variable);
      break;
    case Kind::List:
    case Kind::SharedList:
      if (value.list() && !isRaw(type)) getGenericObjectFromArray(type, value, variable);
      break;
    case Kind::Dictionary:
      // A dictionary is not filled here. Only a list with elements is reported; an empty one
      // passes in silence.
      if (value.list() && !value.list()->empty())
        DispatchException(mapped.downloadName + " is a list where a map is wanted", badFormat);
      break;
    case Kind::Record:
      // Afresh, whatever the constructor of the outer record put here.
      if (type.create && type.copy && !isStructure(type)) type.copy(variable, type.make().get());
      [[fallthrough]];
    default:
      setRecord(type, variable, value);
  }
}

// What does not convert is reported and leaves the field as it is.
void JsonDataReflector::setNumberField(const MappedField& mapped, void* variable,
                                       const JsonValue& value) {
  const ValueType& type = *mapped.field->type;
  const std::string& key = mapped.downloadName;
  // The report does not end the method: a number such as 2.5 is reported and then still stored,
  // rounded to 2. For the text "abc" ToInt throws below, and the catch reports it again.
  if (int whole = 0; type.kind == Kind::Int && !wholeOf(value, whole)) {
    const std::string text = value.text();
    DispatchException(
        fmt::format("Can not convert to int, key = {}, val = {},val={}", key, text, text),
        badFormat);
  }
  try {
    // setNumber converts before it assigns, so an exception leaves the old value in place.
    setNumber(type, variable, value);
  } catch (const std::invalid_argument& error) {
    // The form is chosen at run time, hence fmt::runtime. Each form must take the same three
    // arguments in this order: error, key, value.
    const char* const form = type.kind == Kind::Int      ? "{}:int:{},val={}"
                             : type.kind == Kind::Float  ? "{}:float:{},val={}"
                             : type.kind == Kind::Double ? "{}:double:{},val={}"
                                                         : "{}:{}={}";
    DispatchException(fmt::format(fmt::runtime(form), error.what(), key, value.text()), badFormat);
  }
}

// A record that stands in a field or list. What stands there must be fresh.
void JsonDataReflector::setRecord(const ValueType& type, void* variable, const JsonValue& value) {
  if (type.kind != Kind::Record && type.kind != Kind::Shared) return;
  const Type* const record = type.described();
  if (!record) return;
  // A shared record, or one whose class has a parser, is replaced by a newly made object. Any
  // other record is filled in place, and keys missing from the map leave its fields untouched.
  if (type.kind == Kind::Shared || GetCustomParser(*record)) {
    getObjectFromJsonData(*record, value).to(type, variable);
  } else if (const JsonMap* map = value.map(); map && !isStructure(type)) {
    fill(*record, variable, *map);
  }
}

void JsonDataReflector::getArrayObjectFromArray(const ValueType& arrayType, const JsonValue& list,
                                                void* array) {
  arrayType.clear(array);
  if (list.list()) setElements(arrayType, *list.list(), array);
}

void JsonDataReflector::getGenericObjectFromArray(const ValueType& listType, const JsonValue& list,
                                                  void* filled) {
  listType.clear(filled);
  listType.resize(filled, 0);
  const ValueType& element = *listType.element;
  // Elements without a JSON form leave the list empty: a list of floats always, a list of Vec3
  // until a parser for it is registered. A Record that needs a parser is a structure, so
  // described() is not null here.
  const bool known = !needsParser(element) ||
                     (element.kind == Kind::Record && GetCustomParser(*element.described()));
  if (list.list() && known) setElements(listType, *list.list(), filled);
}

// One that cannot be read is reported, and stays as it is made; the others are read all the same.
void JsonDataReflector::setElements(const ValueType& type, const JsonList& values, void* filled) {
  // The size is set once, so places match the JSON: with ints, [1, "x", 3] gives three elements,
  // the middle one as made, and a report for element 1.
  type.resize(filled, static_cast<int>(values.size()));
  for (int i = 0; i < static_cast<int>(values.size()); ++i) {
    try {
      setElement(*type.element, type.at(filled, i), values[i]);
    } catch (const std::invalid_argument& error) {
      DispatchException(fmt::format("element {} of a list: {}", i, error.what()), badFormat);
    }
  }
}

void JsonDataReflector::setElement(const ValueType& element, void* variable,
                                   const JsonValue& value) {
  switch (element.kind) {
    case Kind::Int:
    case Kind::Enum:
      // Unlike a field, an element goes straight to the conversion, so 2.5 becomes 2 without a
      // report.
      setNumber(element, variable, value);
      break;
    case Kind::Text:
    case Kind::OptionalText:
      setText(element, variable, value);
      break;
    case Kind::Array:
      getArrayObjectFromArray(element, value, variable);
      break;
    case Kind::List:
    case Kind::SharedList:
      // Thrown so that setElements can report the place; setField passes over the same case in
      // silence.
      if (!value.list()) throw std::invalid_argument("a list holds what is no list");
      getGenericObjectFromArray(element, value, variable);
      break;
    default:
      setRecord(element, variable, value);
  }
}

void JsonDataReflector::CopySameFieldsFromHastable(const AnyRecord& target, const JsonMap& map) {
  void* const record = target.instance.pointer;
  // Must come before the type is used, as a target for none has no type.
  if (!record) return;
  for (const MappedField& mapped : mappedFields(*target.instance.type)) {
    const JsonValue* const value = map.find(mapped.downloadName);
    if (!value || value->isNone()) continue;
    try {
      copyPlain(*mapped.field->type, mapped.field->in(record), *value);
    } catch (const std::invalid_argument& error) {
      // Goes to the log, not to the exception listeners.
      Log::error("{} stays as it is: {}", mapped.downloadName, error.what());
    }
  }
}

void JsonDataReflector::RegisterCustomParser(const Type& type, const CustomDeserialize& parser,
                                             const CustomSerialize& serializer) {
  // A second registration for the class is ignored; to change a parser, unregister the old one
  // first.
  if (!GetCustomParser(type)) mParsers.push_back({&type, parser, serializer});
}

bool JsonDataReflector::UnregisterCustomParser(const Type& type) {
  return std::erase_if(mParsers, [&](const CustomParser& custom) { return custom.cType == &type; });
}

const JsonDataReflector::CustomParser* JsonDataReflector::GetCustomParser(const Type& type) const {
  // Compared by address, so a derived class does not get the parser of its base. The pointer leads
  // into mParsers and must not be kept across registering or unregistering.
  const auto found = std::ranges::find(mParsers, &type, &CustomParser::cType);
  return found == mParsers.end() ? nullptr : &*found;
}

void JsonDataReflector::AddExceptionListener(const ExceptionListener& listener) {
  // A listener added twice is still called once for each report.
  if (std::ranges::find(mExceptionListeners, listener) == mExceptionListeners.end())
    mExceptionListeners.push_back(listener);
}

bool JsonDataReflector::RemoveExceptionListener(const ExceptionListener& listener) {
  return std::erase(mExceptionListeners, listener) > 0;
}

void JsonDataReflector::DispatchException(const std::string& message, const std::string& stack) {
  // The copy lets a listener add or remove listeners during the call; one removed in this round is
  // still called in it.
  const std::vector<ExceptionListener> present = mExceptionListeners;
  for (const ExceptionListener& listener : present) listener(message, stack);
}

std::string JsonDataReflector::getServerName(const Field& field, bool upload) {
  const auto* names = field.marks.find<ServerNameAttribute>();
  // Without the mark, the field's own name serves both ways.
  if (!names) return field.name;
  return upload ? names->UploadName : names->DownloadName;
}

}  // namespace VqJson
