/*
 * Checks how Lua scripts reach described C++ types and how the virtual machine contains their
 * mistakes. The DESCRIBE blocks publish Item, Shop and Metal under game.scripts, and run()
 * executes a snippet against the one shared Shop and gives back its first value or its error as
 * text. Lists of snippets with expected texts cover conversions, overloads, error places and
 * limits. The later tests hold script tables, functions, bytes and nodes from C++ while scripts
 * change them, then load modules and let a script table drive a component over several frames.
 */
#include <gtest/gtest.h>

#include "engine/object/Scene.h"
#include "engine/script/ScriptComponent.h"
#include "engine/script/ScriptVm.h"
#include "engine/time/FrameLoop.h"
#include "tests/engine/store/Logged.h"

namespace scripts {

// Iron does not follow Gold by one, so the cases that expect 5 show that the declared value
// crosses over and not the position in MEMBERS.
enum class Metal { Gold, Iron = 5 };

// Scripts either hand it over as a plain table, as in shop:take({code = 'bow'}), or make one with
// game.scripts.Item().
struct Item {
  std::string code;
  int count = 1;
  Vec3 place;
  Metal metal = Metal::Gold;
  DESCRIBED(Item)
};

struct Shop {
  struct Tab;
  // SetUp does not put this back, because assigning a new Shop leaves statics alone: the 3 that a
  // script writes here stays for the rest of the process.
  static inline int opened = 0;
  static constexpr int maximum = 9;
  int level_ = 1;
  std::vector<Item> items;
  std::shared_ptr<Item> best;
  std::shared_ptr<std::vector<std::uint8_t>> bytes;
  std::shared_ptr<ScriptTable> table;
  Delegate<int(int, const std::string&)> onBuy;
  int level() const { return level_; }
  void level(int value) { level_ = value; }
  const Item* unused = nullptr;

  // Each overload with one argument starts its result with another word, so the text tells which
  // one the script's argument was matched to: 3 gives "int 3" and {4, 5, 6} gives "list 3".
  std::string take(int number) { return "int " + std::to_string(number); }
  std::string take(const std::string& text) { return "text " + text; }
  std::string take(const std::vector<int>& list) { return "list " + std::to_string(list.size()); }
  std::string take(const Item& item) { return "item " + item.code; }
  // Calls back into the script with 5, so a function that doubles its argument gives "x10". A nil
  // from the script arrives as a null pointer and takes the other branch.
  std::string take(const std::string& text, const std::shared_ptr<ScriptFunction>& function) {
    return text + (function ? function->call({5}).first().text() : " alone");
  }
  void fail() { throw std::runtime_error("out of stock"); }
  // Changes the caller's buffer in place, which lets the test see that script and C++ share the
  // same bytes. The size must not exceed the length of the data.
  void scramble(const std::shared_ptr<std::vector<std::uint8_t>>& data, int size) {
    for (int i = 0; i < size; ++i) (*data)[i] ^= 0xFF;
  }
  bool has(const Node& node, const Type& type) const { return node.get(type) != nullptr; }
  // Made on first use and kept until the process ends, so snippets and C++ checks look at the same
  // object.
  static std::shared_ptr<Shop> Instance() {
    static const auto shop = std::make_shared<Shop>();
    return shop;
  }
  DESCRIBED(Shop)
};

}  // namespace scripts

DESCRIBE_ENUM(scripts::Metal) { MEMBERS(Gold, Iron); }
DESCRIBE(scripts::Item) { FIELDS(code, count, place, metal); }
DESCRIBE(scripts::Shop) {
  FIELDS(items, best, bytes, table, onBuy);
  STATICS(opened);
  CONSTANTS(maximum);
  PROPERTIES(level);
  FUNCTION(take, std::string(int));
  FUNCTION(take, std::string(const std::string&));
  FUNCTION(take, std::string(const std::vector<int>&));
  FUNCTION(take, std::string(const scripts::Item&));
  FUNCTION(take, std::string(const std::string&, const std::shared_ptr<ScriptFunction>&));
  FUNCTIONS(fail, scramble, has, Instance);
}

