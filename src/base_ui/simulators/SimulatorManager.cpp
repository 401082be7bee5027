#include "base_ui/simulators/SimulatorManager.h"

namespace ZVTools {

DESCRIBE(SimulatorManager, Component) {}

SimulatorManager* SimulatorManager::Instance() { NOT_BUILT(); }

bool SimulatorManager::IsCreated() { NOT_BUILT(); }

SimulatorManager::SimulatorPtr SimulatorManager::AddSimulator(const std::string& /*sName*/) {
  NOT_BUILT();
}

SimulatorManager::SimulatorPtr SimulatorManager::GetSimulator(const std::string& /*sName*/) const {
  NOT_BUILT();
}

void SimulatorManager::SetSimulator(const SimulatorPtr& /*slt*/) { NOT_BUILT(); }

bool SimulatorManager::RemoveSimulator(const std::string& /*sName*/) { NOT_BUILT(); }

bool SimulatorManager::RemoveSimulator(const SimulatorPtr& /*slt*/) { NOT_BUILT(); }

bool SimulatorManager::IsInVirtualScene() const { NOT_BUILT(); }

bool SimulatorManager::InEWarMap() const { NOT_BUILT(); }

void SimulatorManager::onFrame() { NOT_BUILT(); }

}  // namespace ZVTools
