// Callbacks that a script fills in.
#pragma once

namespace ZVTest {

struct ZVCustomLuaAssistTest {
  struct TestClass {
    using TestDelegate = Action;
    using TestDelegate1 = Delegate<void(std::string)>;
    using TestDelegate2 = Delegate<void(std::string, int)>;
    // The Dlg and Act groups have the same three signatures, so a single lambda in SayHello() can
    // serve both.
    TestDelegate vdDlg;
    TestDelegate1 oneDlg;
    TestDelegate2 twoDlg;
    TestDelegate vdAct;
    TestDelegate1 oneAct;
    TestDelegate2 twoAct;
    void SayHello();
    DESCRIBED(TestClass)
  };
  static void Test();
  DESCRIBED(ZVCustomLuaAssistTest)
};

}  // namespace ZVTest