using scripts::Shop;

class Scripting : public testing::Test {
 protected:
  // Assigns into the existing object, so the pointer handed out by Instance() stays the same while
  // its members return to their defaults before each test.
  void SetUp() override { *Shop::Instance() = Shop(); }
  // What the script gives, or its error.
  std::string run(const std::string& text) {
    const ScriptResult result = vm.run("local shop = game.scripts.Shop.Instance() " + text, "Test");
    // A nil result has an empty text, which is why shop.nothing is expected to give "".
    return result.ok() ? result.first().text() : result.error;
  }
  ScriptVm vm;
};

// The cases run in order on one shop and one machine, so earlier assignments remain. The third
// from the bottom of the first group reads 3 + 9 = 12, and the items case joins a count of 2, a
// float 2.0 and the enum value 5 into "22.05".
TEST_F(Scripting, ReachesWhatIsDescribed) {
  const std::pair<const char*, const char*> cases[] = {
      {"shop.level = shop.level + 4 return shop.level", "5"},
      {"game.scripts.Shop.opened = 3 return game.scripts.Shop.opened + shop.maximum", "12"},
      {"return game.scripts.Metal.Iron", "5"},
      {"return game['scripts.Item']{code = 'axe', count = 2}.code", "axe"},
      {"shop.items = {{code = 'a'}, {code = 'b', place = {y = 2}, metal = 'Iron'}} "
       "return #shop.items .. shop.items[2].place.y .. shop.items[2].metal",
       "22.05"},
      {"shop.best = game.scripts.Item() shop.best.count = 8 return shop.best.count", "8"},
      {"shop.best = nil return shop.best == nil", "True"},
      {"return shop == game.scripts.Shop.Instance() and ({[shop] = 'same'})[shop]", "same"},
      {"return shop.nothing", ""},
      {"return shop:take(3)", "int 3"},
      {"return shop:take('x')", "text x"},
      {"return shop:take({4, 5, 6})", "list 3"},
      {"return shop:take({code = 'bow'})", "item bow"},
      {"return shop:take('x', function(n) return n * 2 end)", "x10"},
      {"return shop:take('x', nil)", "x alone"},
      {"shop.onBuy = function(n, text) return n + #text end return shop.onBuy(2, 'abc')", "5"},
      {"return shop:has(game.Node.create('N'), game.Component)", "False"},
      {"shop.table = {7} return shop.table[1]", "7"},
      {"return tostring(io) .. tostring(os) .. tostring(debug) .. tostring(dofile)",
       "nilnilnilnil"},
  };
  for (const auto& [text, expected] : cases) EXPECT_EQ(run(text), expected) << text;
  // The script function stored in the delegate outlives the run that made it: 1 plus the length of
  // "ab" is 3.
  EXPECT_EQ(Shop::Instance()->onBuy(1, "ab"), 3);
}

TEST_F(Scripting, ErrorsAreValuesWithTheirPlace) {
  const std::pair<const char*, const char*> cases[] = {
      {"\n\n error('bad')", "Test:3: bad"},
      {"\n error({})", "Test:2: table: "},
      {"\n\n x = = 1", "Test:3: unexpected symbol near '='"},
      {"\n shop:fail()", "Test:2: out of stock"},
      {"shop.levle = 1", "Test:1: scripts.Shop has no field levle"},
      {"shop.level = {}", "Test:1: scripts.Shop.level does not take this value"},
      {"shop:take(1, 2, 3)", "Test:1: scripts.Shop.take does not take these 3 arguments"},
      {"shop.take(1)", "Test:1: take needs its object: write object:take()"},
      {"game.Node()", "Test:1: Node cannot be made by scripts"},
      {"require('Nowhere')", "Test:1: there is no module Nowhere"},
      {"return load('\\27Lua')()", "Test:1: attempt to call a nil value"},
      {"setmetatable({}, {__gc = print})", "Test:1: scripts have no finalizers"},
      {"local function f() return f() .. 'x' end f()", "Test:1: stack overflow"},
      {"shop.onBuy = function() error('deep') end shop.onBuy(1, '')", "Test:1: deep"},
  };
  for (const auto& [text, expected] : cases) {
    // Only the start is compared, since the rest may vary, as the address does that Lua prints
    // after "table: ".
    EXPECT_EQ(run(text).substr(0, std::strlen(expected)), expected) << text;
  }
  // The same machine still works after every failure above, the stack overflow included.
  EXPECT_EQ(run("return 1"), "1");
}

