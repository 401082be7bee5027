// Names are data: templates, tables, replies, buttons and scripts reach classes, fields, functions
// and enumerations by name. A class is described once, in its .cpp:
//
//   struct ArmyData {
//     int avatar_id = 0, level = 0, num = 0;
//     DESCRIBED(ArmyData)
//   };
//
//   DESCRIBE(ArmyData) { FIELDS(avatar_id, level, num); }
//
//   DESCRIBE(TrainingUI, QuvUIBase, IProcess) {   // base class first, then interfaces
//     PARTS(grid, txtTime);                       // set by the template
//     PART(txtGold, "AnchorTopLeft/txtGold");     // that at this path
//     HANDLERS(OnCloseClick, OnTrainClick);       // called by buttons, messages and animations
//   }
//
//   DESCRIBE_ENUM(Resource) { MEMBERS(Gold, Food, Iron); }
//
// A nested class that other headers name ahead stands beside its outer one, as ShopUI_Card with
// `using Card = ShopUI_Card;` inside ShopUI; DESCRIBE(ShopUI::Card) gives it its nested name.
// Inside a namespace the short name will do: the full one is the compiler's.
// A name that C++ reserves is written with a trailing underscore, which the description drops.
#pragma once

#include "engine/reflect/Described.h"
#include "engine/reflect/ForEach.h"
#include "engine/reflect/Value.h"
#include "engine/reflect/ValueType.h"

// Further facts about a field, class, enumeration member or function: other names in replies,
// default values, how a text is to be read. Any copyable struct can be one.
class Marks {
 public:
  template <class M>
  void add(M mark) {
    all_.emplace_back(std::move(mark));
  }
  template <class M>
  const M* find() const {
    for (const std::any& mark : all_) {
      if (const M* found = std::any_cast<M>(&mark)) return found;
    }
    return nullptr;
  }

 private:
  std::vector<std::any> all_;
};

struct Field {
  std::string name;
  const ValueType* type = nullptr;
  const Type* owner = nullptr;  // the class that declares it
  std::ptrdiff_t offset = 0;    // from the start of an object of the described class
  void* address = nullptr;      // of a static field
  bool part = false;            // set by templates, not by outside data
  std::string path;             // of a part: where below the component's node it must be found
  Marks marks;

  void* in(void* object) const { return address ? address : static_cast<char*>(object) + offset; }
  const void* in(const void* object) const { return in(const_cast<void*>(object)); }
  Value get(const void* object) const { return Value::from(*type, in(object)); }
  bool set(void* object, const Value& value) const { return value.to(*type, in(object)); }
};

struct Property {
  std::string name;
  const ValueType* type = nullptr;
  Value (*read)(void* object) = nullptr;
  bool (*write)(void* object, const Value& value) = nullptr;  // none when it can only be read
  std::ptrdiff_t offset = 0;  // of the declaring class in an object of the described one

  Value get(void* object) const { return read(static_cast<char*>(object) + offset); }
  bool set(void* object, const Value& value) const {
    return write && write(static_cast<char*>(object) + offset, value);
  }
};

struct Function {
  Function(const char* name, std::initializer_list<const ValueType*> arguments,
           const ValueType* result);

  std::string name;
  std::vector<const ValueType*> arguments;
  const ValueType* result = nullptr;  // none for void
  bool handler = false;               // widgets, messages and animations may be bound to it
  bool isStatic = false;
  Value (*code)(void* object, const Value* arguments) = nullptr;
  std::ptrdiff_t offset = 0;  // of the declaring class in an object of the described one

  // The object must be of the described class; static functions take none.
  Value call(void* object, const Value* arguments) const {
    return code(object ? static_cast<char*>(object) + offset : nullptr, arguments);
  }
  // How far as many arguments as it takes are from what it takes: 0 is exact, below 0 unfit.
  int distance(const Value* arguments) const;
};

struct Constant {
  std::string name;
  Value value;
};

class Type {
 public:
  std::string name;           // with dots: "Inv.Equipment"
  std::vector<Field> fields;  // its own in the order declared, then the inherited ones
  std::vector<Property> properties;
  std::vector<Function> functions;  // its own, then the inherited ones that it does not replace
  std::vector<Constant> constants;  // its own only
  Marks marks;
  unsigned callbacks = 0;  // of component classes: the steps that the class asks for

