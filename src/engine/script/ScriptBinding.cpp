/*
 * Carries values between C++ and Lua and lets scripts use described classes through reflection
 * alone. Simple values become Lua's own; lists, maps, bytes, classes and instances travel as
 * userdata holding a Value, whose shared metatable looks up members and picks overloads by name at
 * run time. Push and read are the two directions, while pushTable and content copy whole tables.
 * The install step has to come first, since it makes the metatable and the registry table that
 * pushing relies on. Failures leave most handlers as C++ exceptions, so these are registered
 * through ScriptState::guarded.
 */
#include "engine/script/ScriptBinding.h"

#include "engine/script/ScriptState.h"

namespace {

constexpr const char* valueKind = "game value";  // a Value in the hands of scripts
constexpr const char* knownObjects = "game objects";

// Null when the item is anything but a userdata with our metatable. Metatable handlers skip the
// null test for their first argument, because Lua passes the value itself there.
Value* valueAt(lua_State* lua, int index) {
  return static_cast<Value*>(luaL_testudata(lua, index, valueKind));
}

// Takes the length from Lua, so zero bytes within the text survive. A number is turned into a
// string in its stack slot, which matters to callers that read the same slot again; other types
// give an empty text.
std::string textAt(lua_State* lua, int index) {
  std::size_t size = 0;
  const char* text = lua_tolstring(lua, index, &size);
  return text ? std::string(text, size) : std::string();
}

void pushValue(lua_State* lua, Value value) {
  // The Value is built in memory that Lua owns. The metatable follows only afterwards, so that the
  // collector cannot run the destructor on memory that holds no Value yet.
  new (lua_newuserdatauv(lua, sizeof(Value), 0)) Value(std::move(value));
  luaL_setmetatable(lua, valueKind);
}

// The same object is always the same value to scripts, so that it can be a key of their tables.
void pushInstance(lua_State* lua, const Value::Instance& instance) {
  // Userdata already handed out are found by the object's address. Either way the lookup table is
  // taken off the stack again and just the userdata stays on top.
  lua_getfield(lua, LUA_REGISTRYINDEX, knownObjects);
  if (lua_rawgetp(lua, -1, instance.pointer) == LUA_TUSERDATA) {
    const Value::Instance* known = valueAt(lua, -1)->instance();  // it may have had this address
    // The type must match too, since an object and its first member can share one address. A
    // destroyed instance comes back as null here and its entry is replaced below.
    if (known && known->type == instance.type) return lua_remove(lua, -2);
  }
  lua_pop(lua, 1);
  pushValue(lua, instance);
  lua_pushvalue(lua, -1);
  lua_rawsetp(lua, -3, instance.pointer);
  lua_remove(lua, -2);
}

// The record behind a value if its class is exactly T, else null. The exact match is what permits
// the cast from void, and the returned pointer keeps the record alive by itself.
template <class T>
std::shared_ptr<T> referenceIn(const Value& value) {
  const Value::Instance* instance = value.instance();
  return instance && instance->type == &typeOf<T>() ? std::static_pointer_cast<T>(instance->record)
                                                    : nullptr;
}

// Tables and functions of scripts in the form that a field or argument takes.
Value adapted(const Value& value, const ValueType& wanted) {
  // A script function is wrapped only where a callback is wanted. The wrapper holds the function,
  // so it lives as long as the callback does, and an error in the script reaches the C++ caller as
  // a ScriptError.
  if (const auto function = referenceIn<ScriptFunction>(value)) {
    if (wanted.kind != Kind::Callback) return value;
    return std::make_shared<Callable>([function](const ValueList& arguments) {
      const ScriptResult result = function->call(arguments);
      if (!result.ok()) throw ScriptError(result.error);
      return result.first();
    });
  }
  // A table stays a handle to the script's own table where any value or a ScriptTable is wanted;
  // for other types its content is taken.
  const auto table = referenceIn<ScriptTable>(value);
  if (!table || wanted.kind == Kind::Any || wanted.described() == &typeOf<ScriptTable>())
    return value;
  const Value content = table->content();
  // Arrays and lists have an element type but no key type. An empty table reads as an empty list,
  // so {} stays one for a std::vector but becomes an empty map for a dictionary or a record.
  const bool wantsList = wanted.element && !wanted.key;
  return content.list() && content.list()->empty() && !wantsList ? Value(ValueMap()) : content;
}

// Functions

struct Call {
  // Null until some function fits.
  const Function* function = nullptr;
  // Already adapted to the parameters of that function, one for each.
  ValueList arguments;
  // How far the arguments are from the parameters; the smallest wins.
  int distance = 0;
};

// Arguments that a script leaves out are none.
void consider(Call& best, const Function& function, const ValueList& given) {
  // Too many arguments rule a function out, while too few are filled up with none.
  if (function.arguments.size() < given.size()) return;
  ValueList arguments(function.arguments.size());
  for (std::size_t i = 0; i < given.size(); ++i)
    arguments[i] = adapted(given[i], *function.arguments[i]);
  int distance = function.distance(arguments.data());
  // A negative distance means that some argument cannot be converted.
  if (distance < 0) return;
  // Each argument left out costs 1000, so conversions rarely outweigh it: with one argument given,
  // f(a) at distance 3 beats f(a, b), which starts at 1000.
  distance += 1000 * static_cast<int>(arguments.size() - given.size());
  // On a tie the function described first stays.
  if (!best.function || distance < best.distance)
    best = {&function, std::move(arguments), distance};
}

// Picks the closest overload and calls it. Without an object only static functions are considered;
// with one, both kinds are. Gives the number of results left for Lua, none for a function without
// a result.
int callFunction(lua_State* lua, const Type& type, void* object, const std::string& name,
                 int firstArgument) {
  ValueList given;
  for (int i = firstArgument; i <= lua_gettop(lua); ++i)
    given.push_back(ScriptBinding::read(lua, i));
  Call best;
  for (const Function& function : type.functions) {
    if (function.name == name && (object || function.isStatic)) consider(best, function, given);
  }
  if (!best.function) {
    throw std::invalid_argument(
        fmt::format("{}.{} does not take these {} arguments", type.name, name, given.size()));
  }
  const Value result = best.function->call(object, best.arguments.data());
  if (!best.function->result) return 0;
  ScriptBinding::push(lua, result);
  return 1;
}

// The closure knows only the method's name. The object is the first argument, as object:method()
// passes it, so the overloads are those of the class of whatever is passed there.
int callMethod(lua_State* lua) {
  const std::string name = textAt(lua, lua_upvalueindex(1));
  const Value* self = valueAt(lua, 1);
  const Value::Instance* instance = self ? self->instance() : nullptr;
  if (!instance) {
    // A destroyed object still holds its Instance although instance() gives none; this tells it
    // from a call written with a dot, which passes no object.
    throw std::invalid_argument(self && self->get<Value::Instance>()
                                    ? name + ": the object is destroyed"
                                    : name + " needs its object: write object:" + name + "()");
  }
  const Value::Instance kept = *instance;  // the call may destroy what holds it
  return callFunction(lua, *kept.type, kept.pointer, name, 2);
}

int callStatic(lua_State* lua) {
  const auto* type = static_cast<const Type*>(lua_touserdata(lua, lua_upvalueindex(2)));
  const Value* self = valueAt(lua, 1);
  // Both Class.name(x) and Class:name(x) work: with the colon Lua passes the class first, and it
  // is skipped.
  const bool colon = self && self->get<const Type*>() && *self->get<const Type*>() == type;
  return callFunction(lua, *type, nullptr, textAt(lua, lua_upvalueindex(1)), colon ? 2 : 1);
}

// The upvalue is a Value that holds the callable and keeps it alive for as long as scripts keep
// the closure. It is never an empty one, since push gives nil for those.
int callCallback(lua_State* lua) {
  ValueList arguments;
  for (int i = 1; i <= lua_gettop(lua); ++i) arguments.push_back(ScriptBinding::read(lua, i));
  const Value* callback = valueAt(lua, lua_upvalueindex(1));
  ScriptBinding::push(lua, (**callback->get<Value::Call>())(arguments));
  return 1;
}

// Members

void pushNamed(lua_State* lua, const std::string& name);

// Leaves nil when there is no such member.
void pushMember(lua_State* lua, const Type& type, void* object, const std::string& name) {
  // Fields come first, then properties, constants, functions and, on a class, nested names; the
  // first match hides the rest. Without an object only fields with an address of their own can be
  // read.
  const Field* const field = type.field(name);
  if (field && (object || field->address)) return ScriptBinding::push(lua, field->get(object));
  if (const Property* property = object ? type.property(name) : nullptr)
    return ScriptBinding::push(lua, property->get(object));
  if (const Constant* constant = type.constant(name))
    return ScriptBinding::push(lua, constant->value);
  if (std::ranges::find(type.functions, name, &Function::name) != type.functions.end()) {
    lua_pushlstring(lua, name.data(), name.size());
    // The object is not bound here, as callMethod takes it from the call.
    if (object) return lua_pushcclosure(lua, ScriptState::guarded<callMethod>, 1);
    lua_pushlightuserdata(lua, const_cast<Type*>(&type));
    return lua_pushcclosure(lua, ScriptState::guarded<callStatic>, 2);
  }
  object ? lua_pushnil(lua) : pushNamed(lua, type.name + "." + name);
}

// Follows the order of pushMember for fields and properties and adapts the value to the member's
// type first. Constants and functions cannot be set and are reported like unknown names.
void setMember(const Type& type, void* object, const std::string& name, const Value& value) {
  bool set = false;
  const Field* const field = type.field(name);
  if (field && (object || field->address)) {
    set = field->set(object, adapted(value, *field->type));
  } else if (const Property* property = object ? type.property(name) : nullptr) {
    set = property->set(object, adapted(value, *property->type));
  } else {
    throw std::invalid_argument(type.name + " has no field " + name);
  }
  if (!set) throw std::invalid_argument(type.name + "." + name + " does not take this value");
}

// The reference points into what the value holds, so it must not outlive the value.
const Value::Instance& living(const Value& value, const std::string& member) {
  if (const Value::Instance* instance = value.instance()) return *instance;
  throw std::invalid_argument(member + ": the object is destroyed");
}

// Lists, maps and byte arrays, which a script uses like its tables

std::uint8_t& byteAt(lua_State* lua, const Value::Bytes& bytes) {
  // Scripts count from 1: of 4 bytes, 1 to 4 are valid and 4 is the element at 3. Unlike a list,
  // reading outside the range is an error and not nil.
  const lua_Integer i = luaL_checkinteger(lua, 2);
  if (i < 1 || i > static_cast<lua_Integer>(bytes->size()))
    throw std::out_of_range(fmt::format("byte {} of {}", i, bytes->size()));
  return (*bytes)[static_cast<std::size_t>(i - 1)];
}

// Outside the list the result is none, which scripts see as nil; this is what ends a loop with
// ipairs.
Value item(const ValueList& list, lua_Integer i) {
  return i >= 1 && i <= static_cast<lua_Integer>(list.size()) ? list[i - 1] : Value();
}

// Like a table: one behind the last is added, and the last one set to nil is removed.
void setItem(ValueList& list, lua_Integer i, Value value) {
  // With 3 items, setting item 4 adds one and item 5 is refused. Setting item 3 to nil leaves 2
  // items, setting item 2 to nil leaves a none in its place, and setting item 4 to nil does
  // nothing.
  const auto size = static_cast<lua_Integer>(list.size());
  if (i < 1 || i > size + 1) throw std::out_of_range(fmt::format("item {} of {}", i, size));
  if (i == size && value.isNone()) {
    list.pop_back();
  } else if (i <= size) {
    list[i - 1] = std::move(value);
  } else if (!value.isNone()) {
    list.push_back(std::move(value));
  }
}

int index(lua_State* lua) {
  const Value& self = *valueAt(lua, 1);
  // An integer key is left alone, as textAt would turn it into a string on the stack.
  const std::string name = lua_isinteger(lua, 2) ? "" : textAt(lua, 2);
  if (const auto* bytes = self.get<Value::Bytes>()) {
    lua_pushinteger(lua, byteAt(lua, *bytes));
  } else if (const ValueList* list = self.list()) {
    // A key that is no number counts as 0 here and so gives nil.
    ScriptBinding::push(lua, item(*list, lua_tointeger(lua, 2)));
  } else if (const ValueMap* map = self.map()) {
    // Map keys are texts, so a number as key is looked up by its text.
    ScriptBinding::push(lua, map->get(ScriptBinding::read(lua, 2).text()));
  } else if (const auto* type = self.get<const Type*>()) {
    pushMember(lua, **type, nullptr, name);
  } else {
    const Value::Instance& instance = living(self, name);
    pushMember(lua, *instance.type, instance.pointer, name);
  }
  return 1;
}

int newIndex(lua_State* lua) {
  const Value& self = *valueAt(lua, 1);
  Value value = ScriptBinding::read(lua, 3);
  if (const auto* bytes = self.get<Value::Bytes>()) {
    // Only the low 8 bits are kept: 258 is stored as 2.
    byteAt(lua, *bytes) = static_cast<std::uint8_t>(luaL_checkinteger(lua, 3));
    return 0;
  }
  if (self.list() || self.map()) {
    // Within lists and maps a script's table is stored as its content, so that C++ code finds a
    // list or map there and not a handle.
    if (const auto table = referenceIn<ScriptTable>(value)) value = table->content();
    const std::string key = ScriptBinding::read(lua, 2).text();
    if (self.list()) {
      // The shared pointer is needed to change the list, since list() is read-only. Everyone who
      // holds the list sees the change.
      setItem(**self.get<Value::List>(), luaL_checkinteger(lua, 2), std::move(value));
    } else if (value.isNone()) {
      (*self.get<Value::Map>())->remove(key);
    } else {
      (**self.get<Value::Map>())[key] = std::move(value);
    }
    return 0;
  }
  const std::string name = textAt(lua, 2);
  if (const auto* type = self.get<const Type*>()) {
    setMember(**type, nullptr, name, value);
  } else {
    const Value::Instance& instance = living(self, name);
    setMember(*instance.type, instance.pointer, name, value);
  }
  return 0;
}

int length(lua_State* lua) {
  const Value& self = *valueAt(lua, 1);
  const auto* bytes = self.get<Value::Bytes>();
  if (!bytes && !self.list() && !self.map())
    throw std::invalid_argument("only lists and maps have a length");
  lua_pushinteger(lua, bytes         ? static_cast<lua_Integer>((*bytes)->size())
                       : self.list() ? static_cast<lua_Integer>(self.list()->size())
                                     : self.map()->size());
  return 1;
}

// The next key and value for `pairs`; the keys were listed when it began.
int nextPair(lua_State* lua) {
  // The first upvalue holds the listed keys, the second how many of them are done. The key that
  // Lua passes along is ignored.
  const ValueList& keys = *valueAt(lua, lua_upvalueindex(1))->list();
  lua_Integer place = lua_tointeger(lua, lua_upvalueindex(2));
  const Value& self = *valueAt(lua, 1);
  while (place < static_cast<lua_Integer>(keys.size())) {
    const Value& key = keys[place++];
    // After the increment place is the key's position counted from 1, which for a list is the key
    // itself: keys[0] is 1 and place is 1.
    const Value value = self.list() ? item(*self.list(), place) : self.map()->get(key.text());
    // Entries removed during the loop, or none in a list, are passed over. A nil key would end the
    // loop.
    if (value.isNone()) continue;
    lua_pushinteger(lua, place);
    lua_replace(lua, lua_upvalueindex(2));
    ScriptBinding::push(lua, key);
    ScriptBinding::push(lua, value);
    return 2;
  }
  return 0;
}

// Listing the keys beforehand lets the loop body add and remove entries without upsetting the
// walk. Entries added meanwhile are not visited.
int pairs(lua_State* lua) {
  const Value& self = *valueAt(lua, 1);
  ValueList keys;
  if (const ValueList* list = self.list()) {
    for (std::size_t i = 1; i <= list->size(); ++i) keys.emplace_back(static_cast<int>(i));
  } else if (const ValueMap* map = self.map()) {
    for (const auto& [key, value] : *map) keys.emplace_back(key);
  } else {
    throw std::invalid_argument("only lists and maps can be walked");
  }
  pushValue(lua, std::move(keys));
  lua_pushinteger(lua, 0);
  lua_pushcclosure(lua, ScriptState::guarded<nextPair>, 2);
  lua_pushvalue(lua, 1);
  return 2;
}

// Calling a class makes a record of it.
int create(lua_State* lua) {
  // All game values share this handler, so anything that is not a class is turned away here.
  const auto* called = valueAt(lua, 1)->get<const Type*>();
  if (!called) throw std::invalid_argument("only classes and functions can be called");
  const Type& type = **called;
  // Nodes, components and assets derive from Object and are refused; only records can be made this
  // way.
  const std::shared_ptr<void> made = type.is(typeOf<Object>()) ? nullptr : type.make();
  if (!made) throw std::invalid_argument(type.name + " cannot be made by scripts");
  if (lua_istable(lua, 2)) {
    const Value content = ScriptBinding::content(lua, 2);
    // Named entries of the table set the fields, as in Class{size = 3}. A plain list of items has
    // no names and sets nothing, and an unknown name or unsuitable value throws before the record
    // reaches the script.
    for (const auto& [name, value] : content.map() ? *content.map() : ValueMap())
      setMember(type, made.get(), name, value);
  }
  pushInstance(lua, {&type, made.get(), {}, made});
  return 1;
}

int equal(lua_State* lua) {
  // Lua asks only when both sides are userdata, but one may belong to another library and is null
  // here.
  const Value *a = valueAt(lua, 1), *b = valueAt(lua, 2);
  lua_pushboolean(lua, a && b && *a == *b);
  return 1;
}

int describe(lua_State* lua) {
  const Value& self = *valueAt(lua, 1);
  // Gives the raw bytes, zeros included, so tostring() is the way for scripts to get them as a
  // string.
  if (const auto* bytes = self.get<Value::Bytes>()) {
    lua_pushlstring(lua, reinterpret_cast<const char*>((*bytes)->data()), (*bytes)->size());
    return 1;
  }
  const auto* type = self.get<const Type*>();
  const std::string text = type ? (*type)->name : self.instance() ? self.text() : "destroyed";
  lua_pushlstring(lua, text.data(), text.size());
  return 1;
}

int letGo(lua_State* lua) {
  // Lua frees the memory itself but knows nothing of C++ destructors; without this call, shared
  // lists and records would never be released.
  valueAt(lua, 1)->~Value();
  return 0;
}

// Names

int indexScope(lua_State* lua) {
  const std::string scope = textAt(lua, lua_upvalueindex(1));
  // The prefix ends in a dot, so for the scope "Inv." the member Equipment is looked up as
  // Inv.Equipment.
  pushNamed(lua, scope + textAt(lua, 2));
  lua_pushvalue(lua, 2);
  lua_pushvalue(lua, -2);
  // Raw, and into the scope's own table, so that Lua finds the member there next time without
  // coming here. An unknown name stores nil, which is no entry, and is looked up again.
  lua_rawset(lua, 1);  // asked for once
  return 1;
}

// A table whose members are the classes, enumerations and further scopes of these names.
void pushScope(lua_State* lua, const std::string& prefix) {
  lua_newtable(lua);
  lua_newtable(lua);
  lua_pushlstring(lua, prefix.data(), prefix.size());
  lua_pushcclosure(lua, ScriptState::guarded<indexScope>, 1);
  lua_setfield(lua, -2, "__index");
  lua_setmetatable(lua, -2);
}

// A class takes precedence over a scope of the same name; names within it are then reached through
// pushMember. An enumeration becomes a plain table from names to integers, so scripts pass its
// members as numbers.
void pushNamed(lua_State* lua, const std::string& name) {
  if (const Type* type = Type::find(name)) {
    pushValue(lua, type);
  } else if (const EnumType* known = EnumType::find(name)) {
    lua_newtable(lua);
    for (const EnumType::Member& member : known->members) {
      lua_pushinteger(lua, member.value);
      lua_setfield(lua, -2, member.name.c_str());
    }
  } else if (Type::isScope(name)) {
    pushScope(lua, name + ".");
  } else {
    lua_pushnil(lua);
  }
}

// Functions of the host

int gone(lua_State* lua) {
  // True for nil, a missing argument and a destroyed object. Numbers, texts and lists are never
  // gone.
  const Value* value = valueAt(lua, 1);
  lua_pushboolean(lua, lua_isnoneornil(lua, 1) ||
                           (value && value->get<Value::Instance>() && !value->instance()));
  return 1;
}

int print(lua_State* lua) {
  std::string line;
  for (int i = 1; i <= lua_gettop(lua); ++i) {
    // luaL_tolstring respects __tostring and leaves its string on the stack, hence the pop after
    // each argument.
    line += (i > 1 ? "\t" : "") + std::string(luaL_tolstring(lua, i, nullptr));
    lua_pop(lua, 1);
  }
  Log::info("{}", line);
  return 0;
}

// Each module runs once; what it gives is kept.
int require(lua_State* lua) {
  std::string name = luaL_checkstring(lua, 1);
  lua_settop(lua, 1);
  // Results are kept under the module's name in a table that only this closure holds.
  if (lua_getfield(lua, lua_upvalueindex(1), name.c_str()) != LUA_TNIL) return 1;
  const ScriptVm::Loader& loader = ScriptState::of(lua).loader;
  const std::optional<std::string> text = loader ? loader(name) : std::nullopt;
  if (!text) throw std::invalid_argument("there is no module " + name);
  // The "=" makes Lua show the name as it is in error messages, and "t" accepts source text but no
  // precompiled chunks.
  if (luaL_loadbufferx(lua, text->data(), text->size(), ("=" + name).c_str(), "t") != LUA_OK)
    return lua_error(lua);
  lua_pushvalue(lua, 1);
  // The module receives its name as argument. If it fails, the error passes through and nothing is
  // kept, so the next require runs it again.
  lua_call(lua, 1, 1);
  // A module that gives nothing counts as true, because nil could not be kept and the module would
  // run again.
  if (lua_isnil(lua, -1)) lua_pushboolean(lua, true);
  lua_pushvalue(lua, 1);
  lua_pushvalue(lua, -2);
  lua_settable(lua, lua_upvalueindex(1));
  return 1;
}

}  // namespace