TEST_F(Scripting, CannotHangTheGameNorTakeAllMemory) {
  const std::pair<const char*, const char*> cases[] = {
      {"while true do end", "the script runs on without end"},
      {"while true do pcall(function() while true do end end) end", "without end"},
      {"while true do coroutine.wrap(function() pcall(function() while true do end end) end)() end",
       "without end"},
      {"local t = {} while true do t[#t + 1] = ('x'):rep(1000) .. #t end", "not enough memory"},
      {"return #('x'):rep(1 << 27)", "not enough memory"},
      {"local function f() shop.onBuy = f shop.onBuy(1, '') end f()", "overflow"},
  };
  for (const auto& [text, expected] : cases) {
    // Each case gets its own machine with tight limits, so that it ends soon and one case's
    // garbage cannot tip the next over. A single rep(1 << 27) asks for 134,217,728 characters at
    // once.
    ScriptVm small({2'000'000, 4 << 20});
    const ScriptResult result =
        small.run("local shop = game.scripts.Shop.Instance() " + std::string(text), "Test");
    // The pcall cases matter most here: a script that catches the error and loops again, even
    // inside a coroutine, must still be ended from outside.
    EXPECT_NE(result.error.find(expected), std::string::npos) << text << " gave " << result.error;
    EXPECT_EQ(result.error.substr(0, 5), "Test:") << result.error;
    // Reaching a limit ends the run and not the machine, which must answer the next script.
    EXPECT_EQ(small.run("return 1", "Test").first(), Value(1));
  }
}

