/*
 * Binds the callbacks of one TestClass object by field name through the assist, then has
 * SayHello() call them. Test() does this for the three Delegate fields and, after a Clear(), for
 * the three Action fields. It clears once more and calls SayHello() a last time, so the log can be
 * compared before and after.
 */
#include "devtools/self_checks/ZVCustomLuaAssistTest.h"

#include "scripting/ZVObjectDelegateLuaAssist.h"

using SkrelFramework::ZVObjectDelegateLuaAssist;

namespace ZVTest {

DESCRIBE(ZVCustomLuaAssistTest) { FUNCTIONS(Test); }

// A callback that is bound already stays as it is, hence the second round.
void ZVCustomLuaAssistTest::Test() {
  const auto object = std::make_shared<TestClass>();
  const auto assist = ZVObjectDelegateLuaAssist::NewInstance();
  const auto bind = [&](const char* none, const char* one, const char* two) {
    // The names must match FIELDS of TestClass, and the type words must match the parameters of
    // each callback.
    assist->InitVoidFieldDelegate(object, none);
    assist->InitOneFieldDelegate(object, one, "string");
    assist->InitTwoFieldDelegate(object, two, "string", "int");
  };
  Log::error("Test Delegate.....");
  bind("vdDlg", "oneDlg", "twoDlg");
  bind("vdDlg", "oneDlg", "twoDlg");
  object->SayHello();
  assist->Clear();

  Log::error("Test Action.....");
  bind("vdAct", "oneAct", "twoAct");
  object->SayHello();

  Log::error("Test Delegate Clear.....");
  assist->Clear();
  object->SayHello();
}

DESCRIBE(ZVCustomLuaAssistTest::TestClass) {
  FIELDS(vdDlg, oneDlg, twoDlg, vdAct, oneAct, twoAct);
  FUNCTIONS(SayHello);
}

void ZVCustomLuaAssistTest::TestClass::SayHello() {
  Log::error("TestClass.SayHello!");
  const auto call = [](const std::string& kind, const TestDelegate& none, const TestDelegate1& one,
                       const TestDelegate2& two) {
    // An empty callback is skipped together with its log line, so the log shows which ones were
    // bound.
    if (none) {
      none();
      Log::error("{} Call void method.", kind);
    }
    if (one) {
      one("SayHello");
      Log::error("{} Call one method. SayHello", kind);
    }
    if (two) {
      two("My age is ", 20);
      Log::error("{} Call two method. My age is 20", kind);
    }
  };
  call("Delegate", vdDlg, oneDlg, twoDlg);
  call("Action", vdAct, oneAct, twoAct);
}

}  // namespace ZVTest