void ScriptBinding::install(lua_State* lua) {
  luaL_newmetatable(lua, valueKind);
  const luaL_Reg members[] = {{"__index", ScriptState::guarded<index>},
                              {"__newindex", ScriptState::guarded<newIndex>},
                              {"__call", ScriptState::guarded<create>},
                              {"__len", ScriptState::guarded<length>},
                              {"__pairs", ScriptState::guarded<pairs>},
                              {"__eq", equal},
                              {"__tostring", ScriptState::guarded<describe>},
                              {"__gc", letGo},
                              {nullptr, nullptr}};
  luaL_setfuncs(lua, members, 0);
  // getmetatable() gives this false to scripts, and setmetatable() refuses the value.
  lua_pushboolean(lua, false);
  lua_setfield(lua, -2, "__metatable");  // out of the scripts' reach

  lua_newtable(lua);  // known objects, which this alone does not keep
  lua_newtable(lua);
  // Weak values: an entry goes once no script holds the userdata. Lua clears it before running
  // __gc, so pushInstance never finds a Value that was already destroyed.
  lua_pushliteral(lua, "v");
  lua_setfield(lua, -2, "__mode");
  lua_setmetatable(lua, -2);
  lua_setfield(lua, LUA_REGISTRYINDEX, knownObjects);

  pushScope(lua, "");
  lua_setglobal(lua, "game");
  lua_register(lua, "gone", gone);
  lua_register(lua, "print", ScriptState::guarded<print>);
  lua_newtable(lua);
  lua_pushcclosure(lua, ScriptState::guarded<require>, 1);
  lua_setglobal(lua, "require");
}

