#include "base_ui/BuildingInfoAttriBar.h"

DESCRIBE(BuildingInfoAttriBar, Component) { PARTS(icon, description, progressBar, progressBarInc); }

void BuildingInfoAttriBar::Init(const std::string& /*iconName*/, const std::string& /*descrpiton*/,
                                float /*progressRate*/) {
  NOT_BUILT();
}

void BuildingInfoAttriBar::Init(const std::string& /*iconName*/, const std::string& /*descrpiton*/,
                                float /*progressRate*/, float /*progressRateInc*/) {
  NOT_BUILT();
}

Ref<BuildingInfoAttriBar> BuildingInfoAttriBar::CreateInstance(BuildingInfoAttriBar* /*prefab*/,
                                                               Node* /*parent*/,
                                                               const std::string& /*iconName*/,
                                                               const std::string& /*descrpiton*/,
                                                               float /*progressRate*/) {
  NOT_BUILT();
}

Ref<BuildingInfoAttriBar> BuildingInfoAttriBar::CreateInstance(
    BuildingInfoAttriBar* /*prefab*/, Node* /*parent*/, const std::string& /*iconName*/,
    const std::string& /*descrpiton*/, float /*progressRate*/, float /*progressRateInc*/) {
  NOT_BUILT();
}

Ref<BuildingInfoAttriBar> BuildingInfoAttriBar::CreateInstance(
    BuildingInfoAttriBar* /*prefab*/, Node* /*parent*/, const std::string& /*iconName*/,
    const std::string& /*attrName*/, int /*currentValue*/, float /*progressRate*/,
    const std::string& /*suffix*/) {
  NOT_BUILT();
}

Ref<BuildingInfoAttriBar> BuildingInfoAttriBar::CreateInstance(
    BuildingInfoAttriBar* /*prefab*/, Node* /*parent*/, const std::string& /*iconName*/,
    const std::string& /*attrName*/, int /*currentValue*/, int /*maxValue*/) {
  NOT_BUILT();
}

Ref<BuildingInfoAttriBar> BuildingInfoAttriBar::CreateInstance(
    BuildingInfoAttriBar* /*prefab*/, Node* /*parent*/, const std::string& /*iconName*/,
    const std::string& /*attrName*/, int /*currentValue*/, int /*maxValue*/,
    const std::string& /*surffix*/) {
  NOT_BUILT();
}

Ref<BuildingInfoAttriBar> BuildingInfoAttriBar::CreateUpgradeInstance(
    BuildingInfoAttriBar* /*prefab*/, Node* /*parent*/, const std::string& /*iconName*/,
    const std::string& /*attrName*/, int /*currentValue*/, int /*nextValue*/, int /*maxValue*/,
    const std::string& /*surffix*/) {
  NOT_BUILT();
}

float BuildingInfoAttriBar::GetRate(int /*currentValue*/, int /*maxValue*/) { NOT_BUILT(); }

Ref<BuildingInfoAttriBar> BuildingInfoAttriBar::Internal_CreateInstance(
    BuildingInfoAttriBar* /*prefab*/, Node* /*parent*/) {
  NOT_BUILT();
}