  std::string_view shortName() const;
  const Type* base() const { return bases_.empty() ? nullptr : bases_.front().type; }
  bool is(const Type& other) const;  // the class itself, a base or an interface
  // The mark of the class, or of the nearest base that has one.
  template <class M>
  const M* mark() const {
    const M* own = marks.find<M>();
    return own || !base() ? own : base()->mark<M>();
  }
  // A pointer to an object of this class as one to its base or interface; none when it is neither.
  void* cast(void* object, const Type& base) const;

  const Field* field(std::string_view name) const;
  const Property* property(std::string_view name) const;
  // The function of this name that takes these arguments; the closest match wins.
  const Function* function(std::string_view name, const Value* arguments, int count) const;
  const Constant* constant(std::string_view name) const;

  // An object of this class, made without arguments; none for abstract classes.
  bool canMake() const { return create_ != nullptr; }
  void* create() const { return create_ ? create_() : nullptr; }
  std::shared_ptr<void> make() const;

  // By full name with dots or colons; none when no such class is described.
  static const Type* find(std::string_view name);
  // By its full name, or by its last part when only one class has that.
  static const Type* findShort(std::string_view name);
  static std::vector<const Type*> all();
  // Whether classes or enumerations lie inside this name: a namespace, or a class around others.
  static bool isScope(std::string_view name);
  // The class behind a base reference; none when it is not described.
  static const Type* of(const std::type_info& info);
  static const Type& required(const std::type_info& info);  // throws when it is not described
  // A pointer of static class `type` with its run-time class and most derived address.
  static Value::Instance instance(const Type& type, void* object);

  // What follows is called by the macros below.
  void addField(const char* name, const ValueType* type, std::ptrdiff_t offset, void* address,
                bool part, const char* path = "");
  void addConstant(const char* name, Value value);
  void addFunction(Function function, bool handler = false);
  template <class Self, class Get, class Set>
  void addProperty(const char* name, Get get, Set set);
  Marks& marksOf(std::string_view member);

  struct Base {
    const Type* type;
    void* (*cast)(void*);
    std::ptrdiff_t offset;
  };
  struct BaseEntry {
    const Type& (*type)() = nullptr;  // none after the last
    void* (*cast)(void*) = nullptr;
  };
  struct Entry {
    std::string_view name;     // as the compiler spells it, with its namespaces
    std::string_view written;  // as its description does: "Card" or "ShopUI::Card"
    const std::type_info* info;
    const BaseEntry* bases;
    void* (*create)();
    void (*destroy)(void*);
    std::pair<void*, const std::type_info*> (*runtime)(void*);  // none for classes without virtuals
    unsigned callbacks;
    void (*describe)(Type&);
    std::shared_ptr<void> (*share)(void*) = nullptr;  // of classes that share themselves
  };
  static int enlist(const Entry& entry);

 private:
  friend class TypeRegistry;
  std::vector<Base> bases_;
  void* (*create_)() = nullptr;
  void (*destroy_)(void*) = nullptr;
  std::shared_ptr<void> (*share_)(void*) = nullptr;
  std::pair<void*, const std::type_info*> (*runtime_)(void*) = nullptr;
  std::unordered_map<std::string_view, int> fieldPlaces_;
};

template <class T>
const Type& typeOf() {
  return T::described();
}
template <class T>
const Type* typeOf(const T& object) {
  return Type::of(typeid(object));
}

// A new object of the class that outside data names; none when there is no such class, or when it
// is not of the family that the caller accepts.
template <class Base>
std::shared_ptr<Base> makeNamed(std::string_view name) {
  const Type* type = Type::find(name);
  if (!type || !type->is(typeOf<Base>())) return nullptr;
  const std::shared_ptr<void> made = type->make();
  return {made, static_cast<Base*>(type->cast(made.get(), typeOf<Base>()))};
}

// An object of a described class as a Value.
template <class T>
Value instanceOf(T* object) {
  return Value::from(Ref<T>(object));
}

class EnumType {
 public:
  struct Member {
    std::string name;
    int value = 0;
    Marks marks;
  };