// Leaves exactly one item on the stack. Tables and functions that came from scripts return as
// themselves and are tested before other instances, which would be wrapped as userdata.
void ScriptBinding::push(lua_State* lua, const Value& value) {
  luaL_checkstack(lua, 5, "a value within too many others");
  if (const auto* boolean = value.get<bool>()) {
    lua_pushboolean(lua, *boolean);
  } else if (const auto* whole = value.get<int>()) {
    lua_pushinteger(lua, *whole);
  } else if (const auto* large = value.get<std::int64_t>()) {
    lua_pushinteger(lua, *large);
  } else if (const auto* single = value.get<float>()) {
    lua_pushnumber(lua, *single);
  } else if (const auto* number = value.get<double>()) {
    lua_pushnumber(lua, *number);
  } else if (const auto* text = value.get<std::string>()) {
    lua_pushlstring(lua, text->data(), text->size());
  } else if (const auto* call = value.get<Value::Call>(); call && *call) {
    pushValue(lua, value);
    lua_pushcclosure(lua, ScriptState::guarded<callCallback>, 1);
  } else if (const ScriptReference* reference = referenceIn<ScriptTable>(value).get()) {
    // The pointer outlives the temporary it was taken from, because the value still holds the
    // record.
    reference->push(lua);
  } else if (const ScriptReference* reference = referenceIn<ScriptFunction>(value).get()) {
    reference->push(lua);
  } else if (const Value::Instance* instance = value.instance()) {
    pushInstance(lua, *instance);
  } else if (value.isNone() || value.get<Value::Instance>() || value.get<Value::Call>()) {
    // Destroyed objects and empty callbacks also become nil.
    lua_pushnil(lua);
  } else {
    // Lists, maps, bytes and classes are wrapped, not converted; a script that changes the list
    // changes the shared one.
    pushValue(lua, value);
  }
}