TEST_F(Scripting, ReferencesEndWithTheirOwner) {
  auto other = std::make_unique<ScriptVm>();
  other->run("function double(x) return 2 * x end list = {1, {2, 3}, name = {a = 8}}", "Test");
  const auto list = other->globals()->table("list");
  const auto function = other->globals()->function("double");
  // Asking twice for the same table gives equal references, so they can be compared from C++.
  EXPECT_EQ(list, other->globals()->table("list"));
  EXPECT_EQ(function->call({4}).first(), Value(8));
  EXPECT_EQ(list->table("name")->get("a"), Value(8));
  // content() copies the inner {2, 3} out as values, and table() builds a new script table of two
  // entries from them.
  EXPECT_EQ(other->table(list->table(2)->content())->size(), 2);

  const auto kept = std::make_shared<scripts::Item>();
  other->globals()->set("kept", kept);
  // One count is held here and one by the script's global.
  EXPECT_EQ(kept.use_count(), 2);
  const std::size_t before = other->memory();
  // The returned reference is dropped at once, so each table of 100 values is garbage as soon as
  // it is made. The ticks that follow give the machine time to collect it.
  for (int i = 0; i < 1000; ++i) other->table(ValueList(100, 1.5));
  for (int i = 0; i < 100; ++i) other->tick();
  EXPECT_LT(other->memory(), before + 100'000);
  // Ending the machine releases the object held by its global, and the count falls back to 1.
  // References that outlive it must give nothing instead of reaching into freed state.
  other.reset();
  EXPECT_EQ(kept.use_count(), 1);
  EXPECT_TRUE(function->call({4}).values.empty());
  EXPECT_TRUE(list->get(1).isNone());
}

TEST_F(Scripting, BytesAndMapsAndDestroyedObjects) {
  const auto bytes = std::make_shared<std::vector<std::uint8_t>>(3, 'a');
  vm.globals()->set("bytes", bytes);
  vm.globals()->set("map", ValueMap{{"list", ValueList{1, ValueMap{{"a", 8}}}}});
  // Two bytes are flipped, 'a' or 0x61 becoming 0x9E, then script index 2, which is index 1 in
  // C++, is set to 'A'. With the length in front this reads 3, 0x9E, A, a. The expected literal is
  // split because "\x9EA" would take the A as another hex digit.
  EXPECT_EQ(run("shop:scramble(bytes, 2) bytes[2] = 65 return #bytes .. tostring(bytes)"),
            "3\x9E"
            "Aa");
  EXPECT_EQ((*bytes)[1], 65);
  // Setting a key to nil removes it, so the second loop finds only "list". The keys 1, 2, 3, then
  // "list" and the length 3 make "123list3".
  EXPECT_EQ(run("map.list[2].a = 9 map.list[3] = {5, 6} map.gone = 1 map.gone = nil "
                "local all = '' for key, item in pairs(map.list) do all = all .. key end "
                "for key in pairs(map) do all = all .. key end return all .. #map.list"),
            "123list3");
  const ValueMap& map = *vm.globals()->get("map").map();
  EXPECT_EQ(map.get("list").list()->at(1).map()->get("a"), Value(9));
  EXPECT_EQ(map.get("list").list()->at(2).list()->at(1), Value(6));

  Node* const node = Node::create("Box");
  vm.globals()->set("node", node);
  EXPECT_EQ(run("node.name = 'Chest' return gone(nil) and not gone(node) and node.name"), "Chest");
  // The script's global still refers to the node afterwards: gone() reports it, and reading a
  // field raises an error with its place.
  node->destroy();
  EXPECT_EQ(run("return gone(node)"), "True");
  EXPECT_EQ(run("return node.name"), "Test:1: name: the object is destroyed");
}

TEST_F(Scripting, ModulesRunOnce) {
  // The loader gets the name by reference and may replace it; the new name is the one that errors
  // show. Returning nullopt says that there is no such module.
  vm.loader([](std::string& name) -> std::optional<std::string> {
    if (name != "Util.Counter") return std::nullopt;
    name = "Util/Counter";
    return "count = (count or 0) + 1\nreturn {fail = function() error('bad') end}";
  });
  // The module's first line adds 1 to a global, so a second execution would give 2.
  EXPECT_EQ(run("require('Util.Counter') require('Util.Counter') return count"), "1");
  EXPECT_EQ(run("require('Util.Counter').fail()"), "Util/Counter:2: bad");
}

TEST_F(Scripting, ATableDrivesAComponent) {
  const Provoked errors({"odd"});
  vm.run(R"(
    calls = ''
    screen = {}
    function screen:OnCreate(component) calls = calls .. 'create ' .. component:node().name end
    function screen:LuaStart() calls = calls .. ' start' end
    function screen:LuaUpdate() calls = calls .. ' update' error('odd') end
    function screen:LuaOnDestroy() calls = calls .. ' destroy' end)",
         "Screen");
  Node* const node = Node::create("Panel");
  // The table must exist before it is handed over, so the script runs first. The component then
  // calls the table's functions by name, with OnCreate first and the node already known to it.
  node->add<ScriptComponent>()->drive(vm.globals()->table("screen"));
  FrameLoop::frame(0.01);
  FrameLoop::frame(0.01);
  node->destroy();
  FrameLoop::frame(0.01);
  // Although LuaUpdate raises an error, LuaOnDestroy is still called once the node is destroyed.
  EXPECT_EQ(vm.globals()->text("calls"), "create Panel start update destroy");
}
