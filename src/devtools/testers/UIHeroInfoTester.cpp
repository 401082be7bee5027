#include "devtools/testers/UIHeroInfoTester.h"

DESCRIBE(UIHeroInfoTester, Component) { PARTS(txtDebug); }

Ref<UIHeroInfoTester> UIHeroInfoTester::Instance() { NOT_BUILT(); }

void UIHeroInfoTester::onWake() { NOT_BUILT(); }

void UIHeroInfoTester::addDebugLog(const std::string& /*text*/) { NOT_BUILT(); }

void UIHeroInfoTester::showHeroInfos() { NOT_BUILT(); }

void UIHeroInfoTester::onClear() { NOT_BUILT(); }