// Unlike push, this builds new Lua tables at every level, so changes by the script do not reach
// the original. A value that is neither list nor map gives an empty table.
void ScriptBinding::pushTable(lua_State* lua, const Value& value) {
  luaL_checkstack(lua, 5, "a value within too many others");
  const auto pushItem = [&](const Value& item) {
    item.list() || item.map() ? pushTable(lua, item) : push(lua, item);
  };
  lua_newtable(lua);
  for (lua_Integer i = 1; value.list() && i <= std::ssize(*value.list()); ++i) {
    pushItem((*value.list())[i - 1]);
    lua_rawseti(lua, -2, i);
  }
  if (!value.map()) return;
  for (const auto& [key, item] : *value.map()) {
    lua_pushlstring(lua, key.data(), key.size());
    pushItem(item);
    lua_rawset(lua, -3);
  }
}

// Tables and functions are read as references to the script's own ones, not copied. Nil, a missing
// argument and types without a counterpart give none.
Value ScriptBinding::read(lua_State* lua, int index) {
  switch (lua_type(lua, index)) {
    case LUA_TBOOLEAN:
      return lua_toboolean(lua, index) != 0;
    case LUA_TNUMBER: {
      if (!lua_isinteger(lua, index)) return lua_tonumber(lua, index);
      const std::int64_t whole = lua_tointeger(lua, index);
      // Integers of Lua have 64 bits and become int where they fit: 7 is read as int, 3000000000
      // as std::int64_t.
      return whole == static_cast<int>(whole) ? Value(static_cast<int>(whole)) : Value(whole);
    }
    case LUA_TSTRING:
      return textAt(lua, index);
    case LUA_TTABLE:
      return Value::from(ScriptState::of(lua).reference<ScriptTable>(lua, index));
    case LUA_TFUNCTION:
      return Value::from(ScriptState::of(lua).reference<ScriptFunction>(lua, index));
    case LUA_TUSERDATA:
      return *valueAt(lua, index);
    default:
      return {};
  }
}

