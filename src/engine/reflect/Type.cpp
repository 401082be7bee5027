/*
 * Builds the descriptions of classes and enumerations and finds classes, members and the best
 * fitting function in them. Enlisting a class only records how to describe it; the first lookup
 * builds its Type, after those of its bases, and copies their fields, properties and functions
 * into it with shifted offsets. Lookups by name or type_info share one registry, which owns the
 * Types, so the pointers handed out stay valid as long as it lives. Enumerations have a map of
 * their own and are likewise described on first use.
 */
#include "engine/reflect/Type.h"

namespace {

// "shop::ShopUI_Card" described as ShopUI::Card is known as shop.ShopUI.Card.
std::string dottedName(const Type::Entry& entry) {
  const std::string beside = text::replace(entry.written, "::", "_");
  std::string name(entry.name);
  // A class that is truly nested, "shop::ShopUI::Card", does not end with "ShopUI_Card" and passes
  // through unchanged.
  if (beside != entry.written && name.ends_with(beside)) {
    name.replace(name.size() - beside.size(), beside.size(), entry.written);
  }
  return text::replace(name, "::", ".");
}

}  // namespace

// Descriptions register when their library is loaded and are read on first use, so that it does not
// matter in which order the files of a program are initialised.
class TypeRegistry {
 public:
  static TypeRegistry& get() {
    static TypeRegistry registry;
    return registry;
  }

  const Type* find(const std::type_info& info) {
    const auto found = byInfo.find(info);
    return found == byInfo.end() ? nullptr : described(found->second);
  }
  const Type* find(std::string_view name) {
    const bool dotted = name.find(':') == name.npos;
    const auto found = byName.find(dotted ? std::string(name) : text::replace(name, "::", "."));
    return found == byName.end() ? nullptr : described(found->second);
  }

  struct Known {
    Type::Entry entry;
    std::unique_ptr<Type> type;
  };
  // Both maps only point to what classes owns. Each Known is allocated by itself, so its address
  // holds when the vector grows, and one may be listed under two names.
  std::unordered_map<std::string, Known*> byName;
  std::unordered_map<std::type_index, Known*> byInfo;
  std::vector<std::unique_ptr<Known>> classes;

  const Type* described(Known* known) {
    // The Type is stored before it is filled, so a lookup of the same class during its own
    // description finds this object, perhaps still incomplete, and does not begin a second one.
    if (!known->type) {
      known->type = std::make_unique<Type>();
      describe(*known->type, known->entry);
    }
    return known->type.get();
  }

 private:
  static void describe(Type& type, const Type::Entry& entry) {
    type.name = dottedName(entry);
    // The list ends with an entry without a type. Calling type() completes the base first, so what
    // is inherited from it already includes what it inherited itself.
    for (const Type::BaseEntry* base = entry.bases; base->type; ++base) {
      // Bases are never virtual, so their distance can be read off any address.
      char* const probe = reinterpret_cast<char*>(std::uintptr_t{4096});
      // A null probe would stay null through the cast and show no distance. With a base 16 bytes
      // into the object the cast gives 4112, and the offset is 16.
      type.bases_.push_back(
          {&base->type(), base->cast, static_cast<char*>(base->cast(probe)) - probe});
    }
    type.create_ = entry.create;
    type.destroy_ = entry.destroy;
    type.share_ = entry.share;
    type.runtime_ = entry.runtime;
    type.callbacks = entry.callbacks;
    // The class's own members go in before the inherited ones; the choice of the nearest field and
    // the check for replaced functions both rely on that order.
    entry.describe(type);
    for (const Type::Base& base : type.bases_) inherit(type, base);
    // The keys are views into the names of the fields, so this waits until the vector is complete:
    // growing it would move the strings.
    for (int i = 0; i < static_cast<int>(type.fields.size()); ++i) {
      type.fieldPlaces_.try_emplace(type.fields[i].name, i);  // the nearest declaration wins
    }
  }

  static void inherit(Type& type, const Type::Base& base) {
    for (Field field : base.type->fields) {
      // The copy counts from the start of the derived object: a field at 8 in a base that lies at
      // 16 is found at 24. Its owner remains the declaring class.
      field.offset += base.offset;
      type.fields.push_back(std::move(field));
    }
    for (Property property : base.type->properties) {
      property.offset += base.offset;
      type.properties.push_back(std::move(property));
    }
    for (Function function : base.type->functions) {
      // Only the same name with the same argument types replaces a function; other overloads are
      // inherited beside it. With several bases, the functions of an earlier one count here too,
      // so the first base wins.
      const bool replaced = std::ranges::any_of(type.functions, [&](const Function& own) {
        return own.name == function.name && own.arguments == function.arguments;
      });
      if (replaced) continue;
      function.offset += base.offset;
      type.functions.push_back(std::move(function));
    }
  }
};

