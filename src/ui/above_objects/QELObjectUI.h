// What floats above a scene object: bars, names, hints. The component stands on the object; the
// widgets that it shows come from a pool, follow the object on the screen and grow with the zoom.
#pragma once

#include "engine/object/Component.h"

class UiRoot;
enum class ObjectUIType : int;
struct ObjectUI;

class QELObjectUI : public Component {
 public:
  virtual void UpdateWorldPos();  // sets mPos
  void onFrame() override;
  virtual void Clear();  // gives the widgets back
  virtual void Show();
  void Hide();
  void onWake() override;
  void onDestroy() override { Clear(); }  // its object has gone, the widgets have not

  bool active() const;
  const std::shared_ptr<ObjectUI>& objectUI() const { return mObjectUI; }
  // Those shown as hints; they add and remove themselves.
  static std::vector<Ref<QELObjectUI>>& uiHintList();
  bool inHintList() const;
  void LeaveHintList();

 protected:
  void InitObjectUI(ObjectUIType type);  // takes widgets from the pool
  // Moves down what the HUD at the upper edge would cover, or what is up to so far behind it.
  void StayBelowHud(float behind = 160);

  float mYOffset = 2.5f;                // of mPos above the object
  std::shared_ptr<ObjectUI> mObjectUI;  // none while it shows nothing
  bool mActiveNextFrame = false;        // to be shown once it has its place
  Vec3 mPos;
  static Ref<UiRoot>& mRoot();    // of the HUD
  static int& mUICameraHeight();  // of that root, in UI units; 640 until it is found
  DESCRIBED(QELObjectUI)
};
