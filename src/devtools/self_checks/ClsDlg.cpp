/*
 * Describes small classes for the script bridge and times JSON readers on one text. Go is static,
 * so the class named in the call decides which one runs, while Say is virtual and the overrides
 * call their base first. TestJson writes 5000 random records once, reads the text with two
 * readers, and hands the tree that RuntimeJSON made to the mapper.
 */
#include "devtools/self_checks/ClsDlg.h"

#include <chrono>

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "devtools/self_checks/People.h"
#include "devtools/self_checks/TestJson.h"
#include "engine/lang/Random.h"
#include "engine/store/RecordText.h"
#include "game/objects/QELObjectID.h"

using ZVTools::ZVGdb;

namespace SkrelFramework {

DESCRIBE(AA) {
  STATICS(inst);
  FUNCTIONS(Go, Say);
}

void AA::Go() { ZVGdb::E("AA Go"); }

void AA::Say() { ZVGdb::E("AA Say"); }

DESCRIBE(BB, AA) { FUNCTIONS(Go, Say); }

void BB::Go() { ZVGdb::E("BB Go"); }

void BB::Say() {
  AA::Say();
  ZVGdb::E("BB Say");
}

DESCRIBE(CC, BB) { FUNCTIONS(Say); }

// Calling it logs "AA Say", "BB Say" and "CC Say", in that order.
void CC::Say() {
  BB::Say();
  ZVGdb::E("CC Say");
}

// The overloads are told apart by their signatures, since the bare name would be ambiguous. The
// private one that takes a text is not described.
DESCRIBE(ClsDlg) {
  FUNCTION(SayHello, void());
  FUNCTION(SayHello, void(int));
  FUNCTIONS(TestJson);
}

void ClsDlg::SayHello() { ZVGdb::L("hello!"); }

void ClsDlg::SayHello(int num) { ZVGdb::L(fmt::format("hello! num = {}", num)); }

void ClsDlg::SayHello(const std::string& msg) { ZVGdb::L("hello! msg = " + msg); }

namespace {

// The clocks of the game stand still within a frame.
template <class F>
void logTime(const std::string& label, F&& work) {
  // The steady clock never goes back, so a change of the system time cannot distort the
  // difference. The result is in seconds: 250 milliseconds give 0.25.
  const auto start = std::chrono::steady_clock::now();
  work();
  const std::chrono::duration<float> taken = std::chrono::steady_clock::now() - start;
  ZVGdb::E(label + "=" + text::shown(taken.count()));
}

TestJsonEx manyRecords() {
  TestJsonEx all{std::make_shared<std::vector<TestJson>>(5000)};
  for (TestJson& one : *all.jsons) {
    one.age = Random::below(1, 2000);
    // The age also ends the name, so age 37 gives "Julia37".
    one.name = ZVTest::sampleName + std::to_string(one.age);
    one.aid = HID_Anthony;
  }
  return all;
}

}  // namespace

void ClsDlg::TestJson() {
  TestJsonEx written = manyRecords();
  const std::string text = record::write(written);
  logTime("RecordText", [&] {
    TestJsonEx read;
    record::read(text, read);
  });
  // Declared outside the timed work because the mapper needs it next. The mapper's time therefore
  // leaves out the parsing; add the RuntimeJSON time before comparing it with RecordText.
  JsonValue decoded;
  logTime("RuntimeJSON", [&] { decoded = VqJson::RuntimeJSON::jsonDecode(text); });
  logTime("JsonDataReflector", [&] {
    VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<TestJsonEx>(decoded);
  });
  const auto numbers = std::make_shared<ClsNum>();
  record::read(R"({"nums":[1, 2, 3, 4, 5]})", *numbers);
  ZVGdb::E(numbers);
}

}  // namespace SkrelFramework
