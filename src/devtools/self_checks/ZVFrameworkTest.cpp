#include "devtools/self_checks/ZVFrameworkTest.h"

namespace ZVTest {

DESCRIBE(ZVFrameworkTest) {}

void ZVFrameworkTest::TestValues() { NOT_BUILT(); }

void ZVFrameworkTest::TestJsonBindDatas() { NOT_BUILT(); }

std::shared_ptr<void> ZVFrameworkTest::NewInst(const Type* /*type*/,
                                               const std::shared_ptr<JsonMap>& /*map*/) {
  NOT_BUILT();
}

void ZVFrameworkTest::OnScoreChanged(int /*score*/) { NOT_BUILT(); }

void ZVFrameworkTest::OnStartClick() { NOT_BUILT(); }

DESCRIBE(ZVFrameworkTest::JsonBindData) { FIELDS(name, gold, food, age); }

DESCRIBE(ZVFrameworkTest::PlayerInfo) {}

void ZVFrameworkTest::PlayerInfo::ChangedValues() { NOT_BUILT(); }

std::string ZVFrameworkTest::PlayerInfo::ToJson() const { NOT_BUILT(); }

std::shared_ptr<ZVFrameworkTest::PlayerInfo> ZVFrameworkTest::PlayerInfo::FromJson(
    const std::string& /*text*/) {
  NOT_BUILT();
}

DESCRIBE(ZVFrameworkTest::CIntPlayerInfo) {}

void ZVFrameworkTest::CIntPlayerInfo::ChangedValues() { NOT_BUILT(); }

std::string ZVFrameworkTest::CIntPlayerInfo::ToJson() const { NOT_BUILT(); }

std::shared_ptr<ZVFrameworkTest::PlayerInfo> ZVFrameworkTest::CIntPlayerInfo::FromJson(
    const std::string& /*text*/) {
  NOT_BUILT();
}

DESCRIBE(ZVFrameworkTest::CCIntPlayerInfo) {}

void ZVFrameworkTest::CCIntPlayerInfo::ChangedValues() { NOT_BUILT(); }

std::string ZVFrameworkTest::CCIntPlayerInfo::ToJson() const { NOT_BUILT(); }

std::shared_ptr<ZVFrameworkTest::PlayerInfo> ZVFrameworkTest::CCIntPlayerInfo::FromJson(
    const std::string& /*text*/) {
  NOT_BUILT();
}

DESCRIBE(ZVFrameworkTest::CFloatPlayerInfo) {}

void ZVFrameworkTest::CFloatPlayerInfo::ChangedValues() { NOT_BUILT(); }

std::string ZVFrameworkTest::CFloatPlayerInfo::ToJson() const { NOT_BUILT(); }

std::shared_ptr<ZVFrameworkTest::PlayerInfo> ZVFrameworkTest::CFloatPlayerInfo::FromJson(
    const std::string& /*text*/) {
  NOT_BUILT();
}

DESCRIBE(ZVFrameworkTest::CCFloatPlayerInfo) { FIELDS(abc, pid); }

void ZVFrameworkTest::CCFloatPlayerInfo::ChangedValues() { NOT_BUILT(); }

std::string ZVFrameworkTest::CCFloatPlayerInfo::ToJson() const { NOT_BUILT(); }

std::shared_ptr<ZVFrameworkTest::PlayerInfo> ZVFrameworkTest::CCFloatPlayerInfo::FromJson(
    const std::string& /*text*/) {
  NOT_BUILT();
}

}  // namespace ZVTest