  std::string name;
  std::vector<Member> members;  // in the order declared

  const Member* member(int value) const;
  const Member* member(std::string_view name) const;
  // The member's name, or the number when it has none.
  std::string text(int value) const;
  // From a member's name in exact case, or any whole number.
  bool parse(std::string_view text, int& value) const;

  static const EnumType* find(std::string_view name);

  void addMember(const char* name, int value);
  Marks& marksOf(std::string_view member);
  static std::string withoutUnderscore(std::string_view name);
  static int enlist(std::string_view name, void (*describe)(EnumType&));
};

template <class E>
const EnumType& enumOf() {
  static const EnumType* type = EnumType::find(typeName<E>());
  if (!type)
    throw std::logic_error("enumeration without description: " + std::string(typeName<E>()));
  return *type;
}
template <class E>
std::string enumText(E value) {
  return enumOf<E>().text(static_cast<int>(value));
}

namespace detail {

// Arguments by constant reference are read as values, where values can be copied; pointers and
// other references as handles.
template <class A>
struct Argument {
  using Stored = std::remove_cvref_t<A>;
  static Stored read(const Value& value) { return value.as<Stored>(); }
};
template <class A>
struct Argument<A*> {
  using Stored = Ref<A>;
  static A* read(const Value& value) { return value.as<Stored>().get(); }
};
template <class A>
requires(!std::is_const_v<A>) struct Argument<A&> : Argument<A*> {
  static A& read(const Value& value) {
    if (A* found = Argument<A*>::read(value)) return *found;
    throw std::invalid_argument("an argument is none or destroyed");
  }
};
template <class A>
requires(!std::is_copy_constructible_v<A>) struct Argument<const A&> : Argument<A&> {
};
template <>
struct Argument<std::string_view> : Argument<std::string> {};
template <>
struct Argument<const Type*> {
  using Stored = const Type*;
  static const Type* read(const Value& value) { return value.as<Stored>(); }
};
template <>
struct Argument<const Type&> : Argument<const Type*> {
  static const Type& read(const Value& value) {
    if (const Type* found = value.as<Stored>()) return *found;
    throw std::invalid_argument("an argument names no class");
  }
};

// What depends on the signature alone is compiled once for all functions that share it.
template <class R, class... A>
Function signature(const char* name) {
  const ValueType* result = nullptr;
  if constexpr (!std::is_void_v<R>) result = valueTypeOf<std::remove_cvref_t<R>>();
  return Function(name, {valueTypeOf<typename Argument<A>::Stored>()...}, result);
}
template <class R, class... A, class Call, std::size_t... I>
Value callWith(const Call& call, [[maybe_unused]] const Value* arguments,
               std::index_sequence<I...>) {
  if constexpr (std::is_void_v<R>) {
    call(Argument<A>::read(arguments[I])...);
    return Value();
  } else {
    return Value::from<std::remove_cvref_t<R>>(call(Argument<A>::read(arguments[I])...));
  }
}
template <class Self, auto method, class R, class... A>
Function memberFunction(const char* name) {
  Function made = signature<R, A...>(name);
  made.code = [](void* object, const Value* arguments) {
    const auto call = [object](auto&&... a) -> R {
      return (static_cast<Self*>(object)->*method)(std::forward<decltype(a)>(a)...);
    };
    return callWith<R, A...>(call, arguments, std::index_sequence_for<A...>());
  };
  return made;
}
template <class Self, auto method, class C, class R, class... A>
Function functionOf(const char* name, R (C::*)(A...)) {
  return memberFunction<Self, method, R, A...>(name);
}
template <class Self, auto method, class C, class R, class... A>
Function functionOf(const char* name, R (C::*)(A...) const) {
  return memberFunction<Self, method, R, A...>(name);
}
template <class Self, auto function, class R, class... A>
Function functionOf(const char* name, R (*)(A...)) {
  Function made = signature<R, A...>(name);
  made.isStatic = true;
  made.code = [](void*, const Value* arguments) {
    return callWith<R, A...>(function, arguments, std::index_sequence_for<A...>());
  };
  return made;
}

// A callback without its signature, so that scripts can call and be called.
template <class R, class... A>
struct Describe<Delegate<R(A...)>> {
  using Callback = Delegate<R(A...)>;

