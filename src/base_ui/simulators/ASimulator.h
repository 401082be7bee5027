// Something that runs in whatever scene is active, for as long as the program does.
#pragma once

namespace ZVTools {

class ASimulator : public std::enable_shared_from_this<ASimulator> {
 public:
  virtual ~ASimulator() = default;
  virtual void Update() = 0;  // each frame, from the manager

  int Order() const { return mOrder; }
  void Order(int order) { mOrder = order; }
  bool Active() const { return mActive; }
  void Active(bool active) { mActive = active; }

 private:
  int mOrder = 0;        // the lowest runs first
  bool mActive = false;  // the manager drops those that are not
  DESCRIBED(ASimulator)
};

}  // namespace ZVTools