int Type::enlist(const Entry& entry) {
  TypeRegistry& registry = TypeRegistry::get();
  auto known = std::make_unique<TypeRegistry::Known>(entry, nullptr);
  const std::string name = dottedName(entry);
  registry.byInfo[*entry.info] = known.get();
  if (!registry.byName.emplace(name, known.get()).second) {
    throw std::logic_error("two classes are described as " + name);
  }
  // The compiler's spelling works as well: shop.ShopUI_Card leads to the same class as
  // shop.ShopUI.Card. Where both names are equal, this adds nothing.
  registry.byName.emplace(text::replace(entry.name, "::", "."), known.get());
  registry.classes.push_back(std::move(known));
  return 0;
}

// Cuts the type out of a signature that spells it after "T = " and ends it with a semicolon or
// bracket: "f() [T = Inv::Item]" gives "Inv::Item".
std::string_view nameOfT(std::string_view signature) {
  const std::size_t start = signature.find("T = ") + 4;
  return signature.substr(start, signature.find_first_of(";]", start) - start);
}

std::shared_ptr<void> ValueType::make() const {
  // A pointer to void cannot be deleted by itself, so the matching destroy function goes along as
  // the deleter.
  return create ? std::shared_ptr<void>(create(), destroy) : nullptr;
}

const Type* ValueType::described() const {
  // Only a hit is remembered; after a miss the next call asks the registry again.
  if (!described_) described_ = Type::find(name);
  return described_;
}

const Type* Type::find(std::string_view name) { return TypeRegistry::get().find(name); }

const Type* Type::findShort(std::string_view name) {
  if (const Type* exact = find(name)) return exact;
  // The leading dot makes whole parts match: "Card" finds shop.ShopUI.Card but not
  // shop.SoldierCard.
  const std::string end = "." + std::string(name);
  TypeRegistry& registry = TypeRegistry::get();
  TypeRegistry::Known* only = nullptr;
  for (const auto& [full, known] : registry.byName) {
    if (!full.ends_with(end)) continue;
    if (only) return nullptr;
    only = known;
  }
  return only ? registry.described(only) : nullptr;
}

const Type* Type::of(const std::type_info& info) { return TypeRegistry::get().find(info); }

const Type& Type::required(const std::type_info& info) {
  const Type* type = of(info);
  if (!type) throw std::logic_error(std::string("class without description: ") + info.name());
  return *type;
}

std::vector<const Type*> Type::all() {
  TypeRegistry& registry = TypeRegistry::get();
  std::vector<const Type*> types;
  // Describes classes that nobody has asked for yet, too. It goes over classes rather than byName,
  // where one class may stand under two names.
  for (const auto& known : registry.classes) types.push_back(registry.described(known.get()));
  std::ranges::sort(types, {}, &Type::name);  // the order of loading says nothing
  return types;
}

std::string_view Type::shortName() const {
  const std::string_view full = name;
  // Without a dot rfind gives npos, and adding 1 wraps it to 0, so the whole name is returned.
  return full.substr(full.rfind('.') + 1);
}

bool Type::is(const Type& other) const {
  return this == &other ||
         std::ranges::any_of(bases_, [&](const Base& base) { return base.type->is(other); });
}

void* Type::cast(void* object, const Type& base) const {
  if (this == &base || !object) return object;
  for (const Base& next : bases_) {
    // Casts one base at a time, since each step may shift the address. A direct jump to a distant
    // base would need a cast that no entry holds.
    if (next.type->is(base)) return next.type->cast(next.cast(object), base);
  }
  return nullptr;
}

const Field* Type::field(std::string_view name) const {
  const auto place = fieldPlaces_.find(name);
  return place == fieldPlaces_.end() ? nullptr : &fields[place->second];
}

const Property* Type::property(std::string_view name) const {
  const auto found = std::ranges::find(properties, name, &Property::name);
  return found == properties.end() ? nullptr : &*found;
}

const Constant* Type::constant(std::string_view name) const {
  const auto found = std::ranges::find(constants, name, &Constant::name);
  return found == constants.end() ? nullptr : &*found;
}