  static Callback fromCall(const Value::Call& call) {
    if (!call) return nullptr;
    return {Owner::always(), [call](A... a) -> R {
              const Value result = (*call)({Value::from<std::remove_cvref_t<A>>(a)...});
              if constexpr (!std::is_void_v<R>) return result.as<R>();
            }};
  }
  static void fill(ValueType& type) {
    type.kind = Kind::Callback;
    type.arguments = sizeof...(A);
    type.gone = [](const void* holder) { return static_cast<const Callback*>(holder)->gone(); };
    type.call = [](const void* holder, const Value* arguments) {
      return callWith<R, A...>(*static_cast<const Callback*>(holder), arguments,
                               std::index_sequence_for<A...>());
    };
    type.setCall = [](void* holder, const Value::Call& call) {
      *static_cast<Callback*>(holder) = fromCall(call);
    };
  }
};
template <class... A>
struct Describe<Event<A...>> {
  static void fill(ValueType& type) {
    type.kind = Kind::Callback;
    type.setCall = [](void* holder, const Value::Call& call) {
      auto& event = *static_cast<Event<A...>*>(holder);
      event.clear();
      if (call) event += Describe<Delegate<void(A...)>>::fromCall(call);
    };
  }
};

template <class T, class B>
constexpr Type::BaseEntry baseOf() {
  static_assert(std::is_base_of_v<B, T>);
  return {&B::described,
          [](void* object) -> void* { return static_cast<B*>(static_cast<T*>(object)); }};
}

// Everything that needs no T stands in Type.cpp: this is compiled once for each of thousands of
// classes.
template <class T, class... Bases>
int enlistClass(const char* written, void (*describe)(Type&)) {
  static_assert(std::is_same_v<T, typename T::Self>, "DESCRIBED is missing in the class");
  static constexpr Type::BaseEntry bases[] = {baseOf<T, Bases>()..., {}};
  static Type::Entry entry{typeName<T>(), written, &typeid(T), bases,   nullptr,
                           nullptr,       nullptr, 0,          describe};
  if constexpr (std::is_default_constructible_v<T> && !std::is_abstract_v<T>) {
    entry.create = []() -> void* { return new T(); };
    entry.destroy = [](void* object) { delete static_cast<T*>(object); };
    if constexpr (requires(T & object) { object.shared_from_this(); }) {
      // Counted as the base that knows its own count: compiled once for all classes with that base.
      using Shared = typename decltype(std::declval<T&>().shared_from_this())::element_type;
      static_assert(std::is_same_v<Shared, T> || std::has_virtual_destructor_v<Shared>);
      entry.share = [](void* object) {
        const std::shared_ptr<Shared> shared(static_cast<Shared*>(static_cast<T*>(object)));
        return std::shared_ptr<void>(shared, object);
      };
    }
  }
  if constexpr (std::is_polymorphic_v<T>) {
    entry.runtime = [](void* object) {
      T* const typed = static_cast<T*>(object);
      return std::pair<void*, const std::type_info*>(dynamic_cast<void*>(typed), &typeid(*typed));
    };
  }
  // Component classes tell which steps they have, so that only those are called.
  if constexpr (requires { T::template callbacksOf<T>(); }) {
    entry.callbacks = T::template callbacksOf<T>();
  }
  return Type::enlist(entry);
}

}  // namespace detail

template <class Self, class Get, class Set>
void Type::addProperty(const char* name, Get, Set) {
  // Lambdas without captures can be made anew inside the plain functions.
  using T = std::remove_cvref_t<std::invoke_result_t<Get, Self&>>;
  Property made;
  made.name = name;
  made.type = valueTypeOf<T>();
  made.read = [](void* object) { return Value::from<T>(Get()(*static_cast<Self*>(object))); };
  if constexpr (std::is_invocable_v<Set, Self&, const T&>) {
    made.write = [](void* object, const Value& value) {
      T converted{};
      const bool fits = value.to(*valueTypeOf<T>(), &converted);
      if (fits) Set()(*static_cast<Self*>(object), converted);
      return fits;
    };
  }
  properties.push_back(std::move(made));
}

