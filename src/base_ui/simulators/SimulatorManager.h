// Runs the simulators each frame, from the end of the login on. The game also asks it whether the
// layout editor is open: objects that are made there belong to the player.
#pragma once

#include "base_ui/simulators/ASimulator.h"
#include "engine/object/Component.h"

namespace ZVTools {

class SimulatorManager : public Component {
 public:
  using SimulatorPtr = std::shared_ptr<ASimulator>;

  static SimulatorManager* Instance();  // made on first use; it outlives the scenes
  static bool IsCreated();

  // By full class name: "ZVTools.WallRuneSimulator". One that runs already is given back; none when
  // there is no such simulator.
  SimulatorPtr AddSimulator(const std::string& sName);
  SimulatorPtr GetSimulator(const std::string& sName) const;
  template <class T>
  std::shared_ptr<T> AddSimulator() {
    return std::static_pointer_cast<T>(AddSimulator(typeOf<T>().name));
  }
  template <class T>
  std::shared_ptr<T> GetSimulator() const {
    return std::static_pointer_cast<T>(GetSimulator(typeOf<T>().name));
  }
  void SetSimulator(const SimulatorPtr& slt);
  bool RemoveSimulator(const std::string& sName);
  bool RemoveSimulator(const SimulatorPtr& slt);

  void Run() { mIsRunning = true; }
  void Stop() { mIsRunning = false; }
  bool IsInVirtualScene() const;  // the layout editor is open
  bool InEWarMap() const;         // for the map of the alliance war

  void onFrame() override;

 private:
  bool mIsRunning = false;
  std::vector<SimulatorPtr> mSimulators;  // by their order
  DESCRIBED(SimulatorManager)
};

}  // namespace ZVTools