namespace {

// Counts along the first bases only. An interface is not on that line, so the walk runs to its
// end: with the chain A, B, C, the distance from A to C is 2, and to an interface of A it is 3.
int depth(const Type& type, const Type& base) {
  int steps = 0;
  for (const Type* at = &type; at && at != &base; at = at->base()) ++steps;
  return steps;
}

// How far an argument is from the type that a function takes: 0 exact, larger is worse, -1 unfit.
int distance(const Value& argument, const ValueType& wanted) {
  // Takes anything, but with a number so large that a function naming a fitting type is normally
  // preferred.
  if (wanted.kind == Kind::Any) return 50;
  if (const Value::Instance* instance = argument.instance()) {
    const Type* type = wanted.described();
    const bool takesObjects =
        wanted.kind == Kind::Ref || wanted.kind == Kind::Shared || wanted.kind == Kind::Record;
    // An object fits only where its class or a base of it is wanted; the kinds further down are
    // for values that are no objects.
    return type && takesObjects && instance->type->is(*type) ? depth(*instance->type, *type) : -1;
  }
  const Value::List* const list = argument.get<Value::List>();
  const Value::Map* const map = argument.get<Value::Map>();
  switch (wanted.kind) {
    case Kind::Bool:
      return argument.get<bool>() ? 0 : -1;
    case Kind::Int16:
    case Kind::Int:
    case Kind::Int64:
    case Kind::Byte:
    case Kind::Char:
      // What counts is the type held, not its value, so a 0 fits as well as any other integer.
      // Other numbers fit too, but at 3 they rank behind a floating-point parameter.
      if (argument.get<int>() || argument.get<std::int64_t>())
        return wanted.kind == Kind::Int ? 0 : 1;
      return argument.isNumber() ? 3 : -1;
    case Kind::Float:
    case Kind::Double:
      if (argument.get<float>() || argument.get<double>())
        return wanted.kind == Kind::Double ? 0 : 1;
      return argument.isNumber() ? 2 : -1;
    case Kind::Enum:
      // Text for an enumeration ranks behind a real text parameter, which scores 0. Whether it
      // names a member is not checked here.
      return argument.isNumber() ? 4 : argument.get<std::string>() ? 5 : -1;
    case Kind::Text:
    case Kind::OptionalText:
      return argument.get<std::string>() ? 0 : argument.isNone() ? 6 : -1;
    case Kind::Array:
    case Kind::List:
    case Kind::SharedList:
      return list || argument.get<Value::Bytes>() ? 0 : argument.isNone() ? 6 : -1;
    case Kind::Dictionary:
    case Kind::SharedMap:
      return map ? 0 : argument.isNone() ? 6 : -1;
    case Kind::Record:
    case Kind::Shared:
      return map || argument.isNone() ? 7 : -1;
    case Kind::Ref:
      return argument.isNone() ? 6 : -1;
    case Kind::Class:
      return argument.get<const Type*>() ? 0 : argument.get<std::string>() ? 5 : -1;
    case Kind::Callback:
      return argument.get<Value::Call>() ? 0 : argument.isNone() ? 6 : -1;
    case Kind::Any:
    case Kind::Other:
      break;
  }
  return -1;
}

}  // namespace

Function::Function(const char* name, std::initializer_list<const ValueType*> arguments,
                   const ValueType* result)
    : name(EnumType::withoutUnderscore(name)), arguments(arguments), result(result) {}

int Function::distance(const Value* given) const {
  int total = 0;
  for (std::size_t i = 0; i < arguments.size(); ++i) {
    // The member function hides the free one of the same name, hence the leading colons. The
    // caller must pass at least as many values as there are arguments.
    const int one = ::distance(given[i], *arguments[i]);
    if (one < 0) return -1;
    total += one;
  }
  return total;
}

const Function* Type::function(std::string_view name, const Value* arguments, int count) const {
  const Function* best = nullptr;
  int bestDistance = 0;
  for (const Function& candidate : functions) {
    if (candidate.name != name || static_cast<int>(candidate.arguments.size()) != count) continue;
    const int total = candidate.distance(arguments);
    // On a tie the earlier candidate stays, so a class's own function beats an inherited one. For
    // an int argument, overloads taking int and float score 0 and 2, and the int one is chosen.
    if (total < 0 || (best && total >= bestDistance)) continue;
    best = &candidate;
    bestDistance = total;
  }
  return best;
}

