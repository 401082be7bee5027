/*
 * Logs the results of trying bindable values, a static event and the JSON mapping of records.
 * TestValues() takes type names apart as text, then changes a score and triggers an event whose
 * handlers log. TestJsonBindDatas() first fills a small record by hand through NewInst(), then
 * sends a player through JsonDataReflector and back. It compares the texts, and the outcome is
 * only logged.
 */
#include "devtools/self_checks/ZVFrameworkTest.h"

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/json/ServerNameAttribute.h"
#include "core/logs/ZVGdb.h"
#include "game/objects/JsonTypesManager.h"

using namespace ZVFramework;
using VqJson::JsonDataReflector;
using VqJson::RuntimeJSON;
using ZVTools::ZVGdb;

namespace ZVTest {

DESCRIBE(ZVFrameworkTest) { FUNCTIONS(TestValues, TestJsonBindDatas); }

// Values and events

static Static<ZVIntProperty> sScore;

void ZVFrameworkTest::OnScoreChanged(int score) {
  ZVGdb::E(fmt::format("OnScoreChanged={}", score));
}

void ZVFrameworkTest::OnStartClick() { ZVGdb::E("OnStartClick..."); }

void ZVFrameworkTest::TestValues() {
  const auto nameOf = [](std::string_view name) { return text::replace(name, "::", "."); };
  // Cuts at the first '<'. A name without one comes back whole, because find() then gives npos,
  // and this is what the IsGenericType line relies on.
  const auto templateOf = [](const std::string& name) { return name.substr(0, name.find('<')); };
  const std::string type = templateOf(nameOf(typeName<ZVBindableProperty<std::string>>()));
  const std::string ofInt = nameOf(typeName<ZVBindableProperty<int>>());
  ZVGdb::E("tp=" + type);
  ZVGdb::E("subTp=" + ofInt);
  PlayerInfo();  // makes bindable values from plain ones
  ZVGdb::E("subTp=" + ofInt);
  ZVGdb::E("IsGenericType=" + text::boolean(ofInt != templateOf(ofInt)));
  ZVGdb::E("GetGenericTypeDefinition=" + templateOf(ofInt));
  ZVGdb::E("isBaseType=" + text::boolean(templateOf(ofInt) == type));
  // Skips the template name and its '<', then leaves out both brackets from the length. For a name
  // like "T<int>" the template name has 1 character and the whole 6, so substr(2, 3) gives "int".
  ZVGdb::E("args=" + ofInt.substr(type.size() + 1, ofInt.size() - type.size() - 2));

  // Copies of one callback are equal, and an equal one is not subscribed twice.
  static const Delegate<void(int)> onScore(Owner::always(), OnScoreChanged);
  sScore->Subscribe(onScore);
  // Two steps up and one down, so one run leaves the score 1 higher than it found it.
  for (const int change : {1, 1, -1}) sScore->Value(sScore->Value() + change);
  // Registered before the trigger, so that the handler is in place when the event fires.
  GameStartEvent::Register({Owner::always(), OnStartClick});
  GameStartEvent::Trigger();
}

// Records

#define PLAYER_FIELDS \
  isOn, isAdult, age, score, info, results, factors, summarys, averages, cInt, cFlt, ccInt, ccFlt

// The described names double as JSON keys: NewInst() looks up each field in the map by its name.
DESCRIBE(ZVFrameworkTest::JsonBindData) { FIELDS(name, gold, food, age); }
DESCRIBE(ZVFrameworkTest::PlayerInfo) { FIELDS(PLAYER_FIELDS); }
DESCRIBE(ZVFrameworkTest::CIntPlayerInfo) { FIELDS(PLAYER_FIELDS); }
DESCRIBE(ZVFrameworkTest::CCIntPlayerInfo) { FIELDS(PLAYER_FIELDS); }
DESCRIBE(ZVFrameworkTest::CFloatPlayerInfo) { FIELDS(PLAYER_FIELDS); }
DESCRIBE(ZVFrameworkTest::CCFloatPlayerInfo) {
  FIELDS(abc, pid, PLAYER_FIELDS);
  MARK(abc, VqJson::IgnoreFieldAttribute{});
  MARK(pid, VqJson::IgnoreFieldAttribute{});
}

// Overwrites each single value but only the first entry of each list, so one record shows both
// changed and default entries. With E as int, results becomes 111, 150, 160, 170.
template <class P, class E>
void ZVFrameworkTest::PlayerValues<P, E>::ChangedValues() {
  const auto changed = [](int value) {
    // Floats get a fraction, 111 becoming 111.5, so a mapping that cut them to whole numbers would
    // show in the text.
    if constexpr (std::is_same_v<E, float>)
      return static_cast<float>(value) + 0.5f;
    else
      return E(value);
  };
  isOn = true;
  isAdult = true;
  age = 21;
  score = 99;
  info = "abc";
  results[0] = changed(111);
  factors[0] = changed(222);
  summarys[0][0] = changed(333);
  averages[0][0] = changed(555);
  cInt = 22;
  cFlt = 20.5f;
  ccInt = 32;
  ccFlt = 30.5f;
}

// The cast to P makes the mapper see the derived record with its own description. It is valid only
// while each form passes itself as P. A result that is not a map gives the text "null".
template <class P, class E>
std::string ZVFrameworkTest::PlayerValues<P, E>::ToJson() const {
  const JsonValue map =
      JsonDataReflector::Instance()->getJsonDataFromObject(static_cast<const P&>(*this));
  return map.map() ? RuntimeJSON::jsonEncode(map) : "null";
}

// Builds a PlayerInfo whatever P is, so text from any form ends in the one with bindable lists.
template <class P, class E>
std::shared_ptr<ZVFrameworkTest::PlayerInfo> ZVFrameworkTest::PlayerValues<P, E>::FromJson(
    const std::string& text) {
  return JsonDataReflector::Instance()->getCustomObjectFromJsonData<PlayerInfo>(
      RuntimeJSON::jsonDecode(text));
}

// The member templates are defined in this file, so other files can link only to the forms
// instantiated here. A new form needs its own line.
template struct ZVFrameworkTest::PlayerValues<ZVFrameworkTest::PlayerInfo, ZVIntProperty>;
template struct ZVFrameworkTest::PlayerValues<ZVFrameworkTest::CIntPlayerInfo, int>;
template struct ZVFrameworkTest::PlayerValues<ZVFrameworkTest::CCIntPlayerInfo, int>;
template struct ZVFrameworkTest::PlayerValues<ZVFrameworkTest::CFloatPlayerInfo, float>;
template struct ZVFrameworkTest::PlayerValues<ZVFrameworkTest::CCFloatPlayerInfo, float>;

void ZVFrameworkTest::TestJsonBindDatas() {
  const std::string sample = R"({"name":"Julia", "gold":100, "food":200, "age":20})";
  ZVGdb::E(sample);
  NewInst(&typeOf<JsonBindData>(), RuntimeJSON::jsonDecode(sample).map());

  VqJson::JsonTypesManager::InitCustomParsers();
  CIntPlayerInfo player;
  player.ChangedValues();
  const std::string jstr1 = player.ToJson();
  ZVGdb::E("JsonDataReflector1=" + jstr1);
  // Takes the same two steps as ToJson(), but keeps the map so that a player can be built back
  // from it.
  const JsonValue map = JsonDataReflector::Instance()->getJsonDataFromObject(player);
  const std::string jstr2 = RuntimeJSON::jsonEncode(map);
  ZVGdb::E("JsonDataReflector2=" + jstr2);
  const std::string jstr3 =
      JsonDataReflector::Instance()->getCustomObjectFromJsonData<CIntPlayerInfo>(map)->ToJson();
  ZVGdb::E("JsonDataReflector3=" + jstr3);
  // Equal when mapping the same player twice gives the same text.
  ZVGdb::E("jstr1==jstr2 =>" + text::boolean(jstr1 == jstr2));
  // Equal when nothing was lost or altered on the way into a map and back into a player.
  ZVGdb::E("jstr1==jstr3 =>" + text::boolean(jstr1 == jstr3));
}

// Fills whole numbers and texts that are bindable, and only these.
std::shared_ptr<void> ZVFrameworkTest::NewInst(const Type* type, const JsonMap* map) {
  // Without a type or a map there is nothing to build, and the caller gets null.
  if (!type || !map) return nullptr;
  const std::shared_ptr<void> made = type->make();
  for (const Field& field : type->fields) {
    const JsonValue* const value = map->find(field.name);
    // A field whose key is absent keeps its default.
    if (!value) continue;
    // The field is reached through an untyped pointer, so the type check must come before the
    // cast. For the sample, name, gold and food are set to Julia, 100 and 200, while age is a
    // plain int and stays 0.
    if (field.type == valueTypeOf<ZVIntProperty>()) {
      int number = 0;
      text::parse(value->text(), number);
      static_cast<ZVIntProperty*>(field.in(made.get()))->Value(number);
    } else if (field.type == valueTypeOf<ZVStringProperty>()) {
      static_cast<ZVStringProperty*>(field.in(made.get()))->Value(value->text());
    }
  }
  return made;
}

}  // namespace ZVTest