#define REFLECT_JOIN(a, b) REFLECT_JOIN_(a, b)
#define REFLECT_JOIN_(a, b) a##b

#define DESCRIBE(T, ...)                                                   \
  static const int REFLECT_JOIN(described_, __COUNTER__) =                 \
      detail::enlistClass<T __VA_OPT__(, ) __VA_ARGS__>(#T, &T::describe); \
  const Type& T::described() {                                             \
    static const Type& type = Type::required(typeid(T));                   \
    return type;                                                           \
  }                                                                        \
  void T::describe([[maybe_unused]] Type& type)

// Public data, reached by replies, tables, templates and scripts.
#define FIELDS(...) FOR_EACH(FIELD_, __VA_ARGS__) static_assert(true)
#define FIELD_(f) \
  type.addField(#f, valueTypeOf<decltype(Self::f)>(), offsetof(Self, f), nullptr, false);
#define STATICS(...) FOR_EACH(STATIC_, __VA_ARGS__) static_assert(true)
#define STATIC_(f) type.addField(#f, valueTypeOf<decltype(Self::f)>(), 0, &Self::f, false);
// What a template sets: widgets, nodes, other templates, numbers.
#define PARTS(...) FOR_EACH(PART_, __VA_ARGS__) static_assert(true)
#define PART_(f) \
  type.addField(#f, valueTypeOf<decltype(Self::f)>(), offsetof(Self, f), nullptr, true);
#define PART(f, path) \
  type.addField(#f, valueTypeOf<decltype(Self::f)>(), offsetof(Self, f), nullptr, true, path)
#define HANDLERS(...) FOR_EACH(HANDLER_, __VA_ARGS__) static_assert(true)
#define HANDLER_(f) type.addFunction(detail::functionOf<Self, &Self::f>(#f, &Self::f), true);
// One of several functions of a name: HANDLER(OnShow, void(const std::string&)).
#define HANDLER(f, ...) type.addFunction(FUNCTION_OF(f, __VA_ARGS__), true)
// Further functions that scripts and tools may call.
#define FUNCTIONS(...) FOR_EACH(FUNCTION_, __VA_ARGS__) static_assert(true)
#define FUNCTION_(f) type.addFunction(detail::functionOf<Self, &Self::f>(#f, &Self::f));
#define FUNCTION(f, ...) type.addFunction(FUNCTION_OF(f, __VA_ARGS__))
#define FUNCTION_OF(f, ...)                                                                   \
  detail::functionOf<Self, static_cast<std::type_identity_t<__VA_ARGS__> Self::*>(&Self::f)>( \
      #f, static_cast<std::type_identity_t<__VA_ARGS__> Self::*>(&Self::f))
// Pairs `int level() const; void level(int);`, for scripts and tools.
#define PROPERTIES(...) FOR_EACH(PROPERTY_, __VA_ARGS__) static_assert(true)
#define PROPERTY_(p)                                             \
  type.addProperty<Self>(                                        \
      #p, [](Self& self) -> decltype(auto) { return self.p(); }, \
      [](auto& self, const auto& value) requires requires { self.p(value); } { self.p(value); });
#define CONSTANTS(...) FOR_EACH(CONSTANT_, __VA_ARGS__) static_assert(true)
#define CONSTANT_(c) type.addConstant(#c, Self::c);
// MARK(level, ServerName{"lv"}): a fact about a field or enumeration member.
#define MARK(member, ...) type.marksOf(#member).add(__VA_ARGS__)
#define CLASS_MARK(...) type.marks.add(__VA_ARGS__)

#define DESCRIBE_ENUM(E)                                                                \
  static void describeEnum(EnumType& type, E self);                                     \
  static const int REFLECT_JOIN(described_, __COUNTER__) =                              \
      EnumType::enlist(typeName<E>(), [](EnumType& type) { describeEnum(type, E()); }); \
  static void describeEnum([[maybe_unused]] EnumType& type, [[maybe_unused]] E self)
#define MEMBERS(...) FOR_EACH(MEMBER_, __VA_ARGS__) static_assert(true)
#define MEMBER_(m) type.addMember(#m, static_cast<int>(decltype(self)::m));
