/*
 * Holds at most one simulator of each class, sorted by order, and updates them each frame while
 * running. Adding by name looks for a present one, makes and activates a new one if needed, and
 * files it through SetSimulator. The name of an object's actual class is the key throughout.
 */
#include "base_ui/simulators/SimulatorManager.h"

#include "base_ui/layout_editor/VirtualSceneSimulator.h"
#include "engine/object/Node.h"

namespace ZVTools {

DESCRIBE(SimulatorManager, Component) {}

namespace {

std::string className(const ASimulator& simulator) {
  // typeid of a reference to a polymorphic object gives the derived class, so this matches the
  // name passed to AddSimulator.
  return Type::required(typeid(simulator)).name;
}

}  // namespace

SimulatorManager* SimulatorManager::Instance() {
  if (!*live<SimulatorManager>) {
    Node* holder = Node::create("_SimulatorManager");
    // Without this the holder would go with its scene, and the list of simulators with it.
    holder->survivesScenes = true;
    *live<SimulatorManager> = holder->add<SimulatorManager>();
  }
  return *live<SimulatorManager>;
}

bool SimulatorManager::IsCreated() { return *live<SimulatorManager>; }

SimulatorManager::SimulatorPtr SimulatorManager::AddSimulator(const std::string& sName) {
  if (const SimulatorPtr present = GetSimulator(sName)) return present;
  const SimulatorPtr made = makeNamed<ASimulator>(sName);
  if (!made) return nullptr;
  // A simulator starts inactive, and onFrame would drop it before its first update.
  made->Active(true);
  SetSimulator(made);
  return made;
}

SimulatorManager::SimulatorPtr SimulatorManager::GetSimulator(const std::string& sName) const {
  for (const SimulatorPtr& simulator : mSimulators) {
    if (className(*simulator) == sName) return simulator;
  }
  return nullptr;
}

void SimulatorManager::SetSimulator(const SimulatorPtr& slt) {
  // A second one of the same class is ignored without notice. The pointer must not be null.
  if (GetSimulator(className(*slt))) return;
  mSimulators.push_back(slt);
  // Stable, so those of equal order run as they were added. An order changed later has no effect
  // until the next one is added.
  stableSort(mSimulators, [](const auto& a, const auto& b) { return a->Order() < b->Order(); });
}

bool SimulatorManager::RemoveSimulator(const std::string& sName) {
  // For an unknown name the lookup gives null, which matches no entry, and the result is false.
  return RemoveSimulator(GetSimulator(sName));
}

bool SimulatorManager::RemoveSimulator(const SimulatorPtr& slt) {
  return std::erase(mSimulators, slt) > 0;
}

bool SimulatorManager::IsInVirtualScene() const {
  const auto editor = GetSimulator<VirtualSceneSimulator>();
  return editor && editor->IsInVirtualScene();
}

bool SimulatorManager::InEWarMap() const {
  const auto editor = GetSimulator<VirtualSceneSimulator>();
  return editor && editor->InEWarMap();
}

// One that has switched itself off leaves the list in a later frame.
void SimulatorManager::onFrame() {
  if (!mIsRunning) return;
  const auto inactive = std::find_if(mSimulators.begin(), mSimulators.end(),
                                     [](const auto& simulator) { return !simulator->Active(); });
  // At most one is dropped per frame; further inactive ones wait in the list and are skipped
  // below.
  if (inactive != mSimulators.end()) mSimulators.erase(inactive);
  for (std::size_t i = 0; i < mSimulators.size(); ++i) {
    // The index and the copied pointer let an Update add or remove simulators: iterators could
    // become invalid, and the copy keeps the running one alive.
    const SimulatorPtr simulator = mSimulators[i];
    if (simulator->Active()) guarded(className(*simulator), [&] { simulator->Update(); });
  }
}

}  // namespace ZVTools