std::shared_ptr<void> Type::make() const {
  if (!create_) return nullptr;
  // Classes that share themselves are first counted through their own base; otherwise
  // shared_from_this would find no owner in the new object.
  return share_ ? share_(create_()) : std::shared_ptr<void>(create_(), destroy_);
}

Value::Instance Type::instance(const Type& type, void* object) {
  Value::Instance made{&type, object, {}, {}};
  if (object && type.runtime_) {
    const auto [address, info] = type.runtime_(object);
    // Type and address change together, because offsets count from the start of the class they
    // belong to. If the run-time class is not described, the static class and the pointer as given
    // remain.
    if (const Type* runtime = of(*info)) {
      made.type = runtime;
      made.pointer = address;
    }
  }
  return made;
}

void Type::addField(const char* name, const ValueType* type, std::ptrdiff_t offset, void* address,
                    bool part, const char* path) {
  fields.push_back(
      {EnumType::withoutUnderscore(name), type, this, offset, address, part, path, {}});
}

void Type::addConstant(const char* name, Value value) {
  constants.push_back({EnumType::withoutUnderscore(name), std::move(value)});
}

void Type::addFunction(Function function, bool handler) {
  function.handler = handler;
  functions.push_back(std::move(function));
}

Marks& Type::marksOf(std::string_view member) {
  const std::string name = EnumType::withoutUnderscore(member);
  const auto found = std::ranges::find(fields, name, &Field::name);
  // Inherited fields are added only after the class's own description has run, so a mark made
  // there reaches own fields only, and these must be listed before it.
  if (found == fields.end()) throw std::logic_error(this->name + " has no described field " + name);
  return found->marks;
}

namespace {

struct KnownEnum {
  void (*describe)(EnumType&);
  std::unique_ptr<EnumType> type;
};
// A static inside the function exists from the first call on, so enumerations can enlist while
// other files are still being initialised.
std::unordered_map<std::string, KnownEnum>& knownEnums() {
  static std::unordered_map<std::string, KnownEnum> known;
  return known;
}

}  // namespace

int EnumType::enlist(std::string_view name, void (*describe)(EnumType&)) {
  knownEnums()[text::replace(name, "::", ".")] = {describe, nullptr};
  return 0;
}

bool Type::isScope(std::string_view name) {
  // With the dot, "Inv" is a scope for Inv.Equipment but not for Inventory.Item, and a class does
  // not count as lying inside itself.
  const std::string start = std::string(name) + ".";
  const auto inside = [&](const auto& known) { return known.first.starts_with(start); };
  return std::ranges::any_of(TypeRegistry::get().byName, inside) ||
         std::ranges::any_of(knownEnums(), inside);
}

const EnumType* EnumType::find(std::string_view name) {
  const std::string dotted = text::replace(name, "::", ".");
  const auto found = knownEnums().find(dotted);
  if (found == knownEnums().end()) return nullptr;
  KnownEnum& known = found->second;
  if (!known.type) {
    known.type = std::make_unique<EnumType>();
    known.type->name = dotted;
    known.describe(*known.type);
  }
  return known.type.get();
}

const EnumType::Member* EnumType::member(int value) const {
  // When several members share a value, the first declared is found and gives the number its name.
  const auto found = std::ranges::find(members, value, &Member::value);
  return found == members.end() ? nullptr : &*found;
}

const EnumType::Member* EnumType::member(std::string_view name) const {
  const auto found = std::ranges::find(members, name, &Member::name);
  return found == members.end() ? nullptr : &*found;
}

std::string EnumType::text(int value) const {
  const Member* known = member(value);
  return known ? known->name : std::to_string(value);
}

bool EnumType::parse(std::string_view text, int& value) const {
  // Names come before numbers. A value without a member, such as 7, is written by text as "7" and
  // can be read back here.
  if (const Member* known = member(text)) {
    value = known->value;
    return true;
  }
  return text::parse(text, value);
}

Marks& EnumType::marksOf(std::string_view name) {
  const auto found = std::ranges::find(members, withoutUnderscore(name), &Member::name);
  if (found == members.end())
    throw std::logic_error(this->name + " has no member " + std::string(name));
  return found->marks;
}

void EnumType::addMember(const char* name, int value) {
  members.push_back({withoutUnderscore(name), value, {}});
}

std::string EnumType::withoutUnderscore(std::string_view name) {
  // Drops a single underscore: "default_" becomes "default" and "a__" becomes "a_", while "_"
  // alone stays, so no name ends up empty.
  if (name.size() > 1 && name.ends_with('_')) name.remove_suffix(1);
  return std::string(name);
}
