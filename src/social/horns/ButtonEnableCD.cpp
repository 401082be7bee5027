#include "social/horns/ButtonEnableCD.h"

DESCRIBE(ButtonEnableCD, Component) {}

void ButtonEnableCD::init() { NOT_BUILT(); }

void ButtonEnableCD::onFrame() { NOT_BUILT(); }

bool ButtonEnableCD::ClickEmpireCD() { NOT_BUILT(); }

bool ButtonEnableCD::ClickWorldCD() { NOT_BUILT(); }

bool ButtonEnableCD::ClickRecruitCD() { NOT_BUILT(); }

std::string ButtonEnableCD::getTip(int /*channel*/) { NOT_BUILT(); }