Value ScriptBinding::content(lua_State* lua, int index, int depth) {
  // A table that contains itself would otherwise be followed without end.
  if (depth > 50) throw std::invalid_argument("the table lies within itself");
  luaL_checkstack(lua, 5, "a table within too many others");
  // A relative index such as -1 would point elsewhere after the pushes below.
  const int table = lua_absindex(lua, index);
  const auto item = [&] {
    return lua_istable(lua, -1) ? content(lua, -1, depth + 1) : read(lua, -1);
  };
  ValueMap map;
  for (lua_pushnil(lua); lua_next(lua, table); lua_pop(lua, 1)) {
    // The key must stay as it is for lua_next. Read does not convert a number in place, as
    // lua_tolstring would.
    const Value key = read(lua, -2);
    map[key.text()] = item();
  }
  const auto count = static_cast<int>(lua_rawlen(lua, table));
  // It is a list when its length accounts for all entries: {10, 20} has length 2 and 2 entries,
  // while {10, x = 5} has length 1 and 2 entries and stays a map with the keys "1" and "x". An
  // empty table gives an empty list.
  if (count != map.size()) return map;
  ValueList list;
  // Items are fetched by their number as text, since lua_next promises no order.
  for (int i = 1; i <= count; ++i) list.push_back(map.get(std::to_string(i)));
  return list;
}
