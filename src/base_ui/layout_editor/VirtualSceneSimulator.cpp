#include "base_ui/layout_editor/VirtualSceneSimulator.h"

namespace ZVTools {

DESCRIBE(VirtualSceneSimulator::BuildCardData) { FIELDS(level, rune_level, type, data); }

bool VirtualSceneSimulator_BuildCardData::SameBuildTypeAndLevel(const ObjectData& /*srcDt*/) const {
  NOT_BUILT();
}

DESCRIBE(VirtualSceneSimulator::LocalBuildData) { FIELDS(objectID, uniqueID, leftTopPos, heroId); }

DESCRIBE(VirtualSceneSimulator, ASimulator) {}

void VirtualSceneSimulator::Update() { NOT_BUILT(); }

void VirtualSceneSimulator::SetMapMode(MapMode /*md*/, int /*slot*/) { NOT_BUILT(); }

void VirtualSceneSimulator::SetToEnter(const CardsDlg& /*dlg*/) { NOT_BUILT(); }

void VirtualSceneSimulator::SetToExit() { NOT_BUILT(); }

bool VirtualSceneSimulator::SaveMapToServer() { NOT_BUILT(); }

bool VirtualSceneSimulator::SaveAndApplyToServer() { NOT_BUILT(); }

bool VirtualSceneSimulator::ApplyCurrentMapToBuildScene() { NOT_BUILT(); }

bool VirtualSceneSimulator::GetEWarMap() { NOT_BUILT(); }

bool VirtualSceneSimulator::IsMapPerfect() const { NOT_BUILT(); }

void VirtualSceneSimulator::OnEnter() { NOT_BUILT(); }

void VirtualSceneSimulator::LoadDataFromBuildScene() { NOT_BUILT(); }

void VirtualSceneSimulator::AddToCards(const std::shared_ptr<ObjectData>& /*record*/) {
  NOT_BUILT();
}

void VirtualSceneSimulator::LoadMapFromServer() { NOT_BUILT(); }

bool VirtualSceneSimulator::SnsReceived(const std::shared_ptr<ZVSnsEvent>& /*obj*/) { NOT_BUILT(); }

void VirtualSceneSimulator::ReadyForCustomMap(const LayoutList& /*map*/) { NOT_BUILT(); }

std::shared_ptr<ObjectData> VirtualSceneSimulator::RemovedBuildDataFromCards(
    const LocalBuildData& /*row*/) {
  NOT_BUILT();
}

std::optional<JsonList> VirtualSceneSimulator::ConvertToLocalBuildData() const { NOT_BUILT(); }

void VirtualSceneSimulator::ApplyToHome() { NOT_BUILT(); }

std::shared_ptr<ObjectData> VirtualSceneSimulator::CopyProperties(const ObjectData& /*record*/) {
  NOT_BUILT();
}

VirtualSceneSimulator::LocalBuildData VirtualSceneSimulator::CopyToLocal(
    const ObjectData& /*record*/) {
  NOT_BUILT();
}

DESCRIBE_ENUM(VirtualSceneSimulator::VSSk) { MEMBERS(None, Enter, WaitingData, Build, Done, Exit); }

DESCRIBE_ENUM(VirtualSceneSimulator::MapMode) { MEMBERS(None, Home, EWar, Championship); }

}  // namespace ZVTools
